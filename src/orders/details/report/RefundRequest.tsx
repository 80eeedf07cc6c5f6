/*
 * Lets the member settle the claim as a refund, or still change to a replacement. Both buttons
 * send the same form and differ only in the `refundRequested` flag. The form is shared by a sheet
 * step and a QA screen, which add nothing but their frame.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { RegularButton } from '@/orders/details/sheets/stepButtons';
import {
  BoldText,
  ButtonsBlock,
  RegularText,
  ScreenWrapper,
} from '@/orders/details/sheets/stepParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { ClaimPhone } from './ClaimPhone';
import { QAClaimScreen } from './QAClaimScreen';
import { MissingPackageTitle, Paragraphs } from './reportParts';
import { useClaimForm } from './useClaimForm';

const ids = testIDs.reportProblem;

/**
 * Needs no navigation callback, unlike the replacement form, since both of its buttons end in
 * `form.send`. `isRequired` affects the name that is spoken for the number field, and no
 * `meanwhile` sentence is passed, so only the request to confirm the number is shown.
 */
function RefundForm() {
  const { t } = i18nService.useTranslation();
  const form = useClaimForm();
  return (
    <>
      <MissingPackageTitle />
      <Paragraphs>
        <BoldText {...accessibilityProdOrQA({ testId: ids.requestRefundText })}>
          {t('reportProblem.refundRequest.refundRequest')}
        </BoldText>
        <RegularText>{t('reportProblem.refundRequest.byChoosingRefund')}</RegularText>
        <ClaimPhone form={form} isRequired />
      </Paragraphs>
      <ButtonsBlock>
        <RegularButton
          title={t('reportProblem.refundRequest.getReplacement')}
          onPress={() => form.send({ refundRequested: false })}
          {...accessibilityProdOrQA({ testId: ids.confirmReplacementButton })}
        />
        <RegularButton
          title={t('reportProblem.refundRequest.submitRefund')}
          onPress={() => form.send({ refundRequested: true })}
          {...accessibilityProdOrQA({ testId: ids.confirmRefundButton })}
        />
      </ButtonsBlock>
    </>
  );
}

export function RefundRequest() {
  return (
    <ScreenWrapper>
      <RefundForm />
    </ScreenWrapper>
  );
}

export function QARefundRequest() {
  return (
    <QAClaimScreen>
      <RefundForm />
    </QAClaimScreen>
  );
}
