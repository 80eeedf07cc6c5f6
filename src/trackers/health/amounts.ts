import { roundHundredth } from '@/ui/format/numbers';
import type { AppleHealthMassUnit } from './appleHealthService';

/** Apple Health is asked for grams where the member has kilograms. */
export const appleMassUnit = (isImperial: boolean): { unit: AppleHealthMassUnit } => ({
  unit: isImperial ? 'pound' : 'gram',
});

/** Converts a value that was read in `appleMassUnit` to pounds or kilograms. */
export const toMembersMass = (value: number, isImperial: boolean) =>
  roundHundredth(isImperial ? value : value / 1000);
