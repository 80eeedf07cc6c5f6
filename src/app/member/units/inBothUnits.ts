import { roundHundredth } from '@/ui/format/numbers';

export const ML_PER_OUNCE = 29.5735;
export const CENTIMETRES_PER_INCH = 2.54;

/**
 * Converts an amount for optimistic updates. The back ends calculate the other unit themselves, so this value is shown
 * only until theirs is loaded.
 */
export function inBothUnits(amount: number, isImperial: boolean, metricPerImperial: number) {
  return isImperial
    ? { imperial: amount, metric: roundHundredth(amount * metricPerImperial) }
    : { imperial: roundHundredth(amount / metricPerImperial), metric: amount };
}
