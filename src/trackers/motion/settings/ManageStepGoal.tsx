import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import { EDIT_MOTION_PROFILE } from '@/trackers/motion/actions';
import {
  getAreMotionGoalsUnknown,
  getMotionDailyTotalLogged,
  getMotionTrackerGoal,
} from '@/trackers/motion/selectors';
import { StepsModal } from '@/trackers/motion/tile/StepsModal';
import { SettingNote } from '@/trackers/settings/settingsParts';
import { ValueRow } from '@/trackers/settings/ValueRow';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';

const ids = testIDs.motionTracker.settingsScreen.stepsGoal;
const sheetIds = { ...ids.editStepsGoalPopup, input: ids.editStepsGoalPopup.stepsGoalInput };

export function ManageStepGoal() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const goal = useSelector(getMotionTrackerGoal);
  const isUnknown = useSelector(getAreMotionGoalsUnknown);
  const total = useSelector(getMotionDailyTotalLogged);
  const [isOpen, setIsOpen] = useState(false);

  const handleSave = (newGoal: number) => {
    tealium.trackEvent(
      'habit_goal',
      withMembership({
        habit: HABIT_MOTION_NAME,
        original_value: String(goal),
        set_value: String(newGoal),
        goal_achieved: total >= goal,
      }),
    );
    dispatch(EDIT_MOTION_PROFILE.TRIGGER(newGoal));
    setIsOpen(false);
  };

  return (
    <>
      <ValueRow
        label={t('trackers.motion.stepGoal')}
        labelId={ids.title}
        value={isUnknown ? undefined : `${goal} ${t('trackers.motion.step', { count: goal })}`}
        onPress={() => setIsOpen(true)}
        testID={ids.goalLink}
      />
      <SettingNote {...accessibilityProps(ids.description)}>
        {t('trackers.motion.weRecommend')}
      </SettingNote>
      <StepsModal
        visible={isOpen}
        title={t('trackers.motion.stepGoal')}
        onSave={handleSave}
        onClose={() => setIsOpen(false)}
        testIds={sheetIds}
      />
    </>
  );
}
