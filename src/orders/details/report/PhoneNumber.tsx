/*
 * Asks for the phone number for a replacement claim, and offers a way to the refund step instead.
 * One form holds the texts, the number field and both actions, and two exported components wrap
 * it: one for the report sheet, one for the QA screens. The wrappers differ in their frame and in
 * the route they pass for the refund.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { BlueButton } from '@/orders/details/sheets/stepButtons';
import { ScreenWrapper, SmallText } from '@/orders/details/sheets/stepParts';
import { LinkText } from '@/orders/linkParts';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { ClaimPhone } from './ClaimPhone';
import { QAClaimScreen } from './QAClaimScreen';
import { MissingPackageTitle } from './reportParts';
import { useClaimForm } from './useClaimForm';

const { main } = structuredScreens;
const ids = testIDs.reportProblem;

const ConfirmButton = styled(BlueButton)`
  margin: ${Spacing.Four}px 0 ${Spacing.Six}px;
`;

const RefundOffer = styled.View`
  align-items: flex-end;
`;

/**
 * The vertical padding makes the area to press taller than the single line of link text inside it.
 */
const RefundButton = styled(FadingButton)`
  padding: ${Spacing.Two}px 0;
`;

/**
 * Takes `onRefund` from its host because the refund step has a different route in the sheet than
 * under the QA tab. Pressing it only navigates; nothing is sent until the member chooses a button
 * on that step.
 */
function ReplacementForm({ onRefund }: { onRefund: () => void }) {
  const { t } = i18nService.useTranslation();
  // The form object holds the number's state and sends the claim. Confirm stays disabled until
  // `isValid` is true, whereas the refund step keeps its buttons enabled and shares only the field
  // and its error text.
  const form = useClaimForm();
  return (
    <>
      <MissingPackageTitle />
      <ClaimPhone form={form} meanwhile={t('reportProblem.confirmPhoneNumber.meanwhile')} />
      <ConfirmButton
        title={t('reportProblem.confirmPhoneNumber.confirm')}
        disabled={!form.isValid}
        onPress={() => form.send({ refundRequested: false })}
        {...accessibilityProdOrQA({ testId: ids.confirmReplacementButton })}
      />
      <RefundOffer>
        <SmallText {...accessibilityProdOrQA({ testId: ids.requestRefundText })}>
          {t('reportProblem.confirmPhoneNumber.noLongerNeed')}
        </SmallText>
        <RefundButton
          onPress={onRefund}
          {...accessibilityProdOrQA({ testId: ids.requestRefundButton })}
        >
          <LinkText weight="regular">
            {t('reportProblem.confirmPhoneNumber.requestRefund')}
          </LinkText>
        </RefundButton>
      </RefundOffer>
    </>
  );
}

export function PhoneNumber() {
  const { navigate } = useNavigation(true);
  return (
    <ScreenWrapper>
      <ReplacementForm onRefund={() => navigate(main.reportProblem.missingPackage.refundRequest)} />
    </ScreenWrapper>
  );
}

export function QAPhoneNumber() {
  const { navigate } = useNavigation(true);
  return (
    <QAClaimScreen>
      <ReplacementForm onRefund={() => navigate(main.tabs.qaAutomation.refundRequest)} />
    </QAClaimScreen>
  );
}
