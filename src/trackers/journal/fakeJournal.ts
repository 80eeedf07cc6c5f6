import { fakeMember } from '@/app/member/fakeMember';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import type { Answers } from '@/core/store/fakeStore';
import { formReducer } from '@/trackers/entry/formReducer';
import type { JournalEntry } from './api';
import { journalFeature } from './feature';

/** Returns a note written at nine in the morning on the given day, such as "12-03-2025". */
export function note(id: number, log_date: string, more: Partial<JournalEntry> = {}): JournalEntry {
  return { id, log_date, log_time: '09:00:00', entry: `Note ${id}`, habits: [], ...more };
}

/** For tests: a member's store with the journal. */
export function fakeJournal(answers?: Answers) {
  const app = fakeMember({
    slices: { form: formReducer, ...journalFeature.slices },
    sagas: journalFeature.listeners,
    answers,
  });
  const flags = { showJournaling: true, showJournalingPhase2: true };
  app.store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(flags as RemoteConfigRecord));
  return app;
}
