/*
 * Tells the member that a request failed, and offers the support phone number and a button that
 * closes the sheet. The caller supplies the texts and test ids, so that different sheets can share
 * the step. Closing goes through the sheet's context, as in the other steps.
 */
import { use } from 'react';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { OrderSheetContext, useCaseOutcome } from './orderSheetContext';
import { SupportPhoneLink } from './SupportPhoneLink';
import { SmallButton } from './stepButtons';
import { RegularText, ScreenWrapper, StepTitle } from './stepParts';

interface ErrorStepProps {
  title: string;
  /** The error message. The support's phone number follows it. */
  text: string;
  closeTitle: string;
  isCentered?: boolean;
  ids: Record<'mainText' | 'errorMessage' | 'phoneNumberLinkButton' | 'closeButton', string>;
}

/** The last step of a sheet whose request has failed. */
export function ErrorStep({ title, text, closeTitle, isCentered, ids }: ErrorStepProps) {
  const { closeBottomSheet } = use(OrderSheetContext);
  // True although the request failed: closing the sheet then reloads the order. The call also
  // takes the loading indicator away.
  useCaseOutcome({ isSent: true });

  // Built once and shown in one of two places: within the paragraph, or below it when the switch
  // is on.
  const link = <SupportPhoneLink testId={ids.phoneNumberLinkButton} isCentered={isCentered} />;
  // Automation can't reach a link inside a paragraph.
  const isLinkApart = isSwitchOn('QA_AUTOMATION_BUILD');

  return (
    <ScreenWrapper>
      <StepTitle $isCentered={isCentered} {...accessibilityProdOrQA({ testId: ids.mainText })}>
        {title}
      </StepTitle>
      <RegularText
        $isCentered={isCentered}
        {...accessibilityProdOrQA({ testId: ids.errorMessage })}
      >
        {text} {!isLinkApart && link}
      </RegularText>
      {isLinkApart && link}
      <SmallButton
        title={closeTitle}
        onPress={closeBottomSheet}
        {...accessibilityProdOrQA({ testId: ids.closeButton })}
      />
    </ScreenWrapper>
  );
}
