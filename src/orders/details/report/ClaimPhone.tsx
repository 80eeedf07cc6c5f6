import { useEffect } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { RegularText } from '@/orders/details/sheets/stepParts';
import { announcements } from '@/platform/announcements/announcements';
import { fieldKinds } from '@/profile/forms/fieldKinds';
import { PhonePrefixDropdown } from '@/profile/forms/PhonePrefixDropdown';
import { FormTextInput, spokenName } from '@/ui/forms/FormTextInput';
import { AlertImage, ErrorHolder, ErrorText, TitleText } from '@/ui/forms/formFieldParts';
import { phoneNormalizerNational } from '@/ui/forms/normalizers';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { Paragraphs } from './reportParts';
import { CALLING_CODE, type ClaimForm } from './useClaimForm';

const ids = testIDs.reportProblem;

const Fields = styled.View<{ $isStacked: boolean }>`
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  gap: ${Spacing.Two}px;
`;

function NumberError() {
  const { t } = i18nService.useTranslation();
  const text = t('reportProblem.validationErrors.validPhoneNumber');
  useEffect(() => announcements.announceAlert(text), [text]);
  return (
    <ErrorHolder role="alert" {...accessibilityProdOrQA({ testId: ids.errorMessage })}>
      <AlertImage />
      <ErrorText>{text}</ErrorText>
    </ErrorHolder>
  );
}

/** Asks for the number on which the carrier is to call. */
export function ClaimPhone({
  form,
  meanwhile,
  isRequired = false,
}: {
  form: ClaimForm;
  /** A sentence that says what happens until the carrier has called. */
  meanwhile?: string;
  isRequired?: boolean;
}) {
  const { t } = i18nService.useTranslation();
  const label = t('reportProblem.phoneNumber');
  const isStacked = isSwitchOn('QA_AUTOMATION_BUILD');

  return (
    <Paragraphs>
      <RegularText {...accessibilityProdOrQA({ testId: ids.text })}>
        {t('reportProblem.confirmNumber')}
        {meanwhile && ` ${meanwhile}`}
      </RegularText>
      <View>
        <TitleText>{label}</TitleText>
        <Fields $isStacked={isStacked}>
          <PhonePrefixDropdown
            initialIndex={0}
            disabled
            {...accessibilityProdOrQA(
              { testId: ids.phonePrefixNumberInput },
              { accessibilityLabel: CALLING_CODE },
            )}
          />
          <FormTextInput
            ref={form.field}
            share={isStacked ? 1 : 2}
            initialValue={form.initialNumber}
            normalizer={phoneNormalizerNational}
            onChangeText={form.setTyped}
            isError={form.hasError}
            returnKeyType="done"
            {...fieldKinds.phone}
            {...accessibilityProdOrQA(
              { testId: ids.phoneNumberInput },
              { accessibilityLabel: spokenName(label, isRequired) },
            )}
          />
        </Fields>
        {form.hasError && <NumberError />}
      </View>
    </Paragraphs>
  );
}
