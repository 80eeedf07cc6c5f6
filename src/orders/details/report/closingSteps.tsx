/*
 * Shows the steps that offer no further choice within the report: two refer the member to support
 * by phone, one is for a package that was found, and one tells of an error. The first three are
 * built from the same text block with a wide bottom margin, while the error step is left to a
 * shared component. None of them sends a claim.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { ErrorStep } from '@/orders/details/sheets/ErrorStep';
import { SupportPhoneLink } from '@/orders/details/sheets/SupportPhoneLink';
import { BoldText, RegularText, ScreenWrapper } from '@/orders/details/sheets/stepParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { MissingPackageTitle, Paragraphs } from './reportParts';

const ids = testIDs.reportProblem;

/** The text of a step without buttons. Its margin fills the place where other steps have their buttons. */
const LastWords = styled(Paragraphs)`
  margin-bottom: ${Spacing.Eight}px;
`;

/**
 * `testId` marks the text only. The phone link has the same id in both steps that use this block,
 * so a test has to tell them apart by the message.
 */
function CallSupport({ text, testId }: { text: string; testId: string }) {
  return (
    <LastWords>
      <RegularText {...accessibilityProdOrQA({ testId })}>{text}</RegularText>
      <SupportPhoneLink testId={ids.phoneNumberLinkButton} isCentered />
    </LastWords>
  );
}

/**
 * Reached when the member says that the address shown is wrong.
 */
export function ContactSupport() {
  const { t } = i18nService.useTranslation();
  return (
    <ScreenWrapper>
      <MissingPackageTitle />
      <CallSupport
        text={t('reportProblem.contactSupport.correctAddress')}
        testId={ids.correctAddressMessage}
      />
    </ScreenWrapper>
  );
}

/**
 * Has no `MissingPackageTitle`, since the member chose a problem other than a package that was not
 * received.
 */
export function OtherProblem() {
  const { t } = i18nService.useTranslation();
  return (
    <ScreenWrapper>
      <CallSupport
        text={t('reportProblem.otherProblem.callSupport')}
        testId={ids.otherProblemMessage}
      />
    </ScreenWrapper>
  );
}

/**
 * Reached from the list of places to search. It has no support link, as there is nothing left to
 * claim.
 */
export function FoundPackage() {
  const { t } = i18nService.useTranslation();
  return (
    <ScreenWrapper>
      <MissingPackageTitle />
      <LastWords>
        <BoldText $isCentered {...accessibilityProdOrQA({ testId: ids.text })}>
          {t('reportProblem.foundPackage.great')}
        </BoldText>
        <RegularText $isCentered {...accessibilityProdOrQA({ testId: ids.foundPackageMessage })}>
          {t('reportProblem.foundPackage.weAreGlad')}
        </RegularText>
      </LastWords>
    </ScreenWrapper>
  );
}

export function ErrorScreen() {
  const { t } = i18nService.useTranslation();
  return (
    <ErrorStep
      title={t('reportProblem.errorScreen.wentWrong')}
      text={t('reportProblem.errorScreen.tryAgain')}
      closeTitle="Close"
      isCentered
      ids={ids}
    />
  );
}
