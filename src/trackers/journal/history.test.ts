import type { HabitsTagsEnum } from './habits';
import { getArraysAreEqual, getTealiumHabitsTagsForJournal } from './habits';
import { JournalSort, listedEntries } from './listedEntries';
import { note } from './pretendJournal';

const [eating, sleep, mind] = [1, 4, 5];
/** As the back end sends them. */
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

test.each([
  [[3, 1], 'motion, eating'],
  [[2, 5], 'hydration, mind'],
  [[1, 9], 'eating, '],
  [[], ''],
] as [HabitsTagsEnum[], string][])('analytics calls %j "%s"', (habits, text) => {
  expect(getTealiumHabitsTagsForJournal(habits)).toBe(text);
});

test.each([
  [[1, 4], [4, 1], true],
  [[1, 4], [1], false],
  [[1, 1, 4], [1, 4, 4], false],
])('the habits %j and %j are the same: %s', (a, b, areEqual) => {
  expect(getArraysAreEqual(a, b)).toBe(areEqual);
});
