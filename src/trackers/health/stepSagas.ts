import { call, put, select, take } from 'typed-redux-saga';
import { withMembership } from '@/app/member/profile/withMembership';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { latest } from '@/core/store/listeners';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import {
  CREATE_MOTION_LOG,
  EDIT_MOTION_LOG,
  ENABLE_DISABLE_GOOGLE_FIT,
  GET_MOTION_PROFILE,
  RESET_MOTION_TRACKER,
  SET_GOOGLE_FIT_DAILY_STEPS,
  SYNC_APPLE_HEALTH_MOTION_ENTRIES,
} from '@/trackers/motion/actions';
import { motionLogAPI, type StepSyncItem } from '@/trackers/motion/api';
import {
  getGoogleFitDailySteps,
  getMotionDailyTotalLogged,
  getMotionTrackerDailyLogId,
  getMotionTrackerGoal,
} from '@/trackers/motion/selectors';
import { type AppleHealthSample, appleHealthService } from './appleHealthService';
import { withAppleHealth, withGoogleFit } from './syncGuards';

export function* listenForGoogleFit() {
  // A sign-in, a refresh of Today and a new connection all dispatch this action. Each restarts the worker, which may
  // then try the last count again.
  yield* latest(ENABLE_DISABLE_GOOGLE_FIT, withGoogleFit(followGoogleFitSteps));
}

export function* listenForAppleHealth() {
  yield* latest(
    SYNC_APPLE_HEALTH_MOTION_ENTRIES,
    withAppleHealth(syncAppleMotionHistoricalEntries),
  );
}

/**
 * Doesn't try the same count twice in a row: `useHealthSteps` reads it again after each save, so a save that fails
 * would be repeated endlessly.
 */
function* followGoogleFitSteps() {
  let triedSteps: number | undefined;
  while (true) {
    yield* take([SET_GOOGLE_FIT_DAILY_STEPS.type, RESET_MOTION_TRACKER.type]);
    const steps = yield* select(getGoogleFitDailySteps);
    const isNew = steps !== triedSteps && steps !== (yield* select(getMotionDailyTotalLogged));
    triedSteps = steps;
    if (isNew && steps) yield* setGoogleFitStepsSaga(steps);
  }
}

function* setGoogleFitStepsSaga(steps: number) {
  const goal = yield* select(getMotionTrackerGoal);
  const event = withMembership({
    habit: HABIT_MOTION_NAME,
    motion_value: steps,
    motion_goal: goal ? String(goal) : undefined,
    // The change against the total on the screen, which already shows this count.
    motion_amt: 0,
    screen_name: 'motion_tracker',
    app_type: 'google_fit',
  });
  tealium.trackEvent('habit_log', event);

  const hasLog = (yield* select(getMotionTrackerDailyLogId)) !== undefined;
  yield* put((hasLog ? EDIT_MOTION_LOG : CREATE_MOTION_LOG).TRIGGER({ value: steps }));
}

/** The back end knows Apple Health's times with an offset like "-0500", without a colon. */
const SAMPLE_TIME = 'YYYY-MM-DDTHH:mm:ss.SSSZZ';

const parseAppleHealthStepsData = (samples: AppleHealthSample[]): StepSyncItem[] =>
  samples.map(({ startDate, value }) => ({
    date: timeProcessing.format(startDate, SAMPLE_TIME),
    value,
  }));

function* syncAppleMotionHistoricalEntries() {
  const samples = yield* call(appleHealthService.getDailyStepsForPeriod);
  if (!samples) return;
  yield* call(motionLogAPI.syncAppleMotionEntries, parseAppleHealthStepsData(samples));
  // The upload includes today, so the back end may just have created today's log.
  yield* put(GET_MOTION_PROFILE.TRIGGER());
}
