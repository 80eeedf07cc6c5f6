import { put, select } from 'typed-redux-saga';
import { withMembership } from '@/app/member/profile/withMembership';
import { Range } from '@/core/dates/timeProcessing';
import { ERROR_NETWORK } from '@/core/http/errors';
import { latest } from '@/core/store/listeners';
import { loadUntil, request, unwrapping } from '@/core/store/request';
import { tealium } from '@/core/telemetry/tealium';
import { dayOf, getToday } from '@/trackers/entry/days';
import type { EntryValues } from '@/trackers/entry/entryParams';
import { removeEntry } from '@/trackers/entry/removeEntry';
import { saveEntry } from '@/trackers/entry/saveEntry';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import { pageQuery } from '@/trackers/periods/rangeRequests';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_MOTION_ENTRY,
  DELETE_MOTION_ENTRY,
  EDIT_MOTION_ENTRY,
  EDIT_MOTION_ENTRY_CHALLENGE,
  GET_MOTION_ENTRIES,
  GET_MOTION_GRAPH_ENTRIES,
  GET_MOTION_LOG,
  GET_MOTION_RANGE_ENTRIES,
  RESET_MOTION_LOG,
} from './actions';
import { motionChallengesAPI, motionEntriesAPI } from './api';
import {
  getMomentTealiumOriginalValue,
  getMotionGraphEntriesRange,
  getMotionGraphEntriesSearchedDatesForRequest,
  getMotionRangeEntriesSearchedDates,
} from './graphSelectors';
import { getAreStepsCounted, getMotionTrackerDailyLog, getMotionTrackerGoal } from './selectors';
import { getLogOfDay, logQueue } from './todaysLog';

export function* listenForMotionEntries() {
  yield* latest(GET_MOTION_ENTRIES.TRIGGER, getMotionEntries);
  yield* latest(GET_MOTION_RANGE_ENTRIES.TRIGGER, getMotionRangeEntries);
  yield* latest(GET_MOTION_GRAPH_ENTRIES.TRIGGER, getMotionGraphEntries);
  yield* latest(GET_MOTION_LOG.TRIGGER, getMotionLogSaga);
}

const options = { banner: ERROR_NETWORK };

function* getMotionEntries() {
  yield* request(GET_MOTION_ENTRIES, motionEntriesAPI.getMotionEntries, options);
}

function* getMotionRangeEntries({ payload }: ReturnType<typeof GET_MOTION_RANGE_ENTRIES.TRIGGER>) {
  const [days_from, days_to] = yield* select(getMotionRangeEntriesSearchedDates);
  const page = pageQuery(yield* select(getMotionGraphEntriesRange), payload);
  const ask = () => motionEntriesAPI.getMotionRangeEntries({ days_from, days_to, ...page });
  yield* request(GET_MOTION_RANGE_ENTRIES, ask, options);
}

function* getMotionGraphEntries({
  payload: isOpening,
}: ReturnType<typeof GET_MOTION_GRAPH_ENTRIES.TRIGGER>) {
  const [days_from, days_to] = yield* select(getMotionGraphEntriesSearchedDatesForRequest);
  const ask = () => motionEntriesAPI.getMotionGraphEntries({ days_from, days_to });
  const { succeeded } = yield* request(GET_MOTION_GRAPH_ENTRIES, ask, options);
  if (!succeeded || !isOpening) return;
  const properties = {
    habit: HABIT_MOTION_NAME,
    graph_view: Range.week,
    original_value: yield* select(getMomentTealiumOriginalValue),
    set_value: null,
    goal_value: yield* select(getMotionTrackerGoal),
  };
  tealium.trackEvent('all_entry_view', withMembership(properties));
}

/** Abandons the load when the entry's screen closes: a late response would be taken for the next entry's. */
function* getMotionLogSaga({ payload: id }: ReturnType<typeof GET_MOTION_LOG.TRIGGER>) {
  const ask = async () => {
    // Wait for the queued writes first: the form sends the steps along with a new note, and stale ones would undo a
    // write that is still pending.
    await logQueue.last;
    return motionEntriesAPI.getMotionLog(id);
  };
  yield* loadUntil([RESET_MOTION_LOG], unwrapping(GET_MOTION_LOG), ask);
}

function* reload() {
  yield* put(GET_MOTION_ENTRIES.TRIGGER());
  yield* put(GET_MOTION_RANGE_ENTRIES.TRIGGER());
  yield* put(GET_MOTION_GRAPH_ENTRIES.TRIGGER());
}

const saveOptions = { reload, banner: ERROR_NETWORK };

export function* addNewMotionEntry(trigger: ReturnType<typeof ADD_NEW_MOTION_ENTRY.TRIGGER>) {
  const ask = () => motionEntriesAPI.addNewMotionEntry(trigger.payload);
  yield* saveEntry(trigger, ADD_NEW_MOTION_ENTRY, ask, saveOptions);
}

/**
 * Puts the newest step count into an edit of today's entry while a health app counts the steps. The form locks them
 * then, and its own count may be stale.
 */
function* withNewestSteps(entry: EntryValues) {
  const today = getToday();
  if (dayOf(entry.date) !== today || !(yield* select(getAreStepsCounted))) return entry;
  const loaded = yield* getLogOfDay(today, { silent: true });
  const { id, total_logged } = loaded ?? (yield* select(getMotionTrackerDailyLog));
  if (id !== entry.id) return entry;
  // If the load failed, take the higher count: the store may lack one that was saved but whose response was lost, while
  // the form may have opened with it.
  return { ...entry, value: loaded ? total_logged : Math.max(total_logged, entry.value) };
}

export function* editMotionEntry(trigger: ReturnType<typeof EDIT_MOTION_ENTRY.TRIGGER>) {
  const entry = yield* withNewestSteps(trigger.payload);
  const ask = () => motionEntriesAPI.editMotionEntry(entry);
  yield* saveEntry(trigger, EDIT_MOTION_ENTRY, ask, saveOptions);
}

export function* editMotionEntryChallenge(
  trigger: ReturnType<typeof EDIT_MOTION_ENTRY_CHALLENGE.TRIGGER>,
) {
  const ask = () => motionChallengesAPI.changeChallengeStatus(trigger.payload);
  yield* saveEntry(trigger, EDIT_MOTION_ENTRY_CHALLENGE, ask, saveOptions);
}

export function* deleteMotionEntry({
  payload: id,
}: ReturnType<typeof DELETE_MOTION_ENTRY.TRIGGER>) {
  const removal = { screen: screens.MotionEntryDetails, reload };
  yield* removeEntry(DELETE_MOTION_ENTRY, id, motionEntriesAPI.deleteMotionEntry, removal);
}
