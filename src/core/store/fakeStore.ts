import {
  combineReducers,
  configureStore,
  type Middleware,
  type Reducer,
  type ReducersMapObject,
} from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import {
  eAPI,
  healthyHabitsAPI,
  healthyProfileAPI,
  verdaloAPI,
  verdaloAPIv4,
} from '@/core/http/clients';
import { type FakeRequest, type FakeResponse, fakeServer } from '@/core/http/fakeServer';
import { legacyEAPI } from '@/core/http/legacyClients';
import { Message } from '@/core/overlays/Message';
import type { Slices } from './feature';
import { USER_LOGOUT } from './listeners';
import { connectStore } from './storeAccess';

type Answer = FakeResponse | Promise<FakeResponse>;

/**
 * Responses by method and path, "GET user/"; may be changed between requests. Any other GET gets no response, so that
 * what one feature loads doesn't disturb the tests of another. Any other write gets an empty object.
 */
export type Answers = Record<string, Answer | ((request: FakeRequest) => Answer) | undefined>;

interface Options<State> {
  slices: Slices<State>;
  sagas?: (() => Generator)[];
  answers?: Answers;
  /** Clients beside those that every feature uses. */
  clients?: Parameters<typeof fakeServer>[0];
  /** Runs before all other middleware. */
  gate?: Middleware<object>;
}

const everyFeaturesClients = [
  eAPI,
  legacyEAPI,
  healthyHabitsAPI,
  healthyProfileAPI,
  verdaloAPI,
  verdaloAPIv4,
];

const nameOf = ({ method, path }: FakeRequest) => `${method} ${path}`;

/** For tests: a store with these slices and sagas, and back ends that answer as told. */
export function fakeStore<State extends object>({
  slices,
  sagas = [],
  answers = {},
  clients = [],
  gate = () => (next) => next,
}: Options<State>) {
  const requests = fakeServer([...everyFeaturesClients, ...clients], (request) => {
    const unprepared = request.method === 'GET' ? 'no answer' : { data: {} };
    const answer = answers[nameOf(request)] ?? unprepared;
    return typeof answer === 'function' ? answer(request) : answer;
  });
  const banners: string[] = [];
  Message.myComponentInstance = { show: (text) => banners.push(text) };

  /** The types of the actions that have reached the reducers. */
  const passed: string[] = [];
  const saga = createSagaMiddleware();
  const reducer = combineReducers(slices as ReducersMapObject) as Reducer<State>;
  const store = configureStore({
    reducer: (state: State | undefined, action) => {
      passed.push(action.type);
      return reducer(action.type === USER_LOGOUT ? undefined : state, action);
    },
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).prepend(gate).concat(saga),
  });
  connectStore(store);
  for (const workflow of sagas) saga.run(workflow);

  /** The requests so far, named as in `answers`. */
  const sent = () => requests.map(nameOf);
  return { store, requests, sent, banners, passed, run: saga.run };
}
