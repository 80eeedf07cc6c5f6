/*
 * Shows a checkbox with its heading, a remark with two links, and a button that stays disabled
 * until the box is checked. The checked state lives here; the renewal itself runs in the store, to
 * which the button sends the market and `autoshipDate`. The store's loading flag comes back as the
 * button's busy state. Apart from the press, the parent hears only of the first layout, through
 * `onAppear`.
 */
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getCancelAuralisLink, getTermsAndConditionsLink } from '@/app/member/links';
import { FETCH_REINSTATE_AUTOSHIP } from '@/app/member/profile/actions';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { Remark } from '@/orders/body/bodyParts';
import { TextLink } from '@/orders/linkParts';
import { getReinstateLoading } from '@/orders/membership/selectors';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { Checkbox } from '@/ui/controls/Checkbox';
import { openPage } from '@/ui/leaveApp/openPage';
import { useOpeningFocus } from '@/ui/overlays/useOpeningFocus';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * Milliseconds that `withSingleTap` gets for the start button, next to the busy state that comes
 * from the store.
 */
const START_LOCK_MS = 2000;

const Column = styled.View`
  gap: ${Spacing.Four}px;
`;

const Acceptance = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.Three}px;
`;

const TermsLink = styled(TextLink).attrs({ size: 'xSmall', lineHeight: 'xSmall' })``;

const ids = testIDs.reinstateAuralis;

interface RenewConfirmationProps {
  autoshipDate: string;
  /** Called once, after the first layout. */
  onAppear: () => void;
}

/** The terms that the member has to accept, and the button that renews the membership. */
export function RenewConfirmation({ autoshipDate, onAppear }: RenewConfirmationProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const market = useSelector(getMarketCode);
  // Stays true until the saga has refreshed the membership's status, not just until the renewal is
  // answered.
  const isRenewing = useSelector(getReinstateLoading);
  const [isChecked, setIsChecked] = useState(false);
  const checkbox = useOpeningFocus();
  // A ref, because the flag has to outlive renders and changing it must not cause one.
  const hasAppeared = useRef(false);
  // Used twice: as the visible heading and as the label of the checkbox, which is given no text of
  // its own.
  const join = t('auralis.renewAuralis.joinAuralis');

  // Phones call `onLayout` again when the terms only move, for example when a kit above them shows its items.
  const handleLayout = () => {
    if (hasAppeared.current) return;
    // Set before the call, so a layout that `onAppear` itself brings about already finds the flag
    // true.
    hasAppeared.current = true;
    onAppear();
  };

  const start = () => {
    // Both links and the renewal depend on the market. While it is unknown, a press sends nothing
    // and the checkbox keeps its state.
    if (market) dispatch(FETCH_REINSTATE_AUTOSHIP.TRIGGER({ market, autoshipDate }));
  };

  return (
    <Column onLayout={handleLayout}>
      <Acceptance>
        <Checkbox
          getTouchableRef={checkbox}
          checked={isChecked}
          backgroundColor={colors.blueDenim}
          accessibilityLabel={join}
          onChange={setIsChecked}
          {...unspokenTestProps(ids.acceptCheckbox)}
        />
        <Text role="heading" {...unspokenTestProps(ids.acceptHeader)}>
          {join}
        </Text>
      </Acceptance>
      <Remark>
        {`${t('auralis.renewAuralis.byChecking')} `}
        <TermsLink
          onPress={() => openPage(getCancelAuralisLink(market))}
          {...unspokenTestProps(testIDs.cancelledAuralisMembershipLink)}
        >
          {t('auralis.renewAuralis.cancelMembership')}
        </TermsLink>
        {`. ${t('auralis.renewAuralis.viewAll')} `}
        <TermsLink
          onPress={() => openPage(getTermsAndConditionsLink(market))}
          {...unspokenTestProps(ids.termsAndConditionsLink)}
        >
          {t('auralis.renewAuralis.auralisTerms')}
        </TermsLink>
      </Remark>
      <GenericButton
        title={t('auralis.renewAuralis.startMyOrder')}
        height={50}
        disabled={!isChecked}
        isLoading={isRenewing}
        onPress={withSingleTap(start, START_LOCK_MS)}
        {...unspokenTestProps(ids.startAuralisButton)}
      />
    </Column>
  );
}
