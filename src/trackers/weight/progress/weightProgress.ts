import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getStartingWeight, getWeightEntriesSortedData } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { roundHundredth, roundTenth } from '@/ui/format/numbers';

/** 200.25 - 195.4 is 4.849999999999994, and would be shown as 4.8. */
const subtract = (weight: number, other: number) => roundHundredth(weight - other);

/**
 * Returns how much the member has lost since the profile's starting weight, or since the first entry. It is in their
 * unit, negative after a gain, and undefined if one of the two weights is missing.
 */
export function getWeightLost(
  state: WeightLogSlice & UnitsSettingsSlice,
  startingWeightIsOn: boolean,
): number | undefined {
  const { getValue } = weightObject(getUnitsOfMeasurement(state));
  const entries = getWeightEntriesSortedData(state);
  const current = getValue(entries[0]?.weight);
  if (current === undefined) return undefined;
  if (startingWeightIsOn) {
    const starting = getStartingWeight(state);
    return starting ? subtract(starting, current) : undefined;
  }
  const first = entries.length > 1 ? getValue(entries.at(-1)?.weight) : undefined;
  return first === undefined ? undefined : subtract(first, current);
}

/** Returns the sign of the change in weight: a loss has a minus. */
export function getDifferenceSign(lost: number): '' | '+ ' | '- ' {
  if (lost === 0) return '';
  return lost < 0 ? '+ ' : '- ';
}

export function getRoundedValue(lost: number): number {
  return roundTenth(Math.abs(lost));
}

/** "- 4.6" */
export function getWeightLostValueWithSign(lost: number): string {
  return `${getDifferenceSign(lost)}${getRoundedValue(lost)}`;
}

/** Returns the message that the member shares, and its name in analytics. Unknown progress counts as no change. */
export function getWeightShare(lost: number | undefined, units: string) {
  if (!lost) {
    return { message: i18nService.t('trackers.weight.shareNotChanged'), detail: 'weight-neutral' };
  }
  if (lost < 0) {
    return { message: i18nService.t('trackers.weight.shareGained'), detail: 'weight-gain' };
  }
  const number = getRoundedValue(lost);
  return {
    message: i18nService.t('trackers.weight.shareLost', { number, units }),
    detail: 'weight-loss',
  };
}
