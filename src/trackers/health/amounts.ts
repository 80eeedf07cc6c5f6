import type { AppleHealthMassUnit } from './appleHealthService';

/** By the exact value of the number, halves upwards: 80.455 lies just below its half. */
export const roundHundredth = (value: number) => Number(value.toFixed(2));

/** Apple Health is asked for grams where the member has kilograms. */
export const appleMassUnit = (isImperial: boolean): { unit: AppleHealthMassUnit } => ({
  unit: isImperial ? 'pound' : 'gram',
});

/** Of a sample that was asked for in `appleMassUnit`: pounds or kilograms. */
export const toMembersMass = (value: number, isImperial: boolean) =>
  roundHundredth(isImperial ? value : value / 1000);
