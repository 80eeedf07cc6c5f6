import { getArraysAreEqual, getTealiumHabitsTagsForJournal, type HabitsTagsEnum } from './habits';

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
