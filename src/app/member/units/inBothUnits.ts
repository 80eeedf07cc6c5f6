import { roundHundredth } from '@/ui/format/numbers';

export const ML_PER_OUNCE = 29.5735;
export const CENTIMETRES_PER_INCH = 2.54;

/** An amount as the back ends hold it. They work out the other unit themselves, so this one only shows until they have. */
export function inBothUnits(amount: number, isImperial: boolean, metricPerImperial: number) {
  return isImperial
    ? { imperial: amount, metric: roundHundredth(amount * metricPerImperial) }
    : { imperial: roundHundredth(amount / metricPerImperial), metric: amount };
}
