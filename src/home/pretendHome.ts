import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { journeyProfileReducer } from '@/app/member/journeyProfile/reducer';
import { listenForMyPlanSaga } from '@/app/member/journeyProfile/sagas';
import { ana } from '@/app/member/pretendMember';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { profileReducer } from '@/app/member/profile/reducer';
import { environmentReducer } from '@/app/member/remoteConfig/reducer';
import { unitsSettinsReducer } from '@/app/member/units/reducer';
import { eAPI, healthyHabitsAPI } from '@/core/http/clients';
import { type PretendAnswer, pretendServer } from '@/core/http/pretendServer';
import { Message } from '@/core/overlays/Message';
import { weightLogReducer } from '@/trackers/weight/reducer';
import { listenForWeightEntries } from '@/trackers/weight/sagas';
import { weightLogSettingsReducer } from '@/trackers/weight/settingsReducer';
import { listenForFetchUserExtraDataSaga } from './today/sagas';

interface Options {
  user?: Partial<CurrentUser>;
  /** By method and path, "GET user/auralisSummary"; every other request gets an empty record. */
  answers?: Record<string, PretendAnswer>;
}

/** For tests: the store and the workflows of the home screen, and back ends that answer as told. */
export function pretendHome({ user, answers = {} }: Options = {}) {
  const replies: typeof answers = {
    'GET weight-logs/': { data: { data: [] } },
    'GET user/': { data: { data: { is_imperial: true } } },
    ...answers,
  };
  const requests = pretendServer(
    [eAPI, healthyHabitsAPI],
    ({ method, path }) => replies[`${method} ${path}`] ?? { data: {} },
  );
  const banners: string[] = [];
  Message.myComponentInstance = { show: (text) => banners.push(text) };

  const workflows = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers({
      profile: profileReducer,
      environment: environmentReducer,
      unitsSettings: unitsSettinsReducer,
      journeyProfile: journeyProfileReducer,
      weightLog: weightLogReducer,
      weightLogSettings: weightLogSettingsReducer,
    }),
    middleware: (getDefault) => getDefault({ serializableCheck: false }).concat(workflows),
  });
  store.dispatch(FETCH_CURRENT_USER.COMPLETED({ ...ana, ...user }));
  for (const listener of [
    listenForFetchUserExtraDataSaga,
    listenForMyPlanSaga,
    listenForWeightEntries,
  ]) {
    workflows.run(listener);
  }

  return { store, requests, banners };
}
