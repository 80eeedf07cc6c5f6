import type { UnknownAction } from '@reduxjs/toolkit';
import { call, delay, put, select } from 'typed-redux-saga';
import { EDIT_UNITS_SETTINGS } from '@/app/member/units/actions';
import { getIsImperial } from '@/app/member/units/selectors';
import { Range } from '@/core/dates/timeProcessing';
import type { ApiError, ApiResult } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import { failEntry } from '@/trackers/entry/entryFailure';
import type { EntryDetailsParams } from '@/trackers/entry/entryParams';
import { navigationService } from '@/ui/navigation/navigationService';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_WEIGHT_ENTRY,
  DELETE_ENTRY,
  DELETE_WEIGHT_ENTRIES,
  EDIT_ENTRY,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_RANGE_ENTRIES,
} from './actions';
import { type WeightEntry, weightEntryAPI, weightLogAPI } from './api';
import {
  getWeightGraphEntriesRange,
  getWeightGraphEntriesSearchedDatesForRequest,
  getWeightRangeEntriesSearchedDates,
} from './graphSelectors';

/** One entry a day is allowed, so this is a whole month. */
const MONTH_LIMIT = 31;

export function* listenForWeightEntries() {
  yield* latest(GET_WEIGHT_ENTRIES.TRIGGER, getWeightEntries);
}

export function* listenForWeightGraphEntries() {
  yield* latest(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER, getWeightGraphEntries);
  // The healthy range comes in the member's unit.
  yield* latest(EDIT_UNITS_SETTINGS.COMPLETED, function* reloadGraph() {
    yield* put(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
  });
}

export function* listenForWeightRangeEntries() {
  yield* latest(GET_WEIGHT_RANGE_ENTRIES.TRIGGER, getWeightRangeEntries);
}

export function* listenForAddNewWeightEntry() {
  yield* latest(ADD_NEW_WEIGHT_ENTRY.TRIGGER, addNewWeightEntry);
}

export function* listenForEditEntry() {
  yield* latest(EDIT_ENTRY.TRIGGER, editEntry);
}

export function* listenForDeleteEntry() {
  yield* latest(DELETE_ENTRY.TRIGGER, deleteEntry);
}

interface Outcomes<Data> {
  COMPLETED: (data: Data) => UnknownAction;
  FAILED: (error: ApiError | undefined) => UnknownAction;
}

function* finishLoad<Data>({ COMPLETED, FAILED }: Outcomes<Data>, result: ApiResult<Data>) {
  if (result.data) {
    yield* put(COMPLETED(result.data));
    return;
  }
  yield* put(FAILED(result.error));
  yield* call(Message.showAlert, ERROR_NETWORK);
}

function* getWeightEntries() {
  yield* put(GET_WEIGHT_ENTRIES.STARTED());
  yield* finishLoad(GET_WEIGHT_ENTRIES, yield* call(weightLogAPI.getWeightEntries));
}

function* getWeightGraphEntries() {
  yield* put(GET_WEIGHT_GRAPH_ENTRIES.STARTED());
  const [days_from, days_to] = yield* select(getWeightGraphEntriesSearchedDatesForRequest);
  const result = yield* call(weightLogAPI.getWeightGraphEntries, { days_from, days_to });
  yield* finishLoad(GET_WEIGHT_GRAPH_ENTRIES, result);
}

function* getWeightRangeEntries({ payload }: ReturnType<typeof GET_WEIGHT_RANGE_ENTRIES.TRIGGER>) {
  yield* put(GET_WEIGHT_RANGE_ENTRIES.STARTED());
  const [days_from, days_to] = yield* select(getWeightRangeEntriesSearchedDates);
  const isYear = (yield* select(getWeightGraphEntriesRange)) === Range.year;
  const page = isYear ? { offset: 0, ...payload } : { limit: MONTH_LIMIT };
  const query = { days_from, days_to, ...page };
  const result = yield* call(weightLogAPI.getWeightRangeEntries, query);
  yield* finishLoad(GET_WEIGHT_RANGE_ENTRIES, result);
}

/** The goal as well: an entry may have reached it. */
function* reload() {
  yield* put(GET_WEIGHT_GOAL.TRIGGER());
  yield* put(GET_WEIGHT_ENTRIES.TRIGGER());
  yield* put(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
  yield* put(GET_WEIGHT_RANGE_ENTRIES.TRIGGER());
}

function* addNewWeightEntry({ payload }: ReturnType<typeof ADD_NEW_WEIGHT_ENTRY.TRIGGER>) {
  const sentAt = Date.now();
  yield* put(ADD_NEW_WEIGHT_ENTRY.STARTED());
  const isImperial = yield* select(getIsImperial);
  const { error } = yield* call(weightEntryAPI.addNewWeightEntry, payload, isImperial);
  if (error) {
    const isTyped = payload.source === 'manual';
    yield* failEntry(ADD_NEW_WEIGHT_ENTRY.FAILED, error, isTyped ? sentAt : undefined);
    return;
  }
  yield* put(DELETE_WEIGHT_ENTRIES());
  yield* put(ADD_NEW_WEIGHT_ENTRY.FAILED());
  yield* put(ADD_NEW_WEIGHT_ENTRY.COMPLETED());
  yield* reload();
}

function* editEntry({ payload }: ReturnType<typeof EDIT_ENTRY.TRIGGER>) {
  const sentAt = Date.now();
  yield* put(EDIT_ENTRY.STARTED());
  const isImperial = yield* select(getIsImperial);
  const { error } = yield* call(weightLogAPI.editWeightEntry, payload, isImperial);
  if (error) {
    yield* failEntry(EDIT_ENTRY.FAILED, error, sentAt);
    return;
  }
  yield* put(DELETE_WEIGHT_ENTRIES());
  yield* reload();
  yield* put(EDIT_ENTRY.COMPLETED());
}

function* deleteEntry({ payload: entryId }: ReturnType<typeof DELETE_ENTRY.TRIGGER>) {
  yield* put(DELETE_ENTRY.STARTED(entryId));
  const { error } = yield* call(weightLogAPI.deleteWeightEntry, entryId);
  if (error) {
    yield* put(DELETE_ENTRY.FAILED(error));
    yield* call(Message.showAlert, ERROR_NETWORK);
    return;
  }
  yield* put(DELETE_WEIGHT_ENTRIES());
  yield* reload();
  yield* put(DELETE_ENTRY.POP_UP_TRIGGERED());
  // Without a turn in between, no screen would see the pop-up's flag.
  yield* delay(0);
  yield* put(DELETE_ENTRY.COMPLETED());
  if (isShown(entryId)) yield* call(navigationService.goBack);
}

/** The member may have closed the entry meanwhile, and opened another one. */
function isShown(entryId: string): boolean {
  const route = navigationService.getNavigationRef()?.getCurrentRoute();
  if (route?.name !== screens.WeightDetails) return false;
  const { entryDetails } = route.params as EntryDetailsParams<WeightEntry>;
  return String(entryDetails.id) === entryId;
}
