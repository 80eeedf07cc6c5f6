/*
 * Loads the water history and carries out the changes to it. Adding, editing and deleting hand
 * their request to shared helpers together with `reload`, which triggers the load again, so the
 * list catches up with the back end. The load also takes account of writes to today's log, since
 * that day is part of the same history.
 */
import { put, select } from 'typed-redux-saga';
import { withMembership } from '@/app/member/profile/withMembership';
import { ERROR_NETWORK } from '@/core/http/errors';
import { endingsOf } from '@/core/store/actionFamily';
import { latest, waitWhile } from '@/core/store/listeners';
import { readAfterChanges, request } from '@/core/store/request';
import { tealium } from '@/core/telemetry/tealium';
import { removeEntry } from '@/trackers/entry/removeEntry';
import { saveEntry } from '@/trackers/entry/saveEntry';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_WATER_ENTRY,
  DELETE_WATER_ENTRY,
  EDIT_WATER_ENTRY,
  GET_WATER_ENTRIES,
  logWrites,
} from './actions';
import { waterLogAPI } from './api';
import {
  getIsWaterLogChanging,
  getWaterTrackerEntries,
  getWaterTrackerIsActive,
} from './selectors';

export function* listenForWaterEntries() {
  yield* latest(GET_WATER_ENTRIES.TRIGGER, getWaterEntries);
}

function* getWaterEntries({ payload: isOpening }: ReturnType<typeof GET_WATER_ENTRIES.TRIGGER>) {
  const load = () =>
    request(GET_WATER_ENTRIES, waterLogAPI.getWaterEntries, { banner: ERROR_NETWORK });
  const read = () => readAfterChanges(load, endingsOf(logWrites));
  const isRead = yield* read();
  // A view is reported if the list was read for an opening. A failed load reports none, nor does a
  // refresh. The number of entries includes emptied days that aren't listed.
  if (isRead && isOpening) {
    const properties = {
      habit: 'water',
      enabled: (yield* select(getWaterTrackerIsActive)) === true,
      screen_name: screens.WaterTracker,
      entry_number: (yield* select(getWaterTrackerEntries)).length,
    };
    tealium.trackEvent('all_entry_view', withMembership(properties, { asBoolean: true }));
  }
  // Refetch after pending writes to today's log: the list may lack the day's first drink or note.
  if (!(yield* select(getIsWaterLogChanging))) return;
  yield* waitWhile(getIsWaterLogChanging);
  // The result isn't used, so an opening is reported once even when the list is read twice.
  yield* read();
}

function* reload() {
  // Sent without a payload, so the load after a change doesn't count as a view.
  yield* put(GET_WATER_ENTRIES.TRIGGER());
}

export function* addNewWaterEntry(trigger: ReturnType<typeof ADD_NEW_WATER_ENTRY.TRIGGER>) {
  const ask = () => waterLogAPI.addNewWaterEntry(trigger.payload);
  // Without a banner: the form tells the member.
  yield* saveEntry(trigger, ADD_NEW_WATER_ENTRY, ask, { reload });
}

export function* editWaterEntry(trigger: ReturnType<typeof EDIT_WATER_ENTRY.TRIGGER>) {
  const ask = () => waterLogAPI.editWaterEntry(trigger.payload);
  // The member may have closed the form before the answer comes, so a refusal needs a banner that
  // shows on other screens too.
  yield* saveEntry(trigger, EDIT_WATER_ENTRY, ask, { reload, banner: ERROR_NETWORK });
}

export function* deleteWaterEntry({ payload: id }: ReturnType<typeof DELETE_WATER_ENTRY.TRIGGER>) {
  // Names the screen that a deletion starts from: success leads from there back to the list, and a
  // refusal leaves it open.
  const options = { screen: screens.EntryDetails, reload };
  yield* removeEntry(DELETE_WATER_ENTRY, id, waterLogAPI.deleteWaterEntry, options);
}
