/*
 * Asks the medication question on a bottom sheet and reports the outcome when the sheet closes. A
 * press is remembered in `pressed` and passed to `onSelect`, whose owner stores it; the check mark
 * then follows the store through `getMedicationChoice`. The answer from the route parameters stays
 * the starting point for the report, however often the member changes the answer in between.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getMedicationChoice } from '@/app/member/journeyProfile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { MSWL_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { tealium } from '@/core/telemetry/tealium';
import { CloseButton, CloseIcon, HeaderWrapper, TitleText } from '@/profile/settings/sheetParts';
import { FeedbackCard } from '@/trackers/settings/FeedbackCard';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { BottomSheetContainer, type BottomSheetHandle } from '@/ui/overlays/BottomSheetContainer';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { backdropColor } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { AnswerButton } from './AnswerButton';
import { MedicationInfo } from './MedicationInfo';

interface MedicationParams {
  /** The answer that is stored when the sheet opens. */
  selectedMedication?: string;
  /** Called when an answer is pressed, to store it. */
  onSelect: (answer: string) => void;
}

/**
 * Adds this screen to the shared parameter list by declaration merging, so that `ScreenProps`
 * knows the type of its parameters.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    MedicationModal: MedicationParams;
  }
}

const ids = testIDs.journey.medication;

/** The back end keeps the English word, whatever the member's language. */
const answers = [
  { value: 'Yes', title: 'journey.yes' },
  { value: 'No', title: 'journey.no' },
  { value: 'Interested', title: 'journey.interested' },
] as const;

const Content = styled.View`
  padding: ${({ theme }) => theme.spacer}px;
  padding-bottom: 0;
`;

const Question = styled(TitleText)`
  flex: 1;
`;

/** Asks whether the member takes weight-loss medication. It stays open, so that the answer can be changed. */
export function MedicationModal({ route }: ScreenProps<'MedicationModal'>) {
  const { selectedMedication, onSelect } = route.params;
  const { t } = i18nService.useTranslation();
  const sheet = useRef<BottomSheetHandle>(null);
  const answer = useSelector(getMedicationChoice);
  // Starts at the stored answer, so closing without a press counts as no change. It is kept apart
  // from `answer`, because the store may not yet hold the last press when the sheet closes.
  const [pressed, setPressed] = useState(selectedMedication);

  const select = (value: string) => {
    // Both steps are needed: the first feeds the report, the second the stored answer and with it
    // the check mark.
    setPressed(value);
    onSelect(value);
  };

  // Opened with 'Yes', a press on 'No' reports 'yes' as the original and 'no' as the new value;
  // going back to 'Yes' reports 'yes' and null. Without an earlier answer, original_value is null.
  const reportAnswer = () => {
    tealium.trackEvent('user_data', {
      screen_name: 'journey_profile',
      data_type: 'mswl',
      original_value: selectedMedication?.toLowerCase() ?? null,
      set_value: pressed && pressed !== selectedMedication ? pressed.toLowerCase() : null,
    });
  };

  // The close button only dismisses the sheet through its ref. The report hangs on the container's
  // `onClose`, so it isn't tied to that one button.
  return (
    <BottomSheetContainer
      ref={sheet}
      withoutSpacer
      backgroundColor={backdropColor}
      borderRadius={Radius.xl}
      onClose={reportAnswer}
    >
      <Content>
        <HeaderWrapper>
          <CloseButton
            accessibilityLabel={t('common.close')}
            onPress={withSingleTap(() => sheet.current?.dismiss(), 1000)}
            {...accessibilityProps(ids.medicationModalCloseButton)}
          >
            <CloseIcon />
          </CloseButton>
          <Question {...accessibilityProps(ids.medicationModalTitle)}>
            {t('journey.areYouTaking')}
          </Question>
          <MedicationInfo />
        </HeaderWrapper>
        <View role="radiogroup" aria-label={t('journey.areYouTaking')}>
          {answers.map(({ value, title }) => (
            <AnswerButton
              key={value}
              title={t(title)}
              isSelected={value === answer}
              selectAnswer={() => select(value)}
            />
          ))}
        </View>
      </Content>
      <FeedbackCard
        surveyId={MSWL_FEEDBACK_ID}
        screenName="mswl"
        ctaText="leave_feedback"
        question={t('journey.tellUsMore')}
      />
    </BottomSheetContainer>
  );
}
