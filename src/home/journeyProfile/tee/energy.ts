import { Sex } from '@/app/member/sexVocabulary';
import { CENTIMETRES_PER_INCH } from '@/app/member/units/inBothUnits';

/** The calculator uses this rounded figure; a pound is slightly less. */
const KILOS_PER_POUND = 0.455;

interface Body {
  sex: Sex.male | Sex.female;
  age: number;
  /** Inches and pounds, or else centimetres and kilograms. */
  isImperial: boolean;
  height: number;
  weight: number;
}

/** The basal metabolic rate by Mifflin and St Jeor: the calories that a body spends in a day at rest. */
export function calculateBMR({ sex, age, isImperial, height, weight }: Body): number {
  const kilos = isImperial ? weight * KILOS_PER_POUND : weight;
  const centimetres = isImperial ? height * CENTIMETRES_PER_INCH : height;
  return 10 * kilos + 6.25 * centimetres - 5 * age + (sex === Sex.male ? 5 : -161);
}

/** The total energy expenditure in whole calories; halves are rounded away from zero. */
export function calculateTEE(bmr: number, multiplier: number): number {
  const calories = bmr * multiplier;
  return Math.sign(calories) * Math.round(Math.abs(calories));
}
