import { note } from '@/trackers/journal/fakeJournal';
import { JournalSort, listedEntries } from './listedEntries';

const [eating, sleep, mind] = [1, 4, 5];
/** In the back end's order: newest first. */
const entries = [
  note(5, '02-01-2026'),
  note(4, '01-01-2026', { habits: [mind] }),
  note(3, '31-12-2025', { log_time: '21:00:00', habits: [sleep, mind] }),
  note(2, '31-12-2025', { log_time: '09:00:00', habits: [eating] }),
  note(1, '05-02-2025'),
];
const { newestFirst, oldestFirst } = JournalSort;

test.each([
  { filters: [], sort: newestFirst, ids: [5, 4, 3, 2, 1] },
  { filters: [], sort: oldestFirst, ids: [1, 2, 3, 4, 5] },
  { filters: [eating, sleep], sort: newestFirst, ids: [3, 2] },
  { filters: [mind], sort: oldestFirst, ids: [3, 4] },
])('the history by $filters in order $sort', ({ filters, sort, ids }) => {
  expect(listedEntries(entries, filters, sort).map(({ id }) => id)).toEqual(ids);
});
