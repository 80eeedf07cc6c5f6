/*
 * Compares the formatters' results with exact texts, mostly in tables whose rows each run as a
 * test of their own. Two groups depend on more than their arguments: the names of states need the
 * remote configuration to be set first, and relative dates need a fixed clock. The wordmark is
 * checked in rendered output, which `cleanup` unmounts after each test.
 */
import { cleanup, render } from '@testing-library/react';
import { mockStates, setRemoteConfigStates } from '@/core/configuration/states';
import { updateKelvoraBrandStyle } from '@/ui/text/updateKelvoraBrandStyle';
import { userKits } from './countries';
import { currencyFormatters } from './currencyFormatters';
import { formattedDate } from './formattedDate';
import { formatNumber, formatPercentage, roundCalories, roundTenth, safeRound } from './numbers';
import { GetCardType } from './paymentCards';
import { phoneFormatters } from './phoneFormatters';
import { getStateAbbreviation, getStateName } from './states';
import { capitalizeEachWord, removeSpecialCharacters, trimFormValues } from './texts';

afterEach(cleanup);

// The ten-digit rows decide between the US and Singapore. "6561234567" starts with 65, has no
// separator after its third digit and is valid in Singapore, so it gets no extra 1. "(656)
// 321-2345" has that separator, so 656 is an area code and the result is +16563212345. Numbers of
// eleven digits, such as the one from Hong Kong, already carry their calling code.
test.each([
  { written: '(212) 555-0123', valid: '+12125550123', shown: '1 (212) 555-0123', country: 'US' },
  {
    written: 'null1 212-555-0123',
    valid: '+12125550123',
    shown: '1 (212) 555-0123',
    country: 'US',
  },
  { written: '+65 6123 4567', valid: '+6561234567', shown: '65 6123 4567', country: 'SG' },
  { written: '6561234567', valid: '+6561234567', shown: '65 6123 4567', country: 'SG' },
  { written: '(650) 253-0000', valid: '+16502530000', shown: '1 (650) 253-0000', country: 'US' },
  { written: '(656) 321-2345', valid: '+16563212345', shown: '1 (656) 321-2345', country: 'US' },
  { written: '659-212-3456', valid: '+16592123456', shown: '1 (659) 212-3456', country: 'US' },
  { written: '65 9123-4567 ', valid: '+6591234567', shown: '65 9123 4567', country: 'SG' },
  { written: '+65 91 234 567', valid: '+6591234567', shown: '65 9123 4567', country: 'SG' },
  { written: '852 2123 4567', valid: '+85221234567', shown: '852 2123 4567', country: 'HK' },
  { written: 'none', valid: '+none', shown: null, country: null },
])('the phone number "$written"', ({ written, valid, shown, country }) => {
  // This step just assembles the text and doesn't validate it: "none" becomes "+none", and the
  // methods below then return null.
  expect(phoneFormatters.getValidNumber(written)).toBe(valid);
  expect(phoneFormatters.formatPhone(written)).toBe(shown);
  expect(phoneFormatters.getPhoneCountryCode(written)).toBe(country);
  // `shown` is null where parsing fails, which makes the expected URI null as well.
  expect(phoneFormatters.getPhoneUri(written)).toBe(shown && `tel:${valid}`);
});

// "(212) 555-01234" has eleven digits and loses its last character before it is formatted. Six
// digits, or ten zeros, aren't a valid US number and stay as typed.
test.each([
  { typed: '212555', kept: '212555' },
  { typed: '2125550123', kept: '(212) 555-0123' },
  { typed: '(212) 555-01234', kept: '(212) 555-0123' },
  { typed: '0000000000', kept: '0000000000' },
])('a phone field keeps $kept of $typed', ({ typed, kept }) => {
  expect(phoneFormatters.getNationalParsedNUmber(typed)).toBe(kept);
});

// The sign is taken before rounding, so -0.001 keeps its minus although the amount rounds to 0.00.
// EUR has no prefix of its own and falls back to "$".
test.each([
  { amount: -1000, currency: 'SGD', text: '-S$1,000.00' },
  { amount: 5, currency: 'HK', text: 'HK$5.00' },
  { amount: '1234567.5', currency: undefined, text: '$1,234,567.50' },
  { amount: 0, currency: 'EUR', text: '$0.00' },
  { amount: -0.001, currency: 'USD', text: '-$0.00' },
])('$amount in $currency is $text', ({ amount, currency, text }) => {
  expect(currencyFormatters.formatCurrency(amount, currency)).toBe(text);
});

test('rounding leaves what is no number as it is', () => {
  // The remainder keeps the sign of the number: -126 leaves -6, which is below 5, so only the
  // remainder is dropped and -120 results.
  expect([124, 124.99, 125, -126, '125', undefined].map(roundCalories)).toEqual([
    ...[120, 120, 130, -120, '125', undefined],
  ]);
  expect([2.5, -2.5, '7'].map(safeRound)).toEqual([3, -2, '7']);
  expect([1.25, null].map(roundTenth)).toEqual([1.3, null]);
  // Zero takes the branch for missing values, hence "0%" without a decimal.
  expect([12, 12.34, 1234.5, 0].map(formatPercentage)).toEqual([
    '12.0%',
    '12.3%',
    '1,234.5%',
    '0%',
  ]);
});

