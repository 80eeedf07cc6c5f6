import { useSelector } from 'react-redux';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getUserAge, getUserSex } from '@/app/member/profile/selectors';
import { Sex } from '@/app/member/sexVocabulary';
import { i18nService } from '@/core/i18n/i18nService';
import { getFatPercentage } from '@/trackers/bodyComposition/selectors';
import { POINTER_HALF, SCALE_WIDTH } from '@/trackers/weight/progress/healthyRangeScale';
import { colors } from '@/ui/theme/colors';
import { BMIStatuses } from './bmiScale';

/**
 * The borders of the four bands low, normal, high and extra high, with two numbers for each border. Where the two
 * differ, what lies between them belongs to both bands.
 */
type Thresholds = readonly [number, number, number, number, number, number];

interface AgeBands {
  under40: Thresholds;
  under60: Thresholds;
  older: Thresholds;
}

const male: AgeBands = {
  under40: [8, 8, 20, 20, 25, 25],
  under60: [11, 11, 20, 22, 25, 28],
  older: [13, 13, 25, 25, 28, 30],
};

const female: AgeBands = {
  under40: [21, 21, 33, 33, 39, 39],
  under60: [23, 23, 34, 34, 40, 40],
  older: [24, 24, 36, 36, 42, 42],
};

export const FAT_PERCENTAGE_THRESHOLDS = { [Sex.male]: male, [Sex.female]: female };

/** Returns undefined unless both the member's sex and age are known. */
export function getFatPercentageValues(state: ProfileSlice): Thresholds | undefined {
  const sex = getUserSex(state);
  const age = getUserAge(state);
  if (!sex || !age) return undefined;
  const { under40, under60, older } = FAT_PERCENTAGE_THRESHOLDS[sex];
  if (age < 40) return under40;
  return age < 60 ? under60 : older;
}

interface FatPercentage {
  healthyRange: Thresholds | undefined;
  currentValue: number | undefined;
}

const { calypso, teal2, darkOrange, redViolet } = colors;
export const FAT_PERCENTAGE_COLOR_SCALE = [calypso, teal2, darkOrange, redViolet];

interface Details {
  currentValueColor?: string;
  currentStatus?: BMIStatuses[];
}

/** A value that belongs to two bands has the status of both. */
export function getFatPercentageInfoDetails({
  healthyRange,
  currentValue,
}: FatPercentage): Details {
  if (!healthyRange || !currentValue) return {};
  const [low, normal, normalEnd, high, highEnd, extraHigh] = healthyRange;
  const value = currentValue;
  const details = (currentValueColor: string, ...currentStatus: BMIStatuses[]) => ({
    currentValueColor,
    currentStatus,
  });
  if (value <= low) return details(calypso, BMIStatuses.low);
  if (value <= normal) return details(calypso, BMIStatuses.low, BMIStatuses.normal);
  if (value <= normalEnd) return details(teal2, BMIStatuses.normal);
  if (value <= high) return details(teal2, BMIStatuses.normal, BMIStatuses.high);
  if (value <= highEnd) return details(darkOrange, BMIStatuses.high);
  if (value <= extraHigh) return details(darkOrange, BMIStatuses.high, BMIStatuses.extraHigh);
  return details(redViolet, BMIStatuses.extraHigh);
}

const BAND_WIDTH = SCALE_WIDTH / 4;

/**
 * Returns the position of the pointer's left edge. In a range that two bands share, the pointer stays on their border.
 * Far above the scale, it stays at the right end.
 */
export function getFatPercentagePointerLocation({
  healthyRange,
  currentValue: value,
}: FatPercentage) {
  if (!healthyRange || !value) return undefined;
  const [low, normal, normalEnd, high, highEnd, extraHigh] = healthyRange;
  if (value > low + extraHigh - 6) return 4 * BAND_WIDTH - 15;
  const bands = () => {
    if (value < low) return value / low;
    if (value <= normal) return 1;
    if (value < normalEnd) return 1 + (value - normal) / (normalEnd - normal);
    if (value <= high) return 2;
    if (value < highEnd) return 2 + (value - high) / (highEnd - high);
    if (value <= extraHigh) return 3;
    return 3 + (value - extraHigh) / low;
  };
  return bands() * BAND_WIDTH - POINTER_HALF;
}

/** Everything that the scale of the body-fat percentage shows. */
export function getFatPercentageGraphData(
  percentage: number | undefined,
  healthyRange: Thresholds | undefined,
) {
  const value = { healthyRange, currentValue: percentage };
  const { currentValueColor, currentStatus } = getFatPercentageInfoDetails(value);
  const high = i18nService.t('bodyComposition.highStatus');
  return {
    FatPercentageColorScale: FAT_PERCENTAGE_COLOR_SCALE,
    FatPercentageLabels: healthyRange && getLabels(healthyRange),
    FatPercentagePointerLocation: getFatPercentagePointerLocation(value),
    transformedFatPercentageValue: `${percentage ?? '-- '}%`,
    currentFatPercentage: percentage,
    currentFatPercentageValueColor: currentValueColor,
    FatPercentageDescriptions: [
      i18nService.t('bodyComposition.lowStatus'),
      i18nService.t('bodyComposition.normalStatus'),
      high,
      high,
    ],
    currentFatPercentageStatus: currentStatus,
  };
}

/** Returns the data of the scale for the member's latest percentage, sex and age. */
export function useFatPercentageGraphData() {
  const percentage = useSelector(getFatPercentage) ?? undefined;
  return getFatPercentageGraphData(percentage, useSelector(getFatPercentageValues));
}

function getLabels([low, normal, normalEnd, high, highEnd, extraHigh]: Thresholds): string[] {
  return [`< ${low}%`, `${normal} - ${normalEnd}%`, `${high} - ${highEnd}%`, `> ${extraHigh}%`];
}
