/*
 * Chooses one membership tile from the member's stored details and passes `parentScreen` on to the
 * tiles that take it. A status other than active or cancelled, or a missing one, leads to the
 * sign-up tile.
 */
import { useSelector } from 'react-redux';
import { AutoShipStatus } from '@/app/member/profile/membershipStatus';
import { getAuralisDetails, getHasAuralisDetailsFailed } from '@/app/member/profile/selectors';
import type { Origin } from '@/orders/membership/screenParams';
import { AuralisTile, AuralisTileSkeleton } from './AuralisTile';
import { ReinstateAutoshipTile } from './ReinstateAutoshipTile';
import { SignUpTile } from './SignUpTile';

/** The tile above the list of orders, which depends on the membership's status. */
export function HeaderTile({ parentScreen }: Origin) {
  const summary = useSelector(getAuralisDetails);
  const hasFailed = useSelector(getHasAuralisDetailsFailed);
  // Stored details win over a failed load. Without them, a failure leaves the place empty, and
  // until then the skeleton holds it.
  if (!summary) return hasFailed ? null : <AuralisTileSkeleton />;
  switch (summary.autoshipStatus) {
    case AutoShipStatus.ACTIVE:
      return <AuralisTile parentScreen={parentScreen} />;
    case AutoShipStatus.CANCELLED:
      return <ReinstateAutoshipTile parentScreen={parentScreen} />;
    default:
      return <SignUpTile />;
  }
}
