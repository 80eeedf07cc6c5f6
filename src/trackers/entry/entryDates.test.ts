/*
 * Checks the date helpers against a clock that the tests set: the ages of entries, and days that
 * are read and written without a shift. The weight's age is a rounded number of 24-hour spans, the
 * other trackers' age a difference of calendar days, so the two tables probe different edges.
 */
import { fakeClock } from '@/ui/fakeClock';
import {
  getCorrectDate,
  getDaysSinceEntry,
  getDaysSinceEntryForTracker,
  pickedDateText,
  readStoredDate,
} from './entryDates';

fakeClock();

// 13 hours are 0.54 days and round to 1, 11 hours are 0.46 and round to 0, and 36 hours are
// exactly 1.5 and round up to 2.
test.each([
  { now: '2026-03-12T09:00', loggedAt: '2026-03-11T20:00:00', days: '1' },
  { now: '2026-03-12T19:00', loggedAt: '2026-03-12 08:00:00', days: '0' },
  { now: '2026-03-12T09:00', loggedAt: '2026-03-10T21:00:00', days: '2' },
])('at $now a weight of $loggedAt is $days days old', ({ now, loggedAt, days }) => {
  jest.setSystemTime(new Date(now));
  expect(getDaysSinceEntry([{ entryDateandTime: loggedAt }])).toBe(days);
});

test.each([
  { now: '2026-03-12T00:00', day: '2026-03-12', days: 0 },
  { now: '2026-03-12T23:59', day: '2026-03-12', days: 0 },
  { now: '2026-03-12T00:30', day: '2026-03-11', days: 1 },
  // DST begins on March 8 in New York: the day has 23 hours.
  { now: '2026-03-09T00:30', day: '2026-03-08', days: 1 },
  { now: '2026-03-12T23:59', day: '2026-03-09', days: 3 },
])('at $now the steps of $day are $days days old', ({ now, day, days }) => {
  jest.setSystemTime(new Date(now));
  expect(getDaysSinceEntryForTracker([{ log_date: day }])).toBe(days);
});

test('no entry has no age', () => {
  expect([getDaysSinceEntry([]), getDaysSinceEntryForTracker([])]).toEqual([null, null]);
});

test('a stored day is that day although the clocks skip its midnight, which a phone takes for 11 pm', () => {
  const PhoneDate = Date;
  jest.spyOn(globalThis, 'Date').mockImplementation((...parts: unknown[]) => {
    const date = new PhoneDate(...(parts as [number]));
    // Only a call with several parts that means midnight of September 6 is altered. `setHours(-1)`
    // moves it to 23:00 on September 5, so `readStoredDate` has to take its fallback.
    if (parts.length > 1 && date.getTime() === new PhoneDate(2026, 8, 6).getTime()) {
      date.setHours(-1);
    }
    return date;
  });
  expect(readStoredDate('2026-09-06').getDate()).toBe(6);
});

test('dates keep their digits in every form', () => {
  expect(getCorrectDate('17-12-2026')).toBe('2026-12-17');
  for (const stored of ['2024-03-05', '2024-03-05T00:00:00', '2024-03-05T00:00:00.000Z']) {
    // The offset stays open in the pattern, because the digits have to be the same in whatever
    // time zone the tests run.
    expect(pickedDateText(readStoredDate(stored))).toMatch(
      /^Tue Mar 05 2024 00:00:00 GMT[+-]\d{4}$/,
    );
  }
});
