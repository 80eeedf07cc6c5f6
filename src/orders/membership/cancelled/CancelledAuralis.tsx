/*
 * Shows the dimmed order of a cancelled membership under the offer to renew it, and loads the
 * template on mount. Moving on to the details once the status is active is left to
 * `useFollowStatus`. Navigating here with `scrollTop` brings the offer back into view.
 */
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { AutoShipStatus } from '@/app/member/profile/membershipStatus';
import { MembershipPage } from '@/orders/membership/MembershipPage';
import { TemplateBody, TemplateLines } from '@/orders/membership/templateParts';
import { useBackToOrders } from '@/orders/membership/useBackToOrders';
import { useFollowStatus } from '@/orders/membership/useFollowStatus';
import { useTemplateLoad } from '@/orders/membership/useTemplateLoad';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { CancelledAutoshipHeader } from './CancelledAutoshipHeader';

/** A cancelled membership: the offer to renew it, above the order that it used to place. */
export function CancelledAuralis({ route: { params } }: ScreenProps<'Cancelled Auralis'>) {
  const load = useTemplateLoad();
  const goBack = useBackToOrders(params?.parentScreen);
  const page = useRef<ScrollView>(null);

  // Also closes the renewal screen, which always lies above this one.
  useFollowStatus(AutoShipStatus.ACTIVE, screens.AuralisDetails, params?.parentScreen);

  // Runs on mount, and again only if `load` changes.
  useEffect(() => {
    load();
  }, [load]);

  // Depends on the whole params object: a new one with `scrollTop` still true scrolls again,
  // whereas true after true would count as no change. Until the order is shown, there is no page
  // to scroll.
  useEffect(() => {
    if (params?.scrollTop) page.current?.scrollTo({ y: 0 });
  }, [params]);

  return (
    <MembershipPage scrollRef={page} onBack={goBack} onRefresh={load}>
      {(template) => (
        <>
          <CancelledAutoshipHeader />
          <TemplateLines template={template} isDimmed />
          <TemplateBody template={template} isDimmed />
        </>
      )}
    </MembershipPage>
  );
}
