/*
 * Builds a working store for tests, with a pretend server behind the HTTP clients and a minimal
 * navigation that remembers just the name of the current route. A request is answered from the
 * test's own `answers`, then from `goodAnswers`, and otherwise with an empty object. Actions pass
 * through the request middleware and the reducers, which log their types, and reach the sagas
 * given as `workflows`. The returned object lets a test look at the store, the route, the logs and
 * the stored tokens.
 */
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { selectLanguageReducer } from '@/app/member/language/reducer';
import { profileReducer } from '@/app/member/profile/reducer';
import { environmentReducer } from '@/app/member/remoteConfig/reducer';
import { eAPI, verdaloAPI } from '@/core/http/clients';
import { legacyEAPI } from '@/core/http/legacyClients';
import { type PretendAnswer, type PretendRequest, pretendServer } from '@/core/http/pretendServer';
import { USER_LOGOUT } from '@/core/store/listeners';
import { connectStore } from '@/core/store/storeAccess';
import { navigationService } from '@/ui/navigation/navigationService';
import { settingsReducer } from './keychain/reducer';
import { resetReducer } from './passwordReset/reducer';
import { loginReducer } from './signIn/reducer';
import { baseOktaTokenAPI } from './tokens/authenticationAPI';
import { requestMiddleware } from './tokens/requestMiddleware';
import { tokenUtils } from './tokens/tokenUtils';

export const member = {
  userId: '7',
  firstName: 'Mira',
  emailAddress: 'Mira@Kelvora.example',
  phoneNumber: '1 (212) 555-0123',
  marketCode: 'US',
};

/** An access token that ends after so many minutes. */
export function accessToken(minutes: number): string {
  // `exp` counts in seconds, while `Date.now()` counts in milliseconds. For 60 minutes it lies
  // 3600 seconds ahead; a negative number gives a token that has already ended.
  const claims = { exp: Math.floor(Date.now() / 1000) + minutes * 60 };
  return `e30.${btoa(JSON.stringify(claims))}.`;
}

/**
 * Names and values go into the markup unescaped, so they must hold no double quotes.
 */
export function signInPage(fields: Record<string, string>): string {
  const inputs = Object.entries(fields).map(
    ([name, value]) => `<input type="hidden" name="${name}" value="${value}"/>`,
  );
  return `<html><body><form method="post">${inputs.join('')}</form></body></html>`;
}

/** Requests by method and path, such as "GET /user". */
export type Answers = Record<
  string,
  PretendAnswer | ((request: PretendRequest) => PretendAnswer | Promise<PretendAnswer>) | undefined
>;

/**
 * The two token answers are functions, so that the hour starts at the request and not when this
 * module loads.
 */
const goodAnswers: Answers = {
  'POST /login/r1': { data: signInPage({ state: 's/1', code: 'c+1' }) },
  'POST /accessToken': () => ({ data: { oktaToken: accessToken(60), refreshToken: 'issued' } }),
  'GET /token': () => ({ data: { oktaToken: accessToken(60), refreshToken: 'renewed' } }),
  'GET /user': { data: member },
  'GET user/preferences': { data: { language: 'EN' } },
};

const slices = combineReducers({
  profile: profileReducer,
  environment: environmentReducer,
  login: loginReducer,
  reset: resetReducer,
  settings: settingsReducer,
  selectLanguage: selectLanguageReducer,
});

interface Options {
  /** The screen shown. */
  route?: string;
  answers?: Answers;
  workflows?: (() => Generator)[];
}

/** For tests: the store of a phone that shows this screen, with what signing in needs of it. */
export function pretendApp({ route = 'Main', answers = {}, workflows = [] }: Options = {}) {
  // An object rather than a plain string, so that the test sees the route change after a
  // navigation reset. A reset without routes leaves an empty name.
  const shown = { route };
  navigationService.init({
    getCurrentRoute: () => ({ name: shown.route, key: shown.route }),
    reset: ({ routes: [first] }: { routes: { name: string }[] }) => {
      shown.route = first?.name ?? '';
    },
  } as never);

  const clients = [eAPI, legacyEAPI, baseOktaTokenAPI, verdaloAPI];
  const requests = pretendServer(clients, (request) => {
    const name = `${request.method} ${request.path}`;
    // A name that `answers` maps to undefined gets the good answer, just like one that is absent.
    const answer = answers[name] ?? goodAnswers[name] ?? {};
    return typeof answer === 'function' ? answer(request) : answer;
  });

  /** The types of what has reached the reducers. */
  const passed: string[] = [];
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: (state: ReturnType<typeof slices> | undefined, action: UnknownAction) => {
      // Logged before the slices run, so an action counts even if it changes nothing.
      passed.push(action.type);
      // Without a previous state each slice starts again from its initial one, so a logout clears
      // them together.
      return slices(action.type === USER_LOGOUT ? undefined : state, action);
    },
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false }).prepend(requestMiddleware()).concat(saga),
  });
  connectStore(store);
  // The sagas can start only once the store exists, because creating it connects their middleware.
  for (const workflow of workflows) saga.run(workflow);

  return {
    store,
    shown,
    passed,
    run: saga.run,
    requested: (name: string) =>
      requests.filter(({ method, path }) => name === `${method} ${path}`),
    // Null while nothing is stored under the key.
    storedTokens: () => window.localStorage.getItem(`secure/${tokenUtils.STORAGE_KEY}`),
  };
}
