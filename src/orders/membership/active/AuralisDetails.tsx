/*
 * Shows the active membership's order in the shared frame, with a way to edit it and a way to
 * cancel. Each visit loads the template, except the one that follows the dialog about leaving the
 * app; the `needToReload` ref carries that exception from the edit button to the next visit. The
 * cancel button opens a confirmation, which dispatches the request itself. Nothing here handles
 * the answer: leaving for the cancelled screen is left to `useFollowStatus`.
 */
import { useCallback, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getAuralisSubscriptionLink } from '@/app/member/links';
import { AutoShipStatus } from '@/app/member/profile/membershipStatus';
import { getMarketCode } from '@/app/member/profile/selectors';
import { ERROR_NETWORK } from '@/core/http/errors';
import { i18nService } from '@/core/i18n/i18nService';
import { EditButton, OutlinedBlock, Remark } from '@/orders/body/bodyParts';
import { trackMembershipPress } from '@/orders/events';
import { LinkText } from '@/orders/linkParts';
import { MembershipPage } from '@/orders/membership/MembershipPage';
import { ProgressBar } from '@/orders/membership/nextDate/ProgressBar';
import { TemplateBody, TemplateLines } from '@/orders/membership/templateParts';
import { useBackToOrders } from '@/orders/membership/useBackToOrders';
import { useFollowStatus } from '@/orders/membership/useFollowStatus';
import { useTemplateLoad } from '@/orders/membership/useTemplateLoad';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { deepLinkPopUp } from '@/ui/leaveApp/deepLinks';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { CancelAuralisConfirmation } from './CancelAuralisConfirmation';

const CancelButton = styled(InlineButton)`
  align-self: center;
  margin-bottom: ${Spacing.Ten}px;
`;

/** An active membership: its next order, and the buttons to change that order and to cancel the membership. */
export function AuralisDetails({ route }: ScreenProps<'Auralis'>) {
  const parentScreen = route.params?.parentScreen;
  const { t } = i18nService.useTranslation();
  const navigation = useNavigation();
  const market = useSelector(getMarketCode);
  const load = useTemplateLoad(ERROR_NETWORK);
  const goBack = useBackToOrders(parentScreen);
  const [isShowConfirmation, setIsShowConfirmation] = useState(false);
  // A ref and not state, because changing it needn't render anything, and the callback below reads
  // the current value without being recreated. It starts as true, so that the first visit loads.
  const needToReload = useRef(true);

  useFollowStatus(AutoShipStatus.CANCELLED, screens.CancelledAuralis, parentScreen);
  // The callback keeps its identity as long as `load` does, so a render alone doesn't hand the
  // hook a new function.
  useLoadAtEachVisit(
    useCallback(() => {
      // The exception holds for one visit. Example: the edit button sets false, the return from
      // the dialog finds false, loads nothing and sets true, and the visit after that loads again.
      if (needToReload.current) load();
      needToReload.current = true;
    }, [load]),
  );

  // Without an address for the market the press ends early: no event is tracked, and the flag
  // keeps its value, so the next visit still loads.
  const editContents = () => {
    const address = getAuralisSubscriptionLink(market);
    if (!address) return;
    trackMembershipPress('Edit Auralis Contents', address, 'button_deep_link');
    // Don't reload when the dialog about leaving the app closes: the dialog doesn't change the order.
    needToReload.current = false;
    deepLinkPopUp(navigation, address);
  };

  // Nothing is cancelled yet at this point; the request goes out when the member confirms in the
  // dialog.
  const askToCancel = () => {
    trackMembershipPress('Cancel KELVORA Auralis Membership', 'cancel_auralis_modal');
    setIsShowConfirmation(true);
  };

  // The confirmation lies beside the frame and not in its content, so it stays mounted when the
  // frame switches between order, loading and failure. It is mounted only when the market is
  // known, since its request needs one.
  return (
    <>
      <MembershipPage onBack={goBack} onRefresh={load}>
        {(template) => (
          <>
            <ProgressBar template={template} />
            <TemplateLines
              template={template}
              heading={
                <Text role="heading" {...unspokenTestProps(testIDs.itemsInAuralisOrder)}>
                  {t('auralis.auralisUser.auralisItems')}
                </Text>
              }
              button={
                <EditButton
                  onPress={editContents}
                  {...unspokenTestProps(testIDs.editAuralisContents)}
                >
                  <SmallBodyText color="blueDenim">
                    {t('auralis.auralisUser.editAuralisContents')}
                  </SmallBodyText>
                </EditButton>
              }
            />
            <TemplateBody template={template} />
            <OutlinedBlock {...accessibilityProdOrQA({ testId: testIDs.auralisDisclaimer })}>
              <Remark>{t('auralis.auralisUser.discountText')}</Remark>
            </OutlinedBlock>
            <CancelButton
              onPress={askToCancel}
              {...unspokenTestProps(testIDs.cancelKelvoraAuralisMembership)}
            >
              <LinkText>{t('auralis.auralisUser.cancelMembership')}</LinkText>
            </CancelButton>
          </>
        )}
      </MembershipPage>
      {market && (
        <CancelAuralisConfirmation
          isShow={isShowConfirmation}
          market={market}
          onClose={() => setIsShowConfirmation(false)}
        />
      )}
    </>
  );
}
