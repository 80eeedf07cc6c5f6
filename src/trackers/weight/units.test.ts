import { i18nService } from '@/core/i18n/i18nService';
import { weightEntry } from './fakeWeights';
import {
  converterFromGramsToKilos,
  converterFromKilosToGrams,
  converterFromOuncesToPounds,
  converterFromPoundsToOunces,
} from './units';
import { weightObject } from './weightObject';

test.each([
  { convert: converterFromOuncesToPounds, from: 162, to: 10.1 },
  // Exactly 180.25: halves go up.
  { convert: converterFromOuncesToPounds, from: 2884, to: 180.3 },
  { convert: converterFromPoundsToOunces, from: 10.1, to: 162 },
  { convert: converterFromPoundsToOunces, from: 150.1, to: 2402 },
  { convert: converterFromKilosToGrams, from: 68.3, to: 68300 },
  { convert: converterFromGramsToKilos, from: 72500, to: 72.5 },
  { convert: converterFromGramsToKilos, from: 70150, to: 70.2 },
  // The floating-point value of 70.05 is slightly less, so it is rounded down.
  { convert: converterFromGramsToKilos, from: 70050, to: 70 },
  // The smallest goal, 4.6 kg, may be stored as slightly less, but shows as 4.6.
  { convert: converterFromGramsToKilos, from: 4501, to: 4.6 },
  { convert: converterFromGramsToKilos, from: 4500, to: 4.5 },
])('$convert.name: $from is $to', ({ convert, from, to }) => {
  expect(convert(from)).toBe(to);
});

test.each([
  { units: 'imperial', valid: [10.1, 1000], invalid: [0, 10.09, 1000.01], unit: 'lbs', value: 180 },
  { units: 'metric', valid: [4.6, 907], invalid: [0, 4.59, 907.5], unit: 'kg', value: 90 },
  { units: 'stones', valid: [1000], invalid: [10], unit: 'lbs', value: 180 },
])('a weight in $units', ({ units, valid, invalid, unit, value }) => {
  const weight = weightObject(units);
  const { validation, unitOfMeasure, warningText } = weight.detailsObject;
  expect(valid.map(validation)).not.toContain(true);
  expect(invalid.map(validation)).not.toContain(false);
  expect([weight.unit, unitOfMeasure]).toEqual([unit, unit]);
  expect(warningText).toContain(unit);
  expect(weight.getValue(weightEntry('2025-03-14', 180).weight)).toBe(value);
  expect(weight.getValue(undefined)).toBeUndefined();
});

test.each([
  { typed: ['180', '180.', '180.5', '180.55'], isTaken: true },
  { typed: ['', '.5', '180.555', '180,5', '7a'], isTaken: false },
])('the value field takes $typed: $isTaken', ({ typed, isTaken }) => {
  const { regexp } = weightObject('metric').detailsObject;
  expect(typed.map((text) => regexp.test(text))).toEqual(typed.map(() => isTaken));
});

test('a second entry on a day is found by the day as it was logged', () => {
  const { isShowDateError } = weightObject('imperial').detailsObject;
  const late = weightEntry('2025-03-14', 180, { entryDateandTime: '2025-03-14T23:30:00' });
  const entries = [weightEntry('2025-03-15', 179), late];
  expect(isShowDateError(entries, String(new Date(2025, 2, 14, 1)))).toBe(late);
  expect(isShowDateError(entries, String(new Date(2025, 2, 13, 23)))).toBeUndefined();
});

test('the form speaks the member’s language, whichever it was at the start', async () => {
  const { detailsObject } = weightObject('imperial');
  await i18nService.changeLanguage('es');
  expect(detailsObject.formType).toBe('Peso');
  await i18nService.changeLanguage('en');
  expect(detailsObject.formType).toBe('Weight');
});
