import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentUser, getMembershipStatus } from '@/app/member/profile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { useSettingsMeasurementsList } from '@/app/member/units/hooks';
import { i18nService } from '@/core/i18n/i18nService';
import { qualtrics } from '@/core/telemetry/qualtrics';
import { WEIGHT_TRACKER_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { tealium } from '@/core/telemetry/tealium';
import { GET_WEIGHT_ENTRIES } from '@/trackers/weight/actions';
import { LeaveFeedback } from '@/ui/lists/LeaveFeedback';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { GoalSettings } from './GoalSettings';
import { StartingWeightSettings } from './StartingWeightSettings';
import type { WeightSettingsParams } from './WeightSettingsParams';
import {
  LeaveFeedbackWrapper,
  ScreenWrapper,
  TextWrapper,
  UnitTextWrapper,
  UnitValueText,
  UnitWrapper,
  WeightSettingContainer,
} from './weightSettingsParts';

export function WeightLogSettings({ route }: { route: { params: WeightSettingsParams } }) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const { measurementsList } = useSettingsMeasurementsList();
  const auralisStatus = useSelector(getMembershipStatus);
  const userId = useSelector(getCurrentUser)?.userId;
  const { edit, addGoalWithoutToggle, fromCta } = route.params;

  useEffect(() => {
    if (fromCta) dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
  }, [dispatch, fromCta]);

  const leaveFeedback = () => {
    tealium.trackEvent(
      'CTA_Click',
      withMembership({
        cta_text: 'Leave Feedback',
        cta_type: 'link',
        screen_name: 'weight-settings',
        target_location: WEIGHT_TRACKER_FEEDBACK_ID,
      }),
    );
    if (userId) qualtrics.showFeedbackWebview(userId, auralisStatus, WEIGHT_TRACKER_FEEDBACK_ID);
  };

  return (
    <ScreenWrapper>
      <GoalSettings edit={edit} addGoalWithoutToggle={addGoalWithoutToggle} />
      <StartingWeightSettings />
      <WeightSettingContainer>
        <UnitWrapper>
          <TextWrapper>
            <Text>{t('trackers.weight.settings.unitOfMeasure')}</Text>
          </TextWrapper>
          <UnitTextWrapper
            onPress={() => navigate(screens.Units, { screenName: 'weight_settings' })}
            {...unspokenTestProps(testIDs.healthyHabitsLog('weight').unitOfMeasure)}
          >
            <UnitValueText>{measurementsList}</UnitValueText>
          </UnitTextWrapper>
        </UnitWrapper>
      </WeightSettingContainer>
      <LeaveFeedbackWrapper
        {...accessibilityProdOrQA({
          testId: testIDs.weightTracker.leaveFeedback,
          accessible: false,
        })}
      >
        <LeaveFeedback onPress={leaveFeedback} />
      </LeaveFeedbackWrapper>
    </ScreenWrapper>
  );
}
