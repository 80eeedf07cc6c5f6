import { healthyHabitsAPI } from '@/core/http/clients';
import {
  type Identifier,
  identifier,
  listOrEmpty,
  listOrNothingYet,
  number,
  type Read,
  record,
  text,
  textLike,
  withFallback,
} from '@/core/http/shapes';
import { logDateText } from '@/trackers/entry/days';
import type { HabitsTagsEnum } from './habits';

const journalEntry = record({
  id: identifier,
  /** "14-03-2025" */
  log_date: logDateText,
  /** "14:05:00" */
  log_time: withFallback(textLike('a time of day', /^\d\d:\d\d/), '00:00:00'),
  entry: text,
  /** Habits that this version doesn't know stay, so that an edit keeps them. */
  habits: listOrEmpty<HabitsTagsEnum>(number),
});
export type JournalEntry = Read<typeof journalEntry>;
export type NewJournalEntry = Omit<JournalEntry, 'id'>;

/** A new note that could not be saved, or a changed one that isn't saved yet. */
export type UnsavedJournalEntry = NewJournalEntry & Partial<Pick<JournalEntry, 'id'>>;

class JournalTrackerAPI {
  addNewJournalEntry = (entry: NewJournalEntry) => healthyHabitsAPI.post('/journal', entry);

  /** Newest first. */
  getJournalEntries = () =>
    healthyHabitsAPI.reading(listOrNothingYet(journalEntry)).get('/journal');

  editJournalEntry = ({ id, log_date, log_time, entry, habits }: JournalEntry) =>
    healthyHabitsAPI.patch(`/journal/${id}`, { log_date, log_time, entry, habits });

  deleteJournalEntry = (id: Identifier) => healthyHabitsAPI.delete(`/journal/${id}`);
}

export const journalTrackerAPI = new JournalTrackerAPI();
