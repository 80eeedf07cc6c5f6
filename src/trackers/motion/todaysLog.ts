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
 * Any write of it may be the one that makes today's log, and each brings back the whole of it: none may overtake another.
 * The history reaches today's log too.
 */
export const logQueue = createQueue();

type LogAnswer = { data: { daily_log: MotionLogEntry } };
type LogChange = Partial<StepsChange> & { notes?: string };

interface LoadOptions {
  /** For whoever tells the member of a failure, or spares her a word of it. */
  silent?: boolean;
  isForNote?: boolean;
}

/** For a family whose COMPLETED carries the log that a write is answered with. */
export function unwrappingLog(family: Stages<MotionLogEntry>): Stages<LogAnswer> {
  return { ...family, COMPLETED: ({ data }: LogAnswer) => family.COMPLETED(data.daily_log) };
}

/** The stored log if it is sure to be that day's, otherwise a fresh one; nothing where that can't be had. */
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

/** The day's first write announces no start: the tile keeps its content meanwhile. */
export const creatingLog = { ...CREATE_MOTION_LOG, STARTED: undefined };

/** Whether today has a log may have changed since the press. Gives the log as it was saved. */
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

/** The log of the day of the press, made empty if there is none yet. Nothing where that fails. */
export function* openTodaysLog(pressedAt: Date) {
  const day = timeProcessing.formatToLocaleTime(pressedAt);
  const log = yield* getLogOfDay(day);
  if (!log) return undefined;
  return log.id === undefined ? yield* write(creatingLog, day, log, {}) : { ...log, id: log.id };
}
