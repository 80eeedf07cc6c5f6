import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { ana } from '@/app/member/pretendMember';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { profileReducer } from '@/app/member/profile/reducer';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { unitsSettinsReducer } from '@/app/member/units/reducer';
import { healthyHabitsAPI } from '@/core/http/clients';
import { type PretendAnswer, pretendServer } from '@/core/http/pretendServer';
import { Message } from '@/core/overlays/Message';
import { formReducer } from '@/trackers/entry/formReducer';
import { navigationService } from '@/ui/navigation/navigationService';
import type { WeightEntry } from './api';
import { newWeightEntryReducer, weightDetailsReducer } from './entryReducers';
import {
  listenForAddWeightGoal,
  listenForDeleteWeightGoal,
  listenForEditWeightGoal,
  listenForWeightGoal,
} from './goalSagas';
import { listenForSetStartingWeightSaga, listenForWeightProfile } from './profileSagas';
import { weightLogReducer } from './reducer';
import {
  listenForAddNewWeightEntry,
  listenForDeleteEntry,
  listenForEditEntry,
  listenForWeightEntries,
  listenForWeightGraphEntries,
  listenForWeightRangeEntries,
} from './sagas';
import { weightLogSettingsReducer } from './settingsReducer';

/** An entry of that day: "2025-03-14". A kilogram weighs 2 pounds here, which keeps the sums easy. */
export function weightEntry(day: string, pounds: number, more: Partial<WeightEntry> = {}) {
  return {
    id: Number(day.replaceAll('-', '')),
    weight: { weightInPounds: pounds, weightInKilos: pounds / 2 },
    entryDateandTime: `${day}T08:05:00`,
    source: 'manual',
    bmi: 0,
    ...more,
  } satisfies WeightEntry;
}

interface Options {
  isImperial?: boolean;
  marketCode?: CurrentUser['marketCode'];
  /** The screen shown. */
  route?: string;
  /** By method and path, "GET weight-logs/"; every other request gets an empty record. */
  answers?: Record<string, PretendAnswer | Promise<PretendAnswer>>;
}

/** For tests: the store and the workflows of the weight tracker, and a back end that answers as told. */
export function pretendWeights({
  isImperial = true,
  marketCode = 'US',
  route = 'Weight Log',
  answers = {},
}: Options = {}) {
  const requests = pretendServer(
    [healthyHabitsAPI],
    ({ method, path }) => answers[`${method} ${path}`] ?? { data: {} },
  );
  const banners: string[] = [];
  Message.myComponentInstance = { show: (text) => banners.push(text) };
  const shown = { route, timesLeft: 0 };
  navigationService.init({
    getCurrentRoute: () => ({ name: shown.route, key: shown.route }),
    goBack: () => {
      shown.timesLeft += 1;
    },
  } as never);

  const workflows = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers({
      form: formReducer,
      profile: profileReducer,
      unitsSettings: unitsSettinsReducer,
      weightLog: weightLogReducer,
      newWeightEntry: newWeightEntryReducer,
      weightDetails: weightDetailsReducer,
      weightLogSettings: weightLogSettingsReducer,
    }),
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(workflows),
  });
  store.dispatch(FETCH_CURRENT_USER.COMPLETED({ ...ana, marketCode }));
  store.dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: isImperial } as TrackerUser));
  for (const listener of [
    listenForWeightEntries,
    listenForWeightGraphEntries,
    listenForWeightRangeEntries,
    listenForAddNewWeightEntry,
    listenForEditEntry,
    listenForDeleteEntry,
    listenForWeightGoal,
    listenForAddWeightGoal,
    listenForEditWeightGoal,
    listenForDeleteWeightGoal,
    listenForWeightProfile,
    listenForSetStartingWeightSaga,
  ]) {
    workflows.run(listener);
  }

  return { store, requests, banners, shown };
}
