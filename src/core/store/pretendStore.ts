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
import { legacyEAPI } from '@/core/http/legacyClients';
import { type PretendAnswer, type PretendRequest, pretendServer } from '@/core/http/pretendServer';
import { Message } from '@/core/overlays/Message';
import { USER_LOGOUT } from './listeners';
import { connectStore } from './storeAccess';

type Answer = PretendAnswer | Promise<PretendAnswer>;

/** By method and path, "GET user/"; every other request gets an empty record. May be changed between requests. */
export type Answers = Record<string, Answer | ((request: PretendRequest) => Answer) | undefined>;

/** Reducers by their names in the store. */
export type Slices<State> = { [Name in keyof State]: Reducer<State[Name]> };

interface Options<State> {
  slices: Slices<State>;
  workflows?: (() => Generator)[];
  answers?: Answers;
  /** Clients beside those that every feature uses. */
  clients?: Parameters<typeof pretendServer>[0];
  /** What actions have to pass before all else. */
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

/** For tests: a store with these slices and workflows, and back ends that answer as told. */
export function pretendStore<State extends object>({
  slices,
  workflows = [],
  answers = {},
  clients = [],
  gate = () => (next) => next,
}: Options<State>) {
  const requests = pretendServer([...everyFeaturesClients, ...clients], (request) => {
    const answer = answers[`${request.method} ${request.path}`] ?? { data: {} };
    return typeof answer === 'function' ? answer(request) : answer;
  });
  const banners: string[] = [];
  Message.myComponentInstance = { show: (text) => banners.push(text) };

  /** The types of what has reached the reducers. */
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
  for (const workflow of workflows) saga.run(workflow);

  return { store, requests, banners, passed, run: saga.run };
}
