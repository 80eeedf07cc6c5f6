/*
 * Checks the shared timeProcessing object: how it writes dates in two languages, compares them,
 * and works out the days, borders and titles of the graphs. The clock is faked before each test,
 * and tests that depend on today then set their own moment. Language is state on the shared
 * object, so it also goes back to English each time. A range comes with a period that counts
 * backwards: 0 is the current week, month or year, and 1 the one before.
 */
import { Range, timeProcessing } from './timeProcessing';

const { week, month, year } = Range;

beforeEach(() => {
  jest.useFakeTimers();
  timeProcessing.language = 'en';
});
afterEach(() => jest.useRealTimers());

// Any language other than "en", even undefined, is written in Spanish. A lower-case yyyy works
// like YYYY.
test.each([
  { language: 'en', pattern: 'MMMM D, YYYY', text: 'January 5, 2024' },
  { language: 'en', pattern: 'MMM D, yyyy', text: 'Jan 5, 2024' },
  { language: 'en', pattern: 'dddd M/D, Do', text: 'Friday 1/5, 5th' },
  { language: 'en', pattern: 'MM/DD/YY, hh:mm A', text: '01/05/24, 03:07 PM' },
  { language: 'es', pattern: 'MMMM D, YYYY', text: 'enero 5, 2024' },
  { language: 'es', pattern: 'MMM D, YYYY', text: 'ene. 5, 2024' },
  { language: 'es', pattern: 'MMM Do', text: 'ene. 5' },
  { language: 'fr', pattern: 'MMMM', text: 'enero' },
  { language: undefined, pattern: 'ddd', text: 'vie.' },
])('in "$language", $pattern writes $text', ({ language, pattern, text }) => {
  timeProcessing.language = language;
  expect(timeProcessing.format(new Date(2024, 0, 5, 15, 7), pattern)).toBe(text);
});

test('a calendar day keeps its day, an instant follows the zone', () => {
  expect(timeProcessing.formatString('2024-03-31', 'DD-MM-YYYY')).toBe('31-03-2024');
  const instant = '2024-03-10T04:30:00.000Z';
  expect(timeProcessing.utcFormat(instant, 'M/D HH:mm')).toBe('3/10 04:30');
  // `formatToParts` is missing or wrong on iPhones, so `formatTZ` has to work without it.
  jest.spyOn(Intl.DateTimeFormat.prototype, 'formatToParts').mockReturnValue([]);
  // New York is still on winter time at this instant, five hours behind UTC, so the text falls on
  // the day before.
  expect(timeProcessing.formatTZ(instant, 'America/New_York', 'M/D HH:mm')).toBe('3/9 23:30');
  expect(timeProcessing.formatTZ(instant, 'Asia/Kolkata', 'M/D HH:mm')).toBe('3/10 10:00');
  // An unreadable date has to skip the zone conversion, since Intl throws on an invalid date.
  expect(timeProcessing.formatTZ('never', 'Asia/Kolkata', 'M/D')).toBe('Invalid Date');
});

// The stamp is read as UTC whatever its ending, and whole hours are added: in Kolkata 15:30 plus
// 5.5 hours gives hour 20.5, cut to 20, hence 20:30. A text of ten characters or fewer isn't
// shifted.
test.each([
  { stamp: '2024-03-01T15:30:00Z', place: 'New York', text: '2024-03-01 10:30' },
  { stamp: '2024-07-01T03:30:00+0000', place: 'New York', text: '2024-06-30 23:30' },
  { stamp: '2024-03-01 15:30:00.123', place: 'Kolkata', text: '2024-03-01 20:30' },
  { stamp: '2024-03-01', place: 'New York', text: '2024-03-01 00:00' },
  { stamp: '', place: 'New York', text: '' },
  { stamp: undefined, place: 'New York', text: '' },
])('in $place the back end’s $stamp is $text', ({ stamp, place, text }) => {
  // A plain function, because the offset depends on the date it is called on: 240 minutes in July,
  // 300 otherwise. So the offset has to be that of the stamp, not of today.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    if (place === 'Kolkata') return -330;
    return this.getUTCMonth() === 6 ? 240 : 300;
  });
  expect(timeProcessing.formatTimeByOffset(stamp, 'YYYY-MM-DD HH:mm')).toBe(text);
});

test('history sorts by the moment, whatever form its dates have', () => {
  const entries = ['2024-01-06', '2024-01-04T10:00:00.000Z', '2024-01-05T00:00:01', '2024-01-05'];
  // The method is handed over without its object, so it must work without a bound "this".
  expect(entries.sort(timeProcessing.compareDates)).toEqual([
    '2024-01-04T10:00:00.000Z',
    '2024-01-05',
    '2024-01-05T00:00:01',
    '2024-01-06',
  ]);
  expect(timeProcessing.compareString('never', '2024-01-05')).toBeNaN();
});

