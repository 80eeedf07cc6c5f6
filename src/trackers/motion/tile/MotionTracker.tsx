/*
 * Brings the day's steps, goals and note from the store to the views that show them, on Today and
 * on the tracker's own screen. Counts from a health app and typed ones take the same way through
 * `saveSteps`, which is given the function that plays the banner. Ticks and notes leave as
 * actions, and their result comes back through the selectors. `main` leaves out the note and the
 * invitation to add a goal.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import { useHealthSteps } from '@/trackers/health/useHealthSteps';
import { useMotionTrackerTotalLogged } from '@/trackers/health/useMotionTrackerTotalLogged';
import { CHECK_MOTION_CHALLENGE, EDIT_MOTION_DAILY_NOTE } from '@/trackers/motion/actions';
import {
  getAreStepsCounted,
  getMotionTrackerDailyLog,
  getMotionTrackerGoal,
  getMotionTrackerProfileChallenges,
  getUnsavedMotionNote,
} from '@/trackers/motion/selectors';
import { GoalBanner } from '@/trackers/tile/GoalBanner';
import { useGoalBanner } from '@/trackers/tile/useGoalBanner';
import { DailyNote } from '@/trackers/trackerScreen/DailyNote';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { testIDs } from '@/ui/testIDs/testIDs';
import { colors } from '@/ui/theme/colors';
import { DailyMotionGoals, EmptyMotionDailyGoals } from './DailyMotionGoals';
import { StepsModal } from './StepsModal';
import { AMOUNT_ROW_HEIGHT, StepsProgress } from './StepsProgress';
import { useSaveSteps } from './useSaveSteps';

const ids = testIDs.motionTracker.trackerTile;

interface MotionTrackerProps {
  /** True on Today, false at the top of the tracker's own screen. */
  main: boolean;
}

/** Today's steps and daily goals. */
export function MotionTracker({ main }: MotionTrackerProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const goal = useSelector(getMotionTrackerGoal);
  const log = useSelector(getMotionTrackerDailyLog);
  const profileChallenges = useSelector(getMotionTrackerProfileChallenges);
  const unsavedNote = useSelector(getUnsavedMotionNote);
  // When the steps are counted, `StepsProgress` gets no `onEdit` and so shows no pencil.
  const isTyped = !useSelector(getAreStepsCounted);
  const { totalLogged } = useMotionTrackerTotalLogged();
  const [isEditing, setIsEditing] = useState(false);
  const banner = useGoalBanner();
  const saveSteps = useSaveSteps(banner.play);

  useHealthSteps(saveSteps);

  // A count that was typed for the day before must not become the new day's.
  useResetAtMidnight(() => setIsEditing(false));

  // Closes the sheet before saving, so it doesn't stay open while the request is under way or if
  // it fails.
  const saveTyped = (steps: number) => {
    setIsEditing(false);
    saveSteps(steps);
  };
  // Before the day's first log, `log.id` is undefined and `challengeId` is that of the profile's
  // goal. The log's copies have other IDs, so the place goes along as the part that fits both
  // lists.
  const check = (completed: boolean, challengeId: number, index: number) => {
    dispatch(CHECK_MOTION_CHALLENGE.TRIGGER({ completed, challengeId, id: log.id, index }));
  };

  // Until the day has a log, the profile's goals stand in for its own. From then on the log's list
  // counts even if it is empty: the tracker's screen then shows the invitation, and Today shows
  // nothing in its place.
  const challenges = log.id === undefined ? profileChallenges : log.challenges;
  // The banner has the height of the row with the amount, taken from the same constant, so that a
  // change of the row carries over to it. Its background depends on where the tracker is shown.
  const overTheAmount = {
    height: AMOUNT_ROW_HEIGHT,
    backgroundColor: main ? colors.opal : colors.lightGray2,
  };

  return (
    <View>
      <GoalBanner banner={banner} testId={ids.message} color="darkOrange" style={overTheAmount}>
        {t('trackers.motion.niceJob')}
      </GoalBanner>
      <StepsProgress
        total={totalLogged}
        goal={goal}
        onEdit={isTyped ? () => setIsEditing(true) : undefined}
      />
      {challenges.length > 0 && <DailyMotionGoals items={challenges} onCheck={check} />}
      {challenges.length === 0 && !main && <EmptyMotionDailyGoals />}
      {!main && (
        <DailyNote
          trackerType="motion"
          event={{ habit: HABIT_MOTION_NAME, screen_name: 'motion_detail' }}
          notes={log.notes}
          draft={unsavedNote}
          onSave={(text) => dispatch(EDIT_MOTION_DAILY_NOTE.TRIGGER(text))}
        />
      )}
      <StepsModal
        visible={isEditing}
        title={t('trackers.motion.steps')}
        onSave={saveTyped}
        onClose={() => setIsEditing(false)}
        testIds={ids.editStepsPopup}
      />
    </View>
  );
}
