/*
 * Runs each pair of a stored and a shown time through both converters, mostly around midnight and
 * noon, where `% 12` gives 0.
 */
import { formatAMPM, formatFromAMPM } from './clockTime';

test.each([
  ['00:00:00', '12:00 AM'],
  ['00:05:00', '12:05 AM'],
  ['01:00:00', '1:00 AM'],
  ['11:59:00', '11:59 AM'],
  ['12:00:00', '12:00 PM'],
  ['12:59:00', '12:59 PM'],
  ['13:05:00', '1:05 PM'],
  ['23:30:00', '11:30 PM'],
])('%s is %s, and the other way round', (stored, shown) => {
  expect(formatAMPM(stored)).toBe(shown);
  expect(formatFromAMPM(shown)).toBe(stored);
});