test('numbers are grouped and lose what lies behind their third decimal', () => {
  const values = [0, 999, 1000, -12345.5, 1234567.0625, 0.1 + 0.2, Number.NaN];
  // `Intl.NumberFormat` serves as the reference here: it also groups by thousands and keeps at
  // most three decimals, so 1234567.0625 ends in .063 in both. Its `format` is bound, so it can be
  // passed to `map` directly.
  expect(values.map(formatNumber)).toEqual(values.map(new Intl.NumberFormat('en-US').format));
});

test('names of states', () => {
  // Has to run before the states are set. Afterwards the same code is found, but "ca" isn't: codes
  // are matched exactly, names in any letter case.
  expect(getStateName('CA')).toBeUndefined();
  setRemoteConfigStates(mockStates);
  expect([getStateName('CA'), getStateName('ca')]).toEqual(['California', undefined]);
  expect(getStateAbbreviation('new york')).toBe('NY');
});

// Several rows sit on the edge of a range: 622925 is the last Discover prefix, and 622926 is
// outside. 417500 also starts with Visa's 4, but Visa Electron stands first. The fourteen-digit
// number starts with 2720 as Master does, yet fails its length of 16.
test.each([
  { number: '4175001234567890', brand: 'Visa Electron' },
  { number: '4111111111111111', brand: 'Visa' },
  { number: '2720991234567890', brand: 'Master' },
  { number: '27209912345678', brand: '' },
  { number: '371449635398431', brand: 'Amex' },
  { number: '6229251234567890', brand: 'Discover' },
  { number: '6229261234567890', brand: '' },
  { number: '30569309025904', brand: 'Diners - Carte Blanche' },
  { number: '3566002020360505', brand: 'JCB' },
  { number: '', brand: '' },
])('a card that begins like $number is "$brand"', ({ number, brand }) => {
  expect(GetCardType(number)).toBe(brand);
});

test.each([
  { ago: { seconds: 1 }, text: '1 second ago' },
  { ago: { hours: 2 }, text: 'today' },
  { ago: { hours: 13 }, text: 'yesterday' },
  { ago: { hours: 30 }, text: 'yesterday' },
  { ago: { hours: 72 }, text: '3 days ago' },
  { ago: { hours: 24 * 61 }, text: '2 months ago' },
  { ago: { hours: 24 * 366 }, text: '1 year ago' },
])('$ago before noon is $text', ({ ago, text }) => {
  // Noon makes the day boundary visible: 2 hours earlier is still the 15th, 13 hours earlier is
  // 23:00 on the 14th.
  jest.useFakeTimers({ now: new Date(2024, 5, 15, 12) });
  const { hours = 0, seconds = 0 } = ago as { hours?: number; seconds?: number };
  expect(formattedDate(Date.now() - (hours * 3600 + seconds) * 1000)).toBe(text);
  jest.useRealTimers();
});

test('texts of forms, addresses and products', () => {
  expect(capitalizeEachWord('new\u00a0york city')).toBe('New\u00a0York city');
  expect(capitalizeEachWord('')).toBe('');
  expect(trimFormValues({ city: ' Rome ', floor: 2, note: null })).toEqual({
    city: 'Rome',
    floor: 2,
    note: null,
  });
  // The last ">" has no "<" before it, so it isn't taken for a tag.
  expect(removeSpecialCharacters('<b class="x">Soup</b><br/> 2 > 1')).toBe('Soup 2 > 1');
  expect(removeSpecialCharacters(5)).toBeNull();
});

test('a market is offered its own kits, newest first', () => {
  // IDs are compared as numbers; as texts, "9" would come before "10".
  const kits = [
    { country: 'US', kitId: '9' },
    { country: 'Default', kitId: '2' },
    { country: 'US', kitId: '10' },
  ];
  expect(userKits(kits, 'US').map(({ kitId }) => kitId)).toEqual(['10', '9']);
  expect(userKits(kits, 'SG').map(({ kitId }) => kitId)).toEqual(['2']);
  expect(userKits(kits, 'FR')).toEqual([]);
});

test.each([
  { text: 'KELVORA Soup by KELVORA', wordmarks: 2 },
  { text: 'Kelvora Soup', wordmarks: 0 },
])('"$text" holds the wordmark $wordmarks times', ({ text, wordmarks }) => {
  const { container } = render(updateKelvoraBrandStyle(text));
  expect(container.textContent).toBe(text);
  expect(container.querySelectorAll('[aria-label="Kelvora"]')).toHaveLength(wordmarks);
});
