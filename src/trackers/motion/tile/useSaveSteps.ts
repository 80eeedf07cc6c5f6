/*
 * Sends the day's step count to the store and tells the caller when the saved count reaches the
 * goal. The returned function reports the change to telemetry, triggers the write and leaves the
 * awaited count in a ref. The effect compares that ref with each new log from the store and calls
 * the latest onGoalReached once they match.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { EntrySourceModel, HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import { useMotionTrackerTotalLogged } from '@/trackers/health/useMotionTrackerTotalLogged';
import { CREATE_MOTION_LOG, EDIT_MOTION_LOG } from '@/trackers/motion/actions';
import {
  getAppleHealthIsActive,
  getMotionTrackerDailyLog,
  getMotionTrackerGoal,
} from '@/trackers/motion/selectors';

/** Returns a function that saves the day's whole count, typed or read from Apple Health. */
export function useSaveSteps(onGoalReached: () => void) {
  const dispatch = useDispatch();
  const goal = useSelector(getMotionTrackerGoal);
  const log = useSelector(getMotionTrackerDailyLog);
  const { totalLogged } = useMotionTrackerTotalLogged();
  const isFromAppleHealth = useSelector(getAppleHealthIsActive);
  const source = isFromAppleHealth ? EntrySourceModel.appleHealth : EntrySourceModel.manual;

  // Congratulate the member only once the log holds the count that reaches the goal: its save may fail.
  const countToCheer = useRef<number>(undefined);
  const cheer = useLatestHandler(onGoalReached);
  useEffect(() => {
    if (log.total_logged !== countToCheer.current) return;
    countToCheer.current = undefined;
    cheer();
  }, [log]);

  return (steps: number) => {
    // Rounds before anything else, so telemetry, the write and the goal check share one number:
    // 3999.6 becomes 4000 and reaches a goal of 4000.
    const value = Math.round(steps);
    tealium.trackEvent(
      'habit_log',
      withMembership({
        habit: HABIT_MOTION_NAME,
        motion_value: value,
        motion_goal: String(goal),
        motion_amt: Math.abs(value - totalLogged),
        screen_name: 'motion_tracker',
        habit_goal: goal,
        app_type: source,
      }),
    );
    const write = log.id === undefined ? CREATE_MOTION_LOG : EDIT_MOTION_LOG;
    dispatch(write.TRIGGER({ value, source }));
    // A goal of 0 is never reached, and a log already complete isn't cheered twice. Any later save
    // that doesn't qualify clears a count still waiting.
    const reachesGoal = goal > 0 && value >= goal && log.status !== 'complete';
    countToCheer.current = reachesGoal ? value : undefined;
  };
}
