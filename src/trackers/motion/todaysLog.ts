import { put, select } from 'typed-redux-saga';
import { isAccepted, request, type Stages } from '@/core/store/request';
import { knowToday } from '@/trackers/dashboard/dashboardSagas';
import { CREATE_MOTION_LOG } from './actions';
import { type MotionDailyLog, type MotionLogEntry, motionLogAPI } from './api';
import { getMotionProfileSaga } from './profileSagas';
import { getMotionLoggedDay, getMotionTrackerDailyLog } from './selectors';

type LogAnswer = { data: { daily_log: MotionLogEntry } };
type LogChange = Partial<Parameters<typeof motionLogAPI.createMotionLog>[0]>;

/** For a family whose COMPLETED carries the log that a write is answered with. */
export function unwrappingLog(family: Stages<MotionLogEntry>): Stages<LogAnswer> {
  return { ...family, COMPLETED: ({ data }: LogAnswer) => family.COMPLETED(data.daily_log) };
}

/** The stored log if it is sure to be today's, otherwise a fresh one; nothing where that can't be had. */
function* getTodaysLog() {
  const isKnown = yield* knowToday(getMotionLoggedDay, getMotionProfileSaga);
  return isKnown ? yield* select(getMotionTrackerDailyLog) : undefined;
}

/** A request carries steps and note together, so what isn't changed is sent as it stands. */
function* write(family: Stages<MotionLogEntry>, log: MotionDailyLog, change: LogChange) {
  const { id, total_logged, notes } = log;
  const fields = { value: total_logged, notes, ...change };
  const ask = () =>
    id === undefined
      ? motionLogAPI.createMotionLog(fields)
      : motionLogAPI.editMotionLog({ id, ...fields });
  const { data: answer } = yield* request(unwrappingLog(family), ask, { succeeds: isAccepted });
  return answer?.data.daily_log;
}

/** The day's first write announces no start: the tile keeps its content meanwhile. */
export const creatingLog = { ...CREATE_MOTION_LOG, STARTED: undefined };

/** Whether today has a log may have changed since the press. Gives the log as it was saved. */
export function* changeTodaysLog(family: Stages<MotionLogEntry>, change: LogChange) {
  const log = yield* getTodaysLog();
  if (log) return yield* write(family, log, change);
  if (family.FAILED) yield* put(family.FAILED(undefined));
  return undefined;
}

/** Today's log, made empty if there is none yet. Nothing where that fails. */
export function* openTodaysLog() {
  const log = yield* getTodaysLog();
  if (!log) return undefined;
  return log.id === undefined ? yield* write(creatingLog, log, {}) : { ...log, id: log.id };
}
