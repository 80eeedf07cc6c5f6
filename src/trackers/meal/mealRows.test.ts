/*
 * Checks the rows of a meal day, the text for an interval and the strings sent to analytics. Each
 * day in the table goes through both row functions with the same input, so the whole-day list and
 * the tile must agree on what was eaten. They differ only in what follows the logs. The expected
 * texts are English, so they depend on the translations as well as on the code.
 */
import { getMealTealiumTypes, getTealiumConsumableValues } from './mealAnalytics';
import { getMealIntervalTimeStringFromMinutes } from './mealInterval';
import { getIncompleteMealLogs, getIncompleteMealLogsHome } from './mealRows';
import { MealEntryType } from './mealTypes';

const { Zestlet, Verdalo, Snack, EAA } = MealEntryType;
const at = (hour: string, ...types: MealEntryType[]) => ({ log_time: `${hour}:00`, types });
/**
 * A row without a time gives undefined, so the expected lists also check how many rows there are.
 */
const times = (rows: { log_time?: string }[]) => rows.map((row) => row.log_time);

// `goal` and `interval` default to 6 and 150 minutes. Past midnight the time wraps: 22:00 is 1320
// minutes, plus 180 is 1500, modulo 1440 leaves 60, or 1:00 AM.
test.each([
  {
    day: 'one that counts from the meal and not from the snack',
    logs: [at('10:30', Snack), at('08:00', Zestlet)],
    rows: ['08:00:00', '10:30:00', '10:30 AM', '1:00 PM', '3:30 PM', '6:00 PM', '8:30 PM'],
    next: 'Next meal: 10:30 AM',
  },
  {
    day: 'one that runs past midnight',
    logs: [at('22:00', Verdalo)],
    goal: 3,
    interval: 180,
    rows: ['22:00:00', '1:00 AM', '4:00 AM'],
    next: 'Next meal: 1:00 AM',
  },
  {
    day: 'an empty one',
    first: '7:00 AM',
    rows: ['7:00 AM', undefined, undefined, undefined, undefined, undefined],
    next: 'First meal: 7:00 AM',
  },
  { day: 'an empty one without a first meal', goal: 2, rows: [undefined, undefined], next: '--' },
  {
    day: 'one of snacks',
    logs: [at('08:00', Snack), at('09:00', Snack)],
    goal: 4,
    first: '7:00 AM',
    rows: ['08:00:00', '09:00:00', '7:00 AM', undefined],
    next: 'First meal: 7:00 AM',
  },
  {
    day: 'one with two meals in a single log',
    logs: [at('08:00', Zestlet, Verdalo)],
    goal: 2,
    rows: ['08:00:00'],
  },
  {
    day: 'one with an older log',
    logs: [{ log_time: '12:30:00', type: Verdalo }, at('13:00', Snack)],
    goal: 2,
    rows: ['12:30:00', '13:00:00', '3:00 PM'],
    next: 'Next meal: 3:00 PM',
  },
])('the rows of a day: $day', ({ logs, goal = 6, interval = 150, first, rows, next }) => {
  expect(times(getIncompleteMealLogs(logs, goal, interval, first))).toEqual(rows);
  // Both functions put the sorted logs first, so the tile must start with as many of the day's
  // rows as there are logs.
  const eaten = rows.slice(0, logs?.length ?? 0);
  // A case without `next` has reached its goal, and the tile then adds no row.
  expect(times(getIncompleteMealLogsHome(logs, goal, interval, first))).toEqual(
    next ? [...eaten, next] : eaten,
  );
});

test('the time between meals is told with its minutes', () => {
  expect([60, 150, 300].map(getMealIntervalTimeStringFromMinutes)).toEqual([
    '1 hr 0 min',
    '2 hrs 30 min',
    '5 hrs 0 min',
  ]);
});

test('analytics gets the kinds in order and the counts that are not 0', () => {
  expect([[], [Snack, EAA]].map(getMealTealiumTypes)).toEqual(['null', 'eaa,snack']);
  // Omitted counts are undefined rather than 0, so the last call misses the 'null' branch and the
  // filter leaves an empty string.
  expect([
    getTealiumConsumableValues(0, 0, 0),
    getTealiumConsumableValues(2, 0, 1),
    getTealiumConsumableValues(),
  ]).toEqual(['null', 'greens:2,condiments:1', '']);
});
