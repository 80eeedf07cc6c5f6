import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { eAPI, healthyHabitsAPI, healthyProfileAPI, verdaloAPI } from '@/core/http/clients';
import { legacyEAPI } from '@/core/http/legacyClients';
import { type PretendAnswer, pretendServer } from '@/core/http/pretendServer';
import { Message } from '@/core/overlays/Message';
import { editAccountDetailsReducer } from './accountDetails/reducer';
import { journeyProfileReducer } from './journeyProfile/reducer';
import { selectLanguageReducer } from './language/reducer';
import type { CurrentUser } from './profile/accountRecords';
import { FETCH_CURRENT_USER } from './profile/actions';
import { profileReducer } from './profile/reducer';
import { environmentReducer } from './remoteConfig/reducer';
import { unitsSettinsReducer } from './units/reducer';

export const ana: CurrentUser = {
  userId: '7',
  firstName: 'Ana',
  lastName: 'Lee',
  emailAddress: 'ana@kelvora.example',
  phoneNumber: '1 (212) 555-0123',
  marketCode: 'US',
};

interface Options {
  listeners?: (() => Generator)[];
  /** By method and path, "GET /user"; every other request gets an empty record. */
  answers?: Record<string, PretendAnswer | Promise<PretendAnswer>>;
}

/** For tests: the member's slices with Ana signed in, and back ends that answer as told. */
export function pretendMember({ listeners = [], answers = {} }: Options = {}) {
  const clients = [eAPI, legacyEAPI, healthyHabitsAPI, healthyProfileAPI, verdaloAPI];
  const requests = pretendServer(
    clients,
    ({ method, path }) => answers[`${method} ${path}`] ?? { data: {} },
  );
  const banners: string[] = [];
  Message.myComponentInstance = { show: (text) => banners.push(text) };

  const workflows = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers({
      profile: profileReducer,
      environment: environmentReducer,
      editAccountDetails: editAccountDetailsReducer,
      unitsSettings: unitsSettinsReducer,
      selectLanguage: selectLanguageReducer,
      journeyProfile: journeyProfileReducer,
    }),
    middleware: (getDefault) => getDefault({ serializableCheck: false }).concat(workflows),
  });
  store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana));
  for (const listener of listeners) workflows.run(listener);

  return { store, requests, banners, run: workflows.run };
}
