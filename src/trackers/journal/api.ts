import { healthyHabitsAPI } from '@/core/http/clients';
import type { HabitsTagsEnum } from './habits';

export interface NewJournalEntry {
  /** "DD-MM-YYYY" */
  log_date: string;
  /** "14:05:00" */
  log_time: string;
  entry: string;
  habits: HabitsTagsEnum[];
}

export interface JournalEntry extends NewJournalEntry {
  id: number;
}

/** A new or changed note that could not be saved. */
export type UnsavedJournalEntry = NewJournalEntry & Partial<Pick<JournalEntry, 'id'>>;

class JournalTrackerAPI {
  addNewJournalEntry = (entry: NewJournalEntry) => healthyHabitsAPI.post('/journal', entry);

  /** Newest first. */
  getJournalEntries = () => healthyHabitsAPI.get<JournalEntry[]>('/journal');

  editJournalEntry = ({ id, log_date, log_time, entry, habits }: JournalEntry) =>
    healthyHabitsAPI.patch(`/journal/${id}`, { log_date, log_time, entry, habits });

  deleteJournalEntry = (id: number) => healthyHabitsAPI.delete(`/journal/${id}`);
}

export const journalTrackerAPI = new JournalTrackerAPI();
