import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { MOTION_TRACKER_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { ManageIntegrationsBlock } from '@/trackers/health/ManageIntegrationsBlock';
import { CREATE_MOTION_PROFILE, ENABLE_DISABLE_MOTION_TRACKER } from '@/trackers/motion/actions';
import {
  getAreMotionGoalsUnknown,
  getMotionTrackerHasFailed,
  getMotionTrackerIsActive,
} from '@/trackers/motion/selectors';
import { FeedbackCard } from '@/trackers/settings/FeedbackCard';
import { ShowOnTodayRow } from '@/trackers/settings/ShowOnTodayRow';
import { SettingsPage } from '@/trackers/settings/settingsParts';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { screens } from '@/ui/navigation/screens';
import { testIDs } from '@/ui/testIDs/testIDs';
import { ManageStepGoal } from './ManageStepGoal';
import { MotionSettingsGoalsBlock } from './MotionSettingsGoalsBlock';

export function MotionSettings() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isActive = useSelector(getMotionTrackerIsActive);
  const areGoalsUnknown = useSelector(getAreMotionGoalsUnknown);
  const hasFailed = useSelector(getMotionTrackerHasFailed);

  return (
    <SettingsPage>
      <ManageStepGoal />
      {areGoalsUnknown && hasFailed && (
        <NotLoaded onRetry={() => dispatch(CREATE_MOTION_PROFILE())} />
      )}
      <ManageIntegrationsBlock />
      {!areGoalsUnknown && <MotionSettingsGoalsBlock />}
      <ShowOnTodayRow
        // This text, unlike those of the other trackers, begins with a blank.
        label={t('trackers.motion.showOnToday').trim()}
        // A tracker whose switch was never touched is on.
        value={isActive === null || isActive === true}
        onValueChange={(enabled) => dispatch(ENABLE_DISABLE_MOTION_TRACKER(enabled))}
        trackerScreen={screens.MotionTracker}
        enableLabel={t('trackers.motion.enable')}
        disableLabel={t('trackers.motion.disable')}
        testID={testIDs.motionTracker.settingsScreen.showOnHomeScreen}
      />
      <FeedbackCard surveyId={MOTION_TRACKER_FEEDBACK_ID} screenName="motion-settings" isAtFoot />
    </SettingsPage>
  );
}
