import { i18nService } from '@/core/i18n/i18nService';
import { countries } from '@/profile/countries';
import {
  createAddressLine2Validator,
  phoneValidatorGenerator,
  validateCityAndCountry,
  validateDistrict,
  validateEmail,
  validateLastName,
  validateName,
  validatePostal,
} from './validators';

const letters = (count: number) => 'a'.repeat(count);
const holding = <Value>(value: Value) => ({ current: { value } });

test.each([
  [undefined, validateName, 'First name is required'],
  ['  ', validateName, 'First name is required'],
  ["O'Neil-Smith", validateName, true],
  ['An{a', validateName, 'Incorrect characters'],
  [letters(40), validateLastName, true],
  [`${letters(40)}!`, validateLastName, 'Should be less than 40 symbols'],
  [letters(31), validateCityAndCountry, 'Should be less than 30 symbols'],
  ['', validateEmail, 'This field is required'],
  ['Ana.Lee+shop@Example.com', validateEmail, true],
  ['ana@example.com ', validateEmail, true],
  ['ana@example', validateEmail, 'Incorrect Email'],
  [letters(41), validateEmail, 'Should be less than 40 symbols'],
  ['12345-6789', validatePostal, true],
  ['129345-6789', validatePostal, 'Should be 10 symbols'],
  ['1234-6789', validatePostal, 'Should be 10 symbols'],
  ['-6789', validatePostal, 'Should be 10 symbols'],
])('the text %j', (text, validate, verdict) => {
  expect(validate(text)).toBe(verdict);
});

test.each([
  { line1: 39, line2: ' ', verdict: true },
  { line1: 39, line2: 'Apt 4', verdict: 'Use when line 1 is more than 40 symbols' },
  { line1: 40, line2: 'Apt 4', verdict: true },
  { line1: 40, line2: '(rear)', verdict: 'Incorrect characters' },
  { line1: 40, line2: letters(41), verdict: 'Should be less than 40 symbols' },
])('"$line2" under a first line of $line1 characters', ({ line1, line2, verdict }) => {
  expect(createAddressLine2Validator(holding(letters(line1)))(line2)).toBe(verdict);
});

test.each([
  ['(212) 555-0123', '+1', true],
  ['( ) -', '+1', 'Phone number is required'],
  ['(212) 555-012', '+1', 'Should be 10 symbols'],
  ['1115550123', '+1', 'Invalid phone number'],
  ['8123 4567', '+65', true],
  ['812345678', '+65', 'Should be 8 symbols'],
  ['51234567', '+852', true],
  ['51234567', '+65', 'Invalid phone number'],
  ['123', undefined, true],
])('the number %s after %s', (number, prefix, verdict) => {
  const country = countries.find(({ phonePrefix }) => phonePrefix === prefix) ?? null;
  expect(phoneValidatorGenerator(holding(country))(number)).toBe(verdict);
});

test('errors and countries follow a change of language', async () => {
  expect(validateDistrict(null)).toBe('Choose district');
  await i18nService.changeLanguage('es');
  expect(validateDistrict(null)).toMatch(/distrito/i);
  expect(countries[1]?.name).toBe('Singapur');
  await i18nService.changeLanguage('en');
});
