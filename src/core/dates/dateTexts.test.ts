/*
 * Checks the date texts for one moment on both sides of UTC, and the start of the local day. The
 * offset is mocked, so the first results don't depend on the zone of the machine.
 */
import {
  getDateFullISOStringWithTimezone,
  getDateISOStringWithoutTimezoneWithMill,
  getDateISOStringWithTimezone,
  getDateStringUSFormat,
  getDateWithTimezone,
  getZeroDateISOString,
} from './dateTexts';

afterEach(() => jest.useRealTimers());

test.each([
  { zone: 'New York', offset: 300, local: '2024-01-05T21:03:09.123Z' },
  { zone: 'Singapore', offset: -480, local: '2024-01-06T10:03:09.123Z' },
])('texts of one moment in $zone', ({ offset, local }) => {
  // Minutes, positive west of UTC: 300 takes 02:03 back to 21:03 of the day before.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
  const moment = new Date('2024-01-06T02:03:09.123Z');

  expect(getDateFullISOStringWithTimezone(moment)).toBe(local);
  expect(getDateISOStringWithTimezone(moment)).toBe(local.replace('.123', ''));
  expect(getDateISOStringWithoutTimezoneWithMill(moment)).toBe('2024-01-06T02:03:09.123Z');
  expect(getDateWithTimezone(moment).getTime() - moment.getTime()).toBe(offset * 60_000);
});

test('the start of today, and a date as Americans write it', () => {
  jest.useFakeTimers({ now: new Date(2024, 0, 5, 23, 59, 59, 999) });
  // The pattern leaves the hour open, because local midnight in UTC depends on the machine's zone.
  expect(getZeroDateISOString()).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:00Z$/);
  expect(new Date(getZeroDateISOString())).toEqual(new Date(2024, 0, 5));
  expect(getDateStringUSFormat(new Date())).toBe('Jan 5, 2024');
});
