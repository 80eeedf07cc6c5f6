import { put, select } from 'typed-redux-saga';
import { getAreUnitsKnown } from '@/app/member/units/selectors';
import { inTurn, waitingLine } from '@/core/store/listeners';
import { isAccepted, request } from '@/core/store/request';
import { knowToday, ofToday } from '@/trackers/dashboard/dashboardSagas';
import {
  CREATE_WATER_LOG,
  DELETE_WATER_LOG,
  EDIT_WATER_DAILY_NOTE,
  EDIT_WATER_LOG,
  GET_WATER_PROFILE,
  type TotalChange,
} from './actions';
import { waterProfileApi } from './api';
import { getWaterProfileSaga } from './profileSagas';
import { getWaterDailyTotal, getWaterLoggedDay, getWaterTrackerDailyLog } from './selectors';

const options = { succeeds: isAccepted };

export function* listenForWaterLog() {
  // Each write carries the whole total, so none may overtake another.
  const line = waitingLine();
  yield* inTurn(CREATE_WATER_LOG.TRIGGER, addWaterLogSaga, line);
  yield* inTurn(EDIT_WATER_LOG.TRIGGER, editWaterLogSaga, line);
  yield* inTurn(DELETE_WATER_LOG.TRIGGER, deleteWaterLogSaga, line);
  yield* inTurn(EDIT_WATER_DAILY_NOTE.TRIGGER, editWaterDailyNote, line);
}

/** The stored log if it is sure to be today's, otherwise a fresh one; nothing where that can't be had. */
function* getTodaysLog() {
  const isKnown = yield* knowToday(getWaterLoggedDay, getWaterProfileSaga);
  return isKnown ? yield* select(getWaterTrackerDailyLog) : undefined;
}

function* addWaterLogSaga({ payload }: ReturnType<typeof CREATE_WATER_LOG.TRIGGER>) {
  yield* saveTotal(CREATE_WATER_LOG, payload);
}

function* editWaterLogSaga({ payload }: ReturnType<typeof EDIT_WATER_LOG.TRIGGER>) {
  yield* saveTotal(EDIT_WATER_LOG, payload);
}

/** Whether today has a log may have changed since the press. */
function* saveTotal(family: typeof EDIT_WATER_LOG, change: TotalChange) {
  const log = yield* getTodaysLog();
  if (!log) {
    yield* put(family.FAILED());
    return;
  }
  const { id } = log;
  const total = yield* select(getWaterDailyTotal);
  const amount = change.added === undefined ? change.amount : total + change.added;
  const ask = () =>
    id === undefined
      ? waterProfileApi.createWaterLog({ amount })
      : waterProfileApi.editWaterLog({ id, amount });
  yield* request(ofToday(family), ask, options);
}

function* deleteWaterLogSaga() {
  const log = yield* getTodaysLog();
  if (!log) {
    yield* put(DELETE_WATER_LOG.FAILED());
    return;
  }
  const { id, notes } = log;
  if (id === undefined) yield* put(DELETE_WATER_LOG.COMPLETED());
  else if (notes) yield* saveTotal(EDIT_WATER_LOG, { amount: 0 });
  else {
    const ask = () => waterProfileApi.deleteWaterLog(id);
    const { succeeded } = yield* request(DELETE_WATER_LOG, ask, options);
    if (succeeded) yield* put(GET_WATER_PROFILE.TRIGGER());
  }
}

function* editWaterDailyNote({ payload: notes }: ReturnType<typeof EDIT_WATER_DAILY_NOTE.TRIGGER>) {
  const log = yield* getTodaysLog();
  if (!log) {
    yield* put(EDIT_WATER_DAILY_NOTE.FAILED());
    return;
  }
  const { id } = log;
  // The back end reads the total in the member's unit, which until then is only a guess.
  const areUnitsKnown = yield* select(getAreUnitsKnown);
  const amount = areUnitsKnown ? yield* select(getWaterDailyTotal) : undefined;
  const ask = () =>
    id === undefined
      ? waterProfileApi.createWaterLogForTodayWithNote({ notes })
      : waterProfileApi.editWaterLogForTodayWithNotes({ id, amount, notes });
  const { succeeded } = yield* request(ofToday(EDIT_WATER_DAILY_NOTE), ask, options);
  if (succeeded) yield* put(GET_WATER_PROFILE.TRIGGER());
}
