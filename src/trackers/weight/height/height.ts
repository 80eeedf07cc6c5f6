import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getIsImperial } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getHeightImperial, getHeightMetric } from '@/trackers/weight/selectors';
import { roundHundredth } from '@/ui/format/numbers';

const INCHES_PER_FOOT = 12;

/** In the member's unit; 0 is no height. */
export const getStoredHeight = (state: WeightLogSlice & UnitsSettingsSlice) =>
  getIsImperial(state) ? getHeightImperial(state) : getHeightMetric(state);

/** The unit of the height, as analytics names it. */
export const getHeightUnit = (state: UnitsSettingsSlice) => (getIsImperial(state) ? 'in' : 'cm');

export function transformFromInchesToFeet(inches: number) {
  return { feet: Math.trunc(inches / INCHES_PER_FOOT), inch: inches % INCHES_PER_FOOT };
}

export function transformFromFeetToInches(feet: number, inch: number): number {
  return feet * INCHES_PER_FOOT + inch;
}

function transformHeight(inches: number): string {
  const { feet, inch } = transformFromInchesToFeet(inches);
  // Unrounded, 70.1 inches would show as 5 feet and 10.099999999999994 inches.
  return i18nService.t('trackers.weight.settings.imperialHeight', {
    feet,
    inch: roundHundredth(inch),
  });
}

/** With its unit; null where there is no height. */
export function heightText(height: number, isImperial: boolean): string | null {
  if (!height) return null;
  return isImperial ? transformHeight(height) : `${height} ${i18nService.t('trackers.weight.cm')}`;
}
