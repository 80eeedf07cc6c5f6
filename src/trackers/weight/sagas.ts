import { delay, put, select } from 'typed-redux-saga';
import { EDIT_UNITS_SETTINGS } from '@/app/member/units/actions';
import { getIsImperial } from '@/app/member/units/selectors';
import { ERROR_NETWORK } from '@/core/http/errors';
import { every, inTurn, latest } from '@/core/store/listeners';
import { loadUntil, request } from '@/core/store/request';
import { removeEntry } from '@/trackers/entry/removeEntry';
import { saveEntry } from '@/trackers/entry/saveEntry';
import { pageQuery } from '@/trackers/periods/rangeRequests';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_WEIGHT_ENTRY,
  DELETE_ENTRY,
  EDIT_ENTRY,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_RANGE_ENTRIES,
  UPDATE_WEIGHT_GRAPH_RANGE,
  UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO,
} from './actions';
import { weightEntryAPI, weightLogAPI } from './api';
import {
  getWeightGraphEntriesRange,
  getWeightGraphEntriesSearchedDatesForRequest,
  getWeightRangeEntriesSearchedDates,
} from './graphSelectors';

export function* listenForWeightEntries() {
  yield* latest(GET_WEIGHT_ENTRIES.TRIGGER, getWeightEntries);
}

export function* listenForWeightGraphEntries() {
  yield* latest(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER, getWeightGraphEntries);
  // Refetch the healthy range, which comes in the member's unit. After a failed change too: the back end may have
  // processed the request; only the response was lost.
  yield* latest(EDIT_UNITS_SETTINGS.COMPLETED, reloadGraph);
  yield* latest(EDIT_UNITS_SETTINGS.FAILED, reloadGraph);
}

export function* listenForWeightRangeEntries() {
  yield* latest(GET_WEIGHT_RANGE_ENTRIES.TRIGGER, getWeightRangeEntries);
}

export function* listenForAddNewWeightEntry() {
  yield* every(ADD_NEW_WEIGHT_ENTRY.TRIGGER, addNewWeightEntry);
}

export function* listenForEditEntry() {
  // Send edits one at a time: a slow one must not overwrite the one after it.
  yield* inTurn(EDIT_ENTRY.TRIGGER, editEntry);
}

export function* listenForDeleteEntry() {
  yield* every(DELETE_ENTRY.TRIGGER, deleteEntry);
}

const loadOptions = { banner: ERROR_NETWORK };

function* getWeightEntries({ payload: silent }: ReturnType<typeof GET_WEIGHT_ENTRIES.TRIGGER>) {
  const ask = () => weightLogAPI.getWeightEntries(silent);
  yield* request(GET_WEIGHT_ENTRIES, ask, silent ? {} : loadOptions);
}

function* getWeightGraphEntries() {
  const [days_from, days_to] = yield* select(getWeightGraphEntriesSearchedDatesForRequest);
  const ask = () => weightLogAPI.getWeightGraphEntries({ days_from, days_to });
  yield* request(GET_WEIGHT_GRAPH_ENTRIES, ask, loadOptions);
}

function* reloadGraph() {
  yield* put(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
}

/**
 * When the member leaves the log at another period, it goes back to the current month. That cancels this load: its list
 * would show under that month's title.
 */
function* getWeightRangeEntries({ payload }: ReturnType<typeof GET_WEIGHT_RANGE_ENTRIES.TRIGGER>) {
  const [days_from, days_to] = yield* select(getWeightRangeEntriesSearchedDates);
  const page = pageQuery(yield* select(getWeightGraphEntriesRange), payload);
  const query = { days_from, days_to, ...page };
  const ask = () => weightLogAPI.getWeightRangeEntries(query);
  const otherPeriods = [UPDATE_WEIGHT_GRAPH_RANGE, UPDATE_WEIGHT_GRAPH_RANGE_TO_ZERO];
  yield* loadUntil(otherPeriods, GET_WEIGHT_RANGE_ENTRIES, ask, loadOptions);
}

/** Reloads the goal too, because an entry may have reached it. */
function* reload() {
  yield* put(GET_WEIGHT_GOAL.TRIGGER());
  yield* put(GET_WEIGHT_ENTRIES.TRIGGER());
  yield* put(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
  yield* put(GET_WEIGHT_RANGE_ENTRIES.TRIGGER());
}

const saveOptions = { reload, banner: ERROR_NETWORK };

function* addNewWeightEntry(trigger: ReturnType<typeof ADD_NEW_WEIGHT_ENTRY.TRIGGER>) {
  const isImperial = yield* select(getIsImperial);
  const ask = () => weightEntryAPI.addNewWeightEntry(trigger.payload, isImperial);
  yield* saveEntry(trigger, ADD_NEW_WEIGHT_ENTRY, ask, saveOptions);
}

function* editEntry(trigger: ReturnType<typeof EDIT_ENTRY.TRIGGER>) {
  const ask = () => weightLogAPI.editWeightEntry(trigger.payload);
  yield* saveEntry(trigger, EDIT_ENTRY, ask, saveOptions);
}

function* deleteEntry({ payload: entryId }: ReturnType<typeof DELETE_ENTRY.TRIGGER>) {
  yield* removeEntry(DELETE_ENTRY, entryId, weightLogAPI.deleteWeightEntry, {
    screen: screens.WeightDetails,
    reload,
    beforeCompleted: confirmDeletion,
  });
}

function* confirmDeletion() {
  yield* reload();
  yield* put(DELETE_ENTRY.POP_UP_TRIGGERED());
  // COMPLETED clears the pop-up's flag. Without a tick in between, no screen would render the pop-up.
  yield* delay(0);
}
