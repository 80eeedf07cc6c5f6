/*
 * Shows how a missing-package report ended, in one version for a replacement and one for a refund.
 * Each version hands its headline and bullets to `ResultStep`, which adds the title, the support
 * phone number and the button that closes the sheet. The route param `hideLoading` travels along
 * the same way and decides how the title looks and whether closing the sheet reloads the order.
 */
import { type ReactNode, use } from 'react';
import { View } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { OrderSheetContext, useCaseOutcome } from '@/orders/details/sheets/orderSheetContext';
import { SupportPhoneLink } from '@/orders/details/sheets/SupportPhoneLink';
import { SmallButton } from '@/orders/details/sheets/stepButtons';
import { BoldText, RegularText, ScreenWrapper } from '@/orders/details/sheets/stepParts';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { BulletedText, BulletList, MissingPackageTitle, Paragraphs } from './reportParts';

interface ResultParams {
  /** True if the case was filed just now. Otherwise the member looks at an earlier one. */
  hideLoading?: boolean;
}

/**
 * Adds both routes to the shared list of screen parameters, from which `ScreenProps` takes its
 * types below. `undefined` lets a caller open them without any params.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Replacement State': ResultParams | undefined;
    'Refund State': ResultParams | undefined;
  }
}

const ids = testIDs.reportProblem;

interface ResultStepProps extends ResultParams {
  headline: string;
  /** What happens next, as `BulletedText`. */
  children: ReactNode;
}

/**
 * Without the param, `hideLoading` is false: the title is plain, and closing the sheet reloads
 * nothing on account of this step.
 */
function ResultStep({ hideLoading = false, headline, children }: ResultStepProps) {
  const { t } = i18nService.useTranslation();
  const { closeBottomSheet } = use(OrderSheetContext);
  // Tells the sheet whether a case was just sent. In both cases the loading indicator goes away
  // after 400 ms, whatever the name of the param suggests.
  useCaseOutcome({ isSent: hideLoading });

  return (
    <ScreenWrapper>
      {/* The store contains the package that was reported last; an earlier case may be about another one. */}
      <MissingPackageTitle isPlain={!hideLoading} />
      <Paragraphs>
        <BoldText $isCentered {...accessibilityProdOrQA({ testId: ids.text })}>
          {headline}
        </BoldText>
        <BulletList>{children}</BulletList>
        <View>
          <BoldText $isCentered {...accessibilityProdOrQA({ testId: ids.locatePackageText })}>
            {t('reportProblem.locatePackage')}
          </BoldText>
          <RegularText $isCentered {...accessibilityProdOrQA({ testId: ids.callSupportText })}>
            {t('reportProblem.callSupport')}
          </RegularText>
          <SupportPhoneLink testId={ids.phoneNumberLinkButton} isCentered />
        </View>
      </Paragraphs>
      <SmallButton
        title={t('common.done')}
        onPress={closeBottomSheet}
        {...accessibilityProdOrQA({ testId: ids.doneButton })}
      />
    </ScreenWrapper>
  );
}

/**
 * The saga opens this step when the claim has `refundRequested: false`. `params` may be undefined,
 * and then the default in `ResultStep` applies.
 */
export function ReplacementState({ route }: ScreenProps<'Replacement State'>) {
  const { t } = i18nService.useTranslation();
  return (
    <ResultStep
      hideLoading={route.params?.hideLoading}
      headline={t('reportProblem.replacementState.workingOnYourOrder')}
    >
      <BulletedText
        text={t('reportProblem.replacementState.willReceiveEmail')}
        {...accessibilityProdOrQA({ testId: ids.willReceiveEmailText })}
      />
      <BulletedText
        text={t('reportProblem.replacementState.upsWillCall')}
        {...accessibilityProdOrQA({ testId: ids.upsWillCallText })}
      />
    </ResultStep>
  );
}

/**
 * The counterpart for `refundRequested: true`. Its first bullet shares the test id
 * `upsWillCallText` with the replacement step, although the two show different texts.
 */
export function RefundState({ route }: ScreenProps<'Refund State'>) {
  const { t } = i18nService.useTranslation();
  return (
    <ResultStep
      hideLoading={route.params?.hideLoading}
      headline={t('reportProblem.refundState.thankYou')}
    >
      <BulletedText
        text={t('reportProblem.refundState.upsWillCall30')}
        {...accessibilityProdOrQA({ testId: ids.upsWillCallText })}
      />
      <BulletedText
        text={t('reportProblem.refundState.willEmailUpdates')}
        {...accessibilityProdOrQA({ testId: ids.willEmailUpdatesText })}
      />
    </ResultStep>
  );
}