// A week has a point for each day, a month one for each Saturday, a year one for the last day of
// each month. Borders are normally the points just outside, but a month that ends on a Saturday
// has that day as its upper border. The request for a month or a year starts one step earlier
// still.
test.each([
  {
    name: 'a week',
    today: '2024-01-10',
    range: week,
    period: 0,
    dates: [
      '2024-01-07',
      '2024-01-08',
      '2024-01-09',
      '2024-01-10',
      '2024-01-11',
      '2024-01-12',
      '2024-01-13',
    ],
    borders: ['2024-01-06', '2024-01-14'],
    request: ['2024-01-06', '2024-01-14'],
    label: 'Jan 7 - Jan 13, 2024',
    analytics: ['2', '2024'],
  },
  {
    name: 'a month',
    today: '2024-03-31',
    range: month,
    period: 1,
    dates: ['2024-02-03', '2024-02-10', '2024-02-17', '2024-02-24'],
    borders: ['2024-01-27', '2024-03-02'],
    request: ['2024-01-20', '2024-03-02'],
    label: 'February 2024',
    analytics: ['february', '2024'],
  },
  {
    name: 'a month that ends with a week',
    today: '2023-09-15',
    range: month,
    period: 0,
    dates: ['2023-09-02', '2023-09-09', '2023-09-16', '2023-09-23', '2023-09-30'],
    borders: ['2023-08-26', '2023-09-30'],
    request: ['2023-08-19', '2023-09-30'],
    label: 'September 2023',
    analytics: ['september', '2023'],
  },
  {
    name: 'a leap year',
    today: '2025-06-15',
    range: year,
    period: 1,
    dates: [
      ...['2024-01-31', '2024-02-29', '2024-03-31', '2024-04-30', '2024-05-31', '2024-06-30'],
      ...['2024-07-31', '2024-08-31', '2024-09-30', '2024-10-31', '2024-11-30', '2024-12-31'],
    ],
    borders: ['2023-12-31', '2025-01-31'],
    request: [new Date('2023-12-01T23:59:59.999Z'), '2025-01-31'],
    label: '2024',
    analytics: '2024',
  },
])('the graph of $name', ({ today, range, period, ...expected }) => {
  // Half an hour before midnight UTC the local day may already be the next one. On 31 March that
  // would be April, and period 1 would wrongly give March.
  jest.setSystemTime(new Date(`${today}T23:30:00Z`));
  expect({
    name: expected.name,
    dates: timeProcessing.getDatesByRange(range, period),
    borders: timeProcessing.getBorderDatesByRange(range, period),
    request: timeProcessing.getBorderDatesByRange(range, period, true, true),
    label: timeProcessing.getPeriod(range, period),
    analytics: timeProcessing.getOriginalValue(range, period),
  }).toEqual(expected);
});

// The English week starts on Sunday and the Spanish one on Monday, so the same Wednesday gives
// different days. Both count as week 1 of 2025, although they begin in December 2024.
test.each([
  {
    language: 'en',
    label: 'Dec 29, 2024 - Jan 4, 2025',
    analytics: ['1', '2025'],
    bounds: [new Date('2024-12-29T00:00:00.000Z'), new Date('2025-01-04T23:59:59.999Z')],
  },
  {
    language: 'es',
    label: 'dic. 30, 2024 - ene. 5, 2025',
    analytics: ['1', '2025'],
    bounds: [new Date('2024-12-30T00:00:00.000Z'), new Date('2025-01-05T23:59:59.999Z')],
  },
])('in "$language" the title of a week names the days of its graph', (expected) => {
  jest.setSystemTime(new Date('2025-01-01T12:00:00Z'));
  timeProcessing.language = expected.language;
  expect(timeProcessing.getPeriod(week, 0)).toBe(expected.label);
  expect(timeProcessing.getDaysFromTo(week, 0)).toEqual(expected.bounds);
  expect(timeProcessing.getOriginalValue(week, 0)).toEqual(expected.analytics);
});

// In Spanish, week 1 is the one with 4 January, so 1 January 2023, a Sunday, still belongs to week
// 52. In English, week 1 is the one with 1 January, so 31 December 2026 is already in it.
test.each([
  { language: 'es', today: '2026-12-23', number: '52' },
  { language: 'es', today: '2026-12-31', number: '53' },
  { language: 'es', today: '2027-01-04', number: '1' },
  { language: 'es', today: '2023-01-01', number: '52' },
  { language: 'en', today: '2026-12-31', number: '1' },
])('in "$language" $today lies in week $number', ({ language, today, number }) => {
  jest.setSystemTime(new Date(`${today}T12:00:00Z`));
  timeProcessing.language = language;
  expect(timeProcessing.getOriginalValue(week, 0)[0]).toBe(number);
});

// 1 February 2024 is a Thursday, and its week began on Sunday 28 January. The end isn't stretched
// in the same way: 1 March is outside.
test('a month also counts the days before it in its first week', () => {
  jest.setSystemTime(new Date('2024-02-15T12:00:00Z'));
  const isInside = (date: string) => timeProcessing.isThisPeriod(date, month);
  expect(isInside('2024-01-28T00:00:00.000Z')).toBe(true);
  expect(isInside('2024-01-27T23:59:59.999Z')).toBe(false);
  expect(isInside('2024-02-29T23:59:59.999Z')).toBe(true);
  expect(isInside('2024-03-01T00:00:00.000Z')).toBe(false);
});

test('the local day’s midnights', () => {
  jest.setSystemTime(new Date(2023, 7, 31, 23));
  expect(timeProcessing.getMidnightTime()).toBe(3_600_000);
  expect(timeProcessing.getLastTodaysTime()).toEqual(new Date(2023, 7, 31, 23, 59, 59, 59));
  expect(timeProcessing.getTomorrowsDateAtMidnight()).toEqual(new Date(2023, 8, 1));
  // Six months before 31 August would be 31 February, which Date carries over to 3 March.
  expect(timeProcessing.getSixMonthsAgoDateAtMidnight()).toEqual(new Date(2023, 2, 3));
});

// A week before 8 March is 1 March, and the next day is 2 March. The input is midnight UTC, so a
// step on local time west of UTC would start from the day before.
test('steps of a day and a week on the UTC calendar', () => {
  const weekBefore = timeProcessing.getShiftedUTCDate('2024-03-08T00:00:00.000Z', -1, 'week');
  expect(timeProcessing.getNextUTCDay(weekBefore, 'M/D')).toBe('3/2');
});
