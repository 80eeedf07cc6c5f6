/*
 * Checks both energy formulas against a table of hand-calculated rows, in metric and imperial
 * units and out to extreme ages and sizes, including combinations whose result is negative. The
 * calculated BMR is passed on to the TEE, so a row covers the whole path from body to calories.
 */
import { Sex } from '@/app/member/sexVocabulary';
import { getActivityMultiplier } from './activityLevels';
import { calculateBMR, calculateTEE } from './energy';

const { male, female } = Sex;

// The results are calculated by hand. The highest age in 2026 is 126: the date wheels begin at 1900.
test.each([
  // sex, age, height, weight, level, BMR, TEE
  ['metric', female, 40, 165, 70, 3, 1370.25, 2124],
  ['metric', female, 0, 31, 4.6, 1, 78.75, 95],
  ['metric', male, 0, 31, 4.6, 2, 244.75, 337],
  ['metric', female, 126, 31, 4.6, 1, -551.25, -662],
  ['metric', female, 126, 241, 907, 4, 9785.25, 16880],
  ['metric', male, 0, 241, 907, 5, 10581.25, 20104],
  ['imperial', male, 40, 70, 180, 1, 1735.25, 2082],
  ['imperial', female, 0, 12, 10.1, 1, 75.455, 91],
  ['imperial', male, 126, 12, 10.1, 1, -388.545, -466],
  ['imperial', female, 126, 95, 1000, 2, 5267.125, 7242],
  ['imperial', male, 0, 95, 1000, 5, 6063.125, 11520],
] as const)(
  '%s: sex %d, %d years, %d tall, weighing %d, at level %d',
  (units, sex, age, height, weight, level, expectedBMR, expectedTEE) => {
    const bmr = calculateBMR({ sex, age, height, weight, isImperial: units === 'imperial' });
    expect(bmr).toBeCloseTo(expectedBMR, 6);
    // Rounding goes away from zero: 78.75 * 1.2 is 94.5 and becomes 95, while -661.5 becomes -662,
    // where `Math.round` alone would give -661.
    expect(calculateTEE(bmr, getActivityMultiplier(level) ?? 0)).toBe(expectedTEE);
  },
);
