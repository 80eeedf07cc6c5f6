import type { UnknownAction } from '@reduxjs/toolkit';
import { call, delay, put, race, select } from 'typed-redux-saga';
import { ML_PER_OUNCE } from '@/app/member/units/inBothUnits';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import {
  getAreUnitsKnown,
  getIsImperial,
  getUnitsSettingsState,
} from '@/app/member/units/selectors';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { createQueue, inTurn, waitWhile } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { ensureTodaysLog, ofToday } from '@/trackers/dashboard/dashboardSagas';
import { getToday } from '@/trackers/entry/days';
import { roundTenth } from '@/ui/format/numbers';
import {
  ADD_NEW_WATER_ENTRY,
  CREATE_WATER_LOG,
  DELETE_WATER_ENTRY,
  DELETE_WATER_LOG,
  EDIT_WATER_DAILY_NOTE,
  EDIT_WATER_ENTRY,
  EDIT_WATER_LOG,
  GET_WATER_PROFILE,
  type TotalChange,
} from './actions';
import { waterProfileApi } from './api';
import { addNewWaterEntry, deleteWaterEntry, editWaterEntry } from './historySagas';
import { getWaterProfileSaga } from './profileSagas';
import {
  getWaterDailyTotal,
  getWaterTrackerDailyLog,
  getWaterTrackerLoading,
  getWaterTrackerState,
} from './selectors';
import { addDrink } from './waterObject';

/**
 * How long a new total waits for a pending load. Counted from the press, even if the drink was queued: it has to be
 * sent before the member leaves the app.
 */
const LOAD_WAIT_MS = 5000;

export function* listenForWaterLog() {
  // Each write carries the whole total, so none may overtake another. The history may change today's log too.
  const line = createQueue();
  yield* inTurn(CREATE_WATER_LOG.TRIGGER, addWaterLogSaga, line);
  yield* inTurn(EDIT_WATER_LOG.TRIGGER, editWaterLogSaga, line);
  yield* inTurn(DELETE_WATER_LOG.TRIGGER, deleteWaterLogSaga, line);
  yield* inTurn(EDIT_WATER_DAILY_NOTE.TRIGGER, editWaterDailyNote, line);
  yield* inTurn(ADD_NEW_WATER_ENTRY.TRIGGER, addNewWaterEntry, line);
  yield* inTurn(EDIT_WATER_ENTRY.TRIGGER, editWaterEntry, line);
  yield* inTurn(DELETE_WATER_ENTRY.TRIGGER, deleteWaterEntry, line);
}

/**
 * Returns the stored log if it is sure to be today's, otherwise loads it. If that fails, the change fails too. So does
 * a total or a note that was typed before midnight but had to wait until after it: it was meant for another log.
 */
function* getTodaysLog(
  { FAILED }: { FAILED: () => UnknownAction },
  typedAt?: Date,
  isForNote?: boolean,
) {
  if (yield* ensureTodaysLog(getWaterTrackerState, getWaterProfileSaga, isForNote)) {
    const isOfToday = !typedAt || timeProcessing.formatToLocaleTime(typedAt) === getToday();
    if (isOfToday) return yield* select(getWaterTrackerDailyLog);
    yield* call(Message.showAlert, ERROR_NETWORK);
  }
  yield* put(FAILED());
  return undefined;
}

function* addWaterLogSaga({ payload }: ReturnType<typeof CREATE_WATER_LOG.TRIGGER>, askedAt: Date) {
  yield* saveTotal(CREATE_WATER_LOG, payload, askedAt);
}

function* editWaterLogSaga({ payload }: ReturnType<typeof EDIT_WATER_LOG.TRIGGER>, askedAt: Date) {
  yield* saveTotal(EDIT_WATER_LOG, payload, askedAt);
}

function inOtherUnit(amount: number, isImperial: boolean): number {
  return roundTenth(isImperial ? amount * ML_PER_OUNCE : amount / ML_PER_OUNCE);
}

/** Looks up today's log and the units only now: both may have changed since the press. */
function* saveTotal(family: typeof EDIT_WATER_LOG, change: TotalChange, askedAt: Date) {
  // Wait until the units are known: the back end reads a total in the units that it has stored at that moment.
  yield* waitWhile((state: UnitsSettingsSlice) => !getAreUnitsKnown(state));
  // Wait for a pending load: it may bring drinks that were logged on another phone.
  const waitMs = askedAt.getTime() + LOAD_WAIT_MS - Date.now();
  yield* race({ loaded: waitWhile(getWaterTrackerLoading), late: delay(waitMs) });
  const isDrink = change.added !== undefined;
  const log = yield* getTodaysLog(family, isDrink ? undefined : askedAt);
  if (!log) return;
  const { id } = log;
  const entered = change.added ?? change.amount;
  const isSameUnit = change.isImperial === (yield* select(getIsImperial));
  const meant = isSameUnit ? entered : inOtherUnit(entered, change.isImperial);
  const amount = isDrink ? addDrink(yield* select(getWaterDailyTotal), meant) : meant;
  const ask = () =>
    id === undefined
      ? waterProfileApi.createWaterLog({ amount })
      : waterProfileApi.editWaterLog({ id, amount });
  const { succeeded } = yield* request(ofToday(family), ask);
  // Refetch: the back end may have processed the request; only the response was lost. If the drink didn't show, the
  // member might log it a second time.
  if (!succeeded) yield* put(GET_WATER_PROFILE.TRIGGER());
}

function* deleteWaterLogSaga(_trigger: unknown, askedAt: Date) {
  const log = yield* getTodaysLog(DELETE_WATER_LOG, askedAt);
  if (!log) return;
  const { id, notes } = log;
  const isImperial = yield* select(getIsImperial);
  if (id === undefined) yield* put(DELETE_WATER_LOG.COMPLETED());
  else if (notes) yield* saveTotal(EDIT_WATER_LOG, { amount: 0, isImperial }, askedAt);
  else {
    const ask = () => waterProfileApi.deleteWaterLog(id);
    yield* request(DELETE_WATER_LOG, ask);
    yield* put(GET_WATER_PROFILE.TRIGGER());
  }
}

function* editWaterDailyNote(
  { payload: notes }: ReturnType<typeof EDIT_WATER_DAILY_NOTE.TRIGGER>,
  askedAt: Date,
) {
  const log = yield* getTodaysLog(EDIT_WATER_DAILY_NOTE, askedAt, true);
  if (!log) return;
  const { id } = log;
  // The back end reads the total in the member's unit. Leave it out until her record is loaded: she may have changed
  // the unit on another phone.
  const { status, load } = yield* select(getUnitsSettingsState);
  const areUnitsSure = status === 'known' && load === 'none';
  const amount = areUnitsSure ? yield* select(getWaterDailyTotal) : undefined;
  const ask = () =>
    id === undefined
      ? waterProfileApi.createWaterLogForTodayWithNote({ notes, total_logged: amount })
      : waterProfileApi.editWaterLogForTodayWithNotes({ id, amount, notes });
  yield* request(ofToday(EDIT_WATER_DAILY_NOTE), ask);
  yield* put(GET_WATER_PROFILE.TRIGGER());
}
