import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { ana } from '@/app/member/pretendMember';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { profileReducer } from '@/app/member/profile/reducer';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { environmentReducer } from '@/app/member/remoteConfig/reducer';
import { healthyHabitsAPI } from '@/core/http/clients';
import { type PretendAnswer, pretendServer } from '@/core/http/pretendServer';
import { formReducer } from '@/trackers/entry/formReducer';
import type { JournalEntry } from './api';
import { journalTrackerReducer } from './reducer';
import { listenForAddNewJournalTracker } from './sagas';

/** A note of nine in the morning on that day: "12-03-2025". */
export function note(id: number, log_date: string, more: Partial<JournalEntry> = {}): JournalEntry {
  return { id, log_date, log_time: '09:00:00', entry: `Note ${id}`, habits: [], ...more };
}

/** By method and path, "GET /journal/"; every other request gets an empty record. May be changed between requests. */
export type Answers = Record<string, PretendAnswer | Promise<PretendAnswer>>;

/** For tests: the store and the workflows of the journal, and a back end that answers as told. */
export function pretendJournal(answers: Answers = {}) {
  const requests = pretendServer(
    [healthyHabitsAPI],
    ({ method, path }) => answers[`${method} ${path}`] ?? { data: {} },
  );
  const workflows = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers({
      profile: profileReducer,
      environment: environmentReducer,
      form: formReducer,
      journalTracker: journalTrackerReducer,
    }),
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(workflows),
  });
  const flags = { showJournaling: true, showJournalingPhase2: true };
  store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(flags as RemoteConfigRecord));
  store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana));
  workflows.run(listenForAddNewJournalTracker);
  return { store, requests };
}
