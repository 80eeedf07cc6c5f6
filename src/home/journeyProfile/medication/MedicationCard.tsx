/*
 * Shows the stored medication answer, or the question while there is none, above the partner's
 * offer. The question itself is a separate screen, opened by a press here or by the
 * `showMedicationModal` parameter. That screen hands the pressed answer to `onSelect`, which
 * dispatches it, and the selectors bring the stored result back to this card. Until the profile
 * record is there, a placeholder with a retry takes the card's place.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { EDIT_ACTIVITY, GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import { getMedicationChoice, getUserProfile } from '@/app/member/journeyProfile/selectors';
import { getHasUserProfileFailed } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { EligibilityButton } from '@/home/journeyProfile/EligibilityButton';
import {
  BlueText,
  ClinovelaText,
  GrayText,
  MedBlockWrapper,
  MedicationWrapper,
  WeightLossWrapper,
} from '@/home/journeyProfile/journeyParts';
import { useJourneyParameters } from '@/home/journeyProfile/useJourneyParameters';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { MissingBlock } from '@/trackers/tile/MissingBlock';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { MedicationInfo } from './MedicationInfo';

const ids = testIDs.journey.medication;

/** Wraps rather than push the answer off a small screen. */
const Label = styled(GrayText)`
  flex-shrink: 1;
`;

const Offer = styled(ClinovelaText)`
  margin-top: ${({ theme }) => theme.spacer}px;
`;

interface MedicationCardProps {
  /** Called when the member opens the question from this card. */
  onAsk: () => void;
  /** Called when a row of Today opens the question. */
  onOpenedFromToday: () => void;
}

/** Whether the member takes weight-loss medication, and the partner's offer. */
export function MedicationCard({ onAsk, onOpenedFromToday }: MedicationCardProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate, setParams } = useNavigation(true);
  const { showMedicationModal } = useJourneyParameters();
  const record = useSelector(getUserProfile);
  const hasFailed = useSelector(getHasUserProfileFailed);
  const answer = useSelector(getMedicationChoice);

  // Shared by the press and the focus effect. It passes the answer as it stands at opening,
  // against which the question screen later measures a change.
  const openQuestion = useLatestHandler(() =>
    navigate(screens.MedicationModal, {
      selectedMedication: answer,
      // The question screen doesn't write to the store itself; each press of an answer there, not
      // just the last, dispatches here.
      onSelect: (mswl) => dispatch(EDIT_ACTIVITY.TRIGGER({ mswl })),
    }),
  );

  // Wait until the record has loaded: it may contain an answer.
  const isAskedFor = showMedicationModal === true && record !== undefined && !answer;
  // Runs when the screen gains focus, and again while focused whenever a dependency changes. So if
  // the record arrives late without an answer, `isAskedFor` turns from false to true and the
  // question opens then; with a stored 'No' it stays false and nothing opens.
  useFocusEffect(
    useCallback(() => {
      // Resetting the parameter below turns `isAskedFor` false and so runs this effect again; that
      // run ends here.
      if (!isAskedFor) return;
      onOpenedFromToday();
      openQuestion();
      // Reset the parameter now, not when the question closes: the browser's Back closes it without a callback.
      setParams({ showMedicationModal: false });
    }, [isAskedFor, onOpenedFromToday, setParams]),
  );

  // Calls `onAsk`, not `onOpenedFromToday`, so the parent can tell the two ways of opening apart.
  const ask = withSingleTap(() => {
    onAsk();
    openQuestion();
  });

  // A missing record is not a missing answer: without this branch, the card would ask a question
  // that the member may already have answered.
  if (!record) {
    const retry = () => dispatch(GET_USER_PROFILE.TRIGGER());
    return (
      <MissingBlock
        title={t('journey.weightLoss')}
        height={160}
        hasFailed={hasFailed}
        onRetry={retry}
      />
    );
  }
  return (
    <WeightLossWrapper>
      {answer ? (
        <MedBlockWrapper>
          <MedicationWrapper>
            <Label {...accessibilityProdOrQA({ testId: ids.weightLossText })}>
              {t('journey.weightLoss')}
            </Label>
            <MedicationInfo />
          </MedicationWrapper>
          <InlineButton
            hitSlopSize={8}
            accessibilityLabel={`${t('journey.weightLoss')} ${answer}`}
            onPress={ask}
          >
            <BlueText {...accessibilityProdOrQA({ testId: ids.medicationValueButton })}>
              {answer}
            </BlueText>
          </InlineButton>
        </MedBlockWrapper>
      ) : (
        <InlineButton onPress={ask}>
          <BlueText {...accessibilityProdOrQA({ testId: ids.weightLossQuestion })}>
            {t('journey.areYouTaking')}
          </BlueText>
        </InlineButton>
      )}
      <Offer>{t('today.see')}</Offer>
      <EligibilityButton screenName="journey_profile" />
    </WeightLossWrapper>
  );
}
