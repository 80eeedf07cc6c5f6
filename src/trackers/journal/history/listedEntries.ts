import { getCorrectDate } from '@/trackers/entry/entryDates';
import type { JournalEntry } from '@/trackers/journal/api';
import type { HabitsTagsEnum } from '@/trackers/journal/habits';
import { compareTexts } from '@/ui/format/texts';

export enum JournalSort {
  newestFirst = 1,
  oldestFirst,
}

/** Returns "2025-03-12T09:05:00": such strings sort by time. */
function moment({ log_date, log_time }: JournalEntry): string {
  return `${getCorrectDate(log_date)}T${log_time}`;
}

/** Returns the notes with at least one of these habits, or all without a filter. `entries` must be newest first. */
export function listedEntries(
  entries: JournalEntry[],
  filters: readonly HabitsTagsEnum[],
  sort: JournalSort,
): JournalEntry[] {
  const shown =
    filters.length === 0
      ? entries
      : entries.filter(({ habits }) => habits.some((habit) => filters.includes(habit)));
  if (sort === JournalSort.newestFirst) return shown;
  return shown
    .map((entry) => ({ entry, time: moment(entry) }))
    .sort((a, b) => compareTexts(a.time, b.time))
    .map(({ entry }) => entry);
}
