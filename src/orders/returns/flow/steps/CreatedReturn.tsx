/*
 * Shows the end of the flow, once the return has been submitted. The store decides between three
 * views: a spinner while the answer is awaited, an apology if no return was stored, and otherwise
 * the confirmation with the details of the return. The details come from the submitted record,
 * while the label and method come from the earlier steps of the flow. Both ways out of the
 * confirmation use the same handler.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { Paragraph } from '@/orders/returns/blocks/blockParts';
import { InformationBlock } from '@/orders/returns/blocks/InformationBlock';
import { Note } from '@/orders/returns/blocks/Note';
import { OrderList } from '@/orders/returns/blocks/OrderList';
import { returnReasonPrint } from '@/orders/returns/blocks/returnReasonPrint';
import { ClosingHeader } from '@/orders/returns/flow/frame/ClosingHeader';
import { STEP_BUTTON_HEIGHT } from '@/orders/returns/flow/frame/frameParts';
import { ScreenWrapper } from '@/orders/returns/flow/frame/ScreenWrapper';
import { StepBar } from '@/orders/returns/flow/frame/StepBar';
import { useFinishReturn } from '@/orders/returns/flow/frame/useFinishReturn';
import {
  getHasLabel,
  getIsSubmitReturnLoading,
  getReturnMethod,
  getSubmitReturn,
} from '@/orders/returns/flow/selectors';
import { BOXLESS_RETURN_METHOD, LABEL_RETURN_METHOD } from '@/orders/returns/returnMethods';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { OurApologies } from './OurApologies';
import { SubmitFinanceBlock } from './SubmitFinanceBlock';

const Spinner = styled(LoadingIndicator.Static)`
  margin-top: ${Spacing.TwentyFive}px;
`;

const Confirmation = styled.View`
  gap: ${Spacing.Two}px;
  margin: 0 ${Spacing.Two}px ${Spacing.Six}px;
`;

/**
 * Takes its height from the same constant as the step buttons, so a change there applies here too.
 */
const ButtonWithBorder = styled(OutlinedButton)`
  min-height: ${STEP_BUTTON_HEIGHT}px;
`;

/** Waits for the submission, and then shows the created return or an apology. */
export function CreatedReturn() {
  // The hooks all stand above the early returns, because React needs them called in the same order
  // on each render.
  const { t } = i18nService.useTranslation();
  const done = useFinishReturn();
  const isLoading = useSelector(getIsSubmitReturnLoading);
  const created = useSelector(getSubmitReturn);
  // Undefined if no user is stored; the confirmation is then shown without an address.
  const emailAddress = useSelector(getCurrentUser)?.emailAddress;
  const hasLabel = useSelector(getHasLabel);
  const chosenMethod = useSelector(getReturnMethod);

  // Has to come before the check of `created`, which is also undefined during the submission: the
  // apology would otherwise appear while the answer is awaited.
  if (isLoading) {
    return (
      <ScreenWrapper>
        <Spinner />
      </ScreenWrapper>
    );
  }
  // Covers both a refused return and an unanswered request; `OurApologies` tells them apart
  // itself.
  if (!created) return <OurApologies />;

  // The blocks, the note and the list all get this one status, so that they agree.
  const status = created.returnOrderStatus;
  // If a label was offered but the carrier refused it, `chosenMethod` still names a method. It is
  // dropped here, so `qr` and `label` are both false and the list gets no method. With a label and
  // a QR code chosen, only `qr` is true.
  const method = hasLabel ? chosenMethod : undefined;

  return (
    <ScreenWrapper>
      <ClosingHeader
        title={t('initiateReturn.createdReturn.header')}
        wayOut={t('common.done')}
        onPress={done}
      />
      <StepBar done={1} rest={0} />
      <Confirmation>
        <Text>{t('initiateReturn.createdReturn.ready')}</Text>
        <Paragraph>
          {`${t('initiateReturn.createdReturn.confirmationEmail')}\n`}
          <SmallBodyText>{emailAddress}</SmallBodyText>
        </Paragraph>
      </Confirmation>
      <InformationBlock
        record={created}
        status={status}
        qr={method === BOXLESS_RETURN_METHOD}
        label={method === LABEL_RETURN_METHOD}
      />
      <Note status={status} />
      <OrderList
        items={created.returnEntries}
        returnReason={returnReasonPrint(created.refundReason, created.refundReasonDisplay)}
        returnMethod={method}
        status={status}
        currencyIso={created.currencyIso}
      />
      <SubmitFinanceBlock />
      <ButtonWithBorder onPress={done}>
        <Text.Button>{t('initiateReturn.backToOrderDetails')}</Text.Button>
      </ButtonWithBorder>
    </ScreenWrapper>
  );
}
