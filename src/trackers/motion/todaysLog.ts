import { call, put, select } from 'typed-redux-saga';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { createQueue } from '@/core/store/listeners';
import { request, type Stages } from '@/core/store/request';
import { ensureTodaysLog } from '@/trackers/dashboard/dashboardSagas';
import { getToday, logDate } from '@/trackers/entry/days';
import { CREATE_MOTION_LOG } from './actions';
import {
  type MotionDailyLog,
  type MotionLogEntry,
  motionEntriesAPI,
  motionLogAPI,
  type StepsChange,
} from './api';
import { getMotionProfileSaga } from './profileSagas';
import { noLog } from './reducer';
import { getMotionTrackerDailyLog, getMotionTrackerState } from './selectors';

/**
 * The queue for writes to today's log, also for those from the history. Sent side by side, two writes could each try to
 * create the log, and a late response could replace a newer log in the store.
 */
export const logQueue = createQueue();

type LogAnswer = { data: { daily_log: MotionLogEntry } };
type LogChange = Partial<StepsChange> & { notes?: string };

interface LoadOptions {
  /** Shows no error banner: the caller reports a failure itself, or not at all. */
  silent?: boolean;
  isForNote?: boolean;
}

/** For a family whose COMPLETED carries only the log from the response to a write. */
export function unwrappingLog(family: Stages<MotionLogEntry>): Stages<LogAnswer> {
  return { ...family, COMPLETED: ({ data }: LogAnswer) => family.COMPLETED(data.daily_log) };
}

/** Returns that day's log, refetched unless the stored one is sure to be current. Undefined if the load fails. */
export function* getLogOfDay(day: string, { silent, isForNote }: LoadOptions = {}) {
  const read = () => getMotionProfileSaga(silent);
  if (!(yield* ensureTodaysLog(getMotionTrackerState, read, isForNote))) return undefined;
  if (day === getToday()) return yield* select(getMotionTrackerDailyLog);
  // Midnight has passed while the change waited for its turn.
  const { data: history } = yield* call(motionEntriesAPI.getMotionEntries);
  return history && (history.data.find(({ log_date }) => log_date === logDate(day)) ?? noLog);
}

/** A request carries steps and note together, so what isn't changed is sent as it stands. */
function* write(
  family: Stages<MotionLogEntry>,
  day: string,
  { id, total_logged, notes }: MotionDailyLog,
  change: LogChange,
) {
  const fields = { day, value: total_logged, notes, ...change };
  const ask = () =>
    id === undefined
      ? motionLogAPI.createMotionLog(fields)
      : motionLogAPI.editMotionLog({ id, ...fields });
  const { data: answer } = yield* request(unwrappingLog(family), ask);
  return answer?.data.daily_log;
}

/** Creates the day's log without dispatching STARTED, so that the tile keeps its content meanwhile. */
export const creatingLog = { ...CREATE_MOTION_LOG, STARTED: undefined };

/**
 * Edits the log of the day of the press, or creates it. Checks only now whether it exists: that may have changed since
 * the press. Returns the saved log, or undefined after a failure.
 */
export function* changeTodaysLog(
  family: Stages<MotionLogEntry>,
  change: LogChange,
  pressedAt: Date,
) {
  const day = timeProcessing.formatToLocaleTime(pressedAt);
  const isForNote = change.notes !== undefined;
  const log = yield* getLogOfDay(day, { silent: true, isForNote });
  if (log) return yield* write(family, day, log, change);
  if (family.FAILED) yield* put(family.FAILED(undefined));
  return undefined;
}

/** Returns the log of the day of the press. Creates an empty one if there is none yet. Undefined if that fails. */
export function* openTodaysLog(pressedAt: Date) {
  const day = timeProcessing.formatToLocaleTime(pressedAt);
  const log = yield* getLogOfDay(day);
  if (!log) return undefined;
  return log.id === undefined ? yield* write(creatingLog, day, log, {}) : { ...log, id: log.id };
}
