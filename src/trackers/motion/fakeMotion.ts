import { fakeMember } from '@/app/member/fakeMember';
import type { Answers } from '@/core/store/fakeStore';
import { getToday, logDate } from '@/trackers/entry/days';
import { formReducer } from '@/trackers/entry/formReducer';
import { ENABLE_DISABLE_MOTION_TRACKER, GET_MOTION_PROFILE } from './actions';
import type { MotionDashboard, MotionLogEntry } from './api';
import { motionFeature } from './feature';
import { noLog } from './reducer';

/** Today's log with the ID 77, as the back end sends it. */
export function motionLog(steps: number, more: Partial<MotionLogEntry> = {}): MotionLogEntry {
  return {
    id: 77,
    log_date: logDate(getToday()),
    total_logged: steps,
    goal: 4000,
    notes: '',
    challenges: [],
    ...more,
  };
}

/** A dashboard with a goal of 4000 steps. Without `log`, the member has logged nothing today. */
export function motionDashboard(
  log?: MotionLogEntry,
  more: Partial<MotionDashboard> = {},
): MotionDashboard {
  return { goal: 4000, daily_log: log ?? noLog, challenges: [], ...more };
}

interface Options {
  isActive?: boolean | null;
  /** Today's dashboard, as if it had already loaded. */
  dashboard?: MotionDashboard;
  /** Sagas of other features, which run too. */
  sagas?: (() => Generator)[];
  answers?: Answers;
}

/** For tests: a member's store with the motion tracker. */
export function fakeMotion({ isActive = null, dashboard, sagas = [], answers }: Options = {}) {
  const app = fakeMember({
    slices: { form: formReducer, ...motionFeature.slices },
    sagas: [...motionFeature.listeners, ...sagas],
    answers,
  });
  const { dispatch } = app.store;
  dispatch(ENABLE_DISABLE_MOTION_TRACKER(isActive));
  if (dashboard) dispatch(GET_MOTION_PROFILE.COMPLETED({ data: dashboard, day: getToday() }));
  return app;
}
