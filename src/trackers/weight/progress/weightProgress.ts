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
 * How much the member has lost, in their unit and less than 0 after a gain: since the starting weight of the profile,
 * or since the first entry. Nothing where one of the two weights is missing.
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

/** The direction in which the weight went. */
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

/** What the member shares of their progress, and how analytics names it. Unknown progress is told as none. */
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
