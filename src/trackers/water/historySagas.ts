import { put, select } from 'typed-redux-saga';
import { withMembership } from '@/app/member/profile/withMembership';
import { ERROR_NETWORK } from '@/core/http/errors';
import { latest, waitWhile } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { tealium } from '@/core/telemetry/tealium';
import { removeEntry } from '@/trackers/entry/removeEntry';
import { saveEntry } from '@/trackers/entry/saveEntry';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_WATER_ENTRY,
  DELETE_WATER_ENTRY,
  EDIT_WATER_ENTRY,
  GET_WATER_ENTRIES,
} from './actions';
import { waterLogAPI } from './api';
import { getIsWaterTotalChanging, getWaterTrackerIsActive } from './selectors';

export function* listenForWaterEntries() {
  yield* latest(GET_WATER_ENTRIES.TRIGGER, getWaterEntries);
}

function* getWaterEntries({ payload: isOpening }: ReturnType<typeof GET_WATER_ENTRIES.TRIGGER>) {
  const load = () =>
    request(GET_WATER_ENTRIES, waterLogAPI.getWaterEntries, { banner: ERROR_NETWORK });
  // It may not be listed yet, and then a change of its day's note would take it back.
  const isDrinkOnItsWay = yield* select(getIsWaterTotalChanging);
  const { data: answer } = yield* load();
  if (answer && isOpening) {
    const properties = {
      habit: 'water',
      enabled: (yield* select(getWaterTrackerIsActive)) === true,
      screen_name: screens.WaterTracker,
      entry_number: answer.data.length,
    };
    tealium.trackEvent('all_entry_view', withMembership(properties, { asBoolean: true }));
  }
  if (!isDrinkOnItsWay) return;
  yield* waitWhile(getIsWaterTotalChanging);
  yield* load();
}

function* reload() {
  yield* put(GET_WATER_ENTRIES.TRIGGER());
}

export function* addNewWaterEntry(trigger: ReturnType<typeof ADD_NEW_WATER_ENTRY.TRIGGER>) {
  const ask = () => waterLogAPI.addNewWaterEntry(trigger.payload);
  // Without a banner: the form tells the member.
  yield* saveEntry(trigger, ADD_NEW_WATER_ENTRY, ask, { reload });
}

export function* editWaterEntry(trigger: ReturnType<typeof EDIT_WATER_ENTRY.TRIGGER>) {
  const ask = () => waterLogAPI.editWaterEntry(trigger.payload);
  yield* saveEntry(trigger, EDIT_WATER_ENTRY, ask, { reload, banner: ERROR_NETWORK });
}

export function* deleteWaterEntry({ payload: id }: ReturnType<typeof DELETE_WATER_ENTRY.TRIGGER>) {
  const options = { screen: screens.EntryDetails, reload };
  yield* removeEntry(DELETE_WATER_ENTRY, id, waterLogAPI.deleteWaterEntry, options);
}
