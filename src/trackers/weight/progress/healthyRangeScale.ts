import { i18nService } from '@/core/i18n/i18nService';
import { colors } from '@/ui/theme/colors';
import { screenWidth } from '@/ui/theme/screenMetrics';
import { paddings } from '@/ui/theme/spacing';

/** A scale of three equal bands: below, within and above a healthy range. */
interface RangeValue {
  /** Low and high end, both healthy. */
  healthyRange: readonly [number, number];
  /** 0 or nothing where there is no value. */
  currentValue: number | undefined;
}

export const BMI_HEALTHY_RANGE = [18.5, 24.9] as const;

export enum BMIStatuses {
  low = 'low',
  normal = 'normal',
  high = 'high',
  /** Reads like the band before it; the blank tells them apart. */
  extraHigh = 'high ',
}

const { calypso, charcoal, darkOrange, lightGreen, lightPeach, teal2, vdoGreen, whiteIce } = colors;
const fadedCalypso = 'rgba(62,111,146,0.15)';
const fadedTeal = 'rgba(19,119,112,0.15)';
const fadedOrange = 'rgba(181,71,13,0.15)';

export const COLOR_SCALE_WITHIN_HEALTHY_RANGE = [lightPeach, lightGreen, lightPeach];
export const COLOR_SCALE_BELOW_HEALTHY_RANGE = [darkOrange, whiteIce, lightPeach];
export const COLOR_SCALE_ABOVE_HEALTHY_RANGE = [lightPeach, whiteIce, darkOrange];
export const COLOR_SCALE_WITHOUT_ENTRIES = [lightPeach, whiteIce, lightPeach];

export const NEW_COLOR_SCALE_WITHIN_HEALTHY_RANGE = [fadedCalypso, teal2, fadedOrange];
export const NEW_COLOR_SCALE_BELOW_HEALTHY_RANGE = [calypso, fadedTeal, fadedOrange];
export const NEW_COLOR_SCALE_ABOVE_HEALTHY_RANGE = [fadedCalypso, fadedTeal, darkOrange];
export const NEW_COLOR_SCALE_WITHOUT_ENTRIES = [fadedCalypso, fadedTeal, fadedOrange];

type Band = 'none' | 'below' | 'within' | 'above';

function findBand({ healthyRange: [low, high], currentValue }: RangeValue): Band {
  if (!currentValue) return 'none';
  if (currentValue < low) return 'below';
  return currentValue > high ? 'above' : 'within';
}

interface Look {
  colorScales: string[];
  currentValueColor?: string;
  currentStatus?: BMIStatuses;
}

const weightLooks = {
  none: { colorScales: COLOR_SCALE_WITHOUT_ENTRIES, currentValueColor: charcoal },
  below: { colorScales: COLOR_SCALE_BELOW_HEALTHY_RANGE, currentValueColor: darkOrange },
  within: { colorScales: COLOR_SCALE_WITHIN_HEALTHY_RANGE, currentValueColor: vdoGreen },
  above: { colorScales: COLOR_SCALE_ABOVE_HEALTHY_RANGE, currentValueColor: darkOrange },
} satisfies Record<Band, Look>;

const bmiLooks: Record<Band, Look> = {
  none: { colorScales: NEW_COLOR_SCALE_WITHOUT_ENTRIES },
  below: {
    colorScales: NEW_COLOR_SCALE_BELOW_HEALTHY_RANGE,
    currentValueColor: calypso,
    currentStatus: BMIStatuses.low,
  },
  within: {
    colorScales: NEW_COLOR_SCALE_WITHIN_HEALTHY_RANGE,
    currentValueColor: teal2,
    currentStatus: BMIStatuses.normal,
  },
  above: {
    colorScales: NEW_COLOR_SCALE_ABOVE_HEALTHY_RANGE,
    currentValueColor: darkOrange,
    currentStatus: BMIStatuses.high,
  },
};

/** How the scale of the current weight looks. */
export function getColorScale(value: RangeValue) {
  return weightLooks[findBand(value)];
}

/** How the scale of the body-mass index looks. */
export function getInfoDetails(value: RangeValue): Look {
  return bmiLooks[findBand(value)];
}

/** The scale for which pointer locations are worked out: as wide as a screen's content. */
export const SCALE_WIDTH = screenWidth - 2 * paddings.screen;
/** Half of the pointer, which is drawn from its left edge. */
export const POINTER_HALF = 6;
const BAND_WIDTH = SCALE_WIDTH / 3;

/** The left edge of the pointer. Far above the range it rests at the scale's right end. */
export function getNewPointerLocation({ healthyRange, currentValue: value = 0 }: RangeValue) {
  const [low, high] = healthyRange;
  if (value > low + high - 8) return 3 * BAND_WIDTH - 15;
  const bands = () => {
    if (value < low) return value / low;
    if (value > high) return 2 + (value - high) / low;
    return 1 + (value - low) / (high - low);
  };
  return bands() * BAND_WIDTH - POINTER_HALF;
}

/** Everything that the scale of the body-mass index shows. */
export function getBMIGraphData(bmi: number | undefined) {
  const value = { healthyRange: BMI_HEALTHY_RANGE, currentValue: bmi };
  const { colorScales, currentValueColor, currentStatus } = getInfoDetails(value);
  const [low, high] = BMI_HEALTHY_RANGE;
  return {
    BMIColorScale: colorScales,
    BMILabels: [`< ${low}`, `${low} - ${high}`, `> ${high}`],
    BMIPointerLocation: getNewPointerLocation(value),
    transformedBMIValue: bmi || '--',
    currentBMIValue: bmi,
    currentBMIValueColor: currentValueColor,
    BMIDescriptions: [
      i18nService.t('bodyComposition.lowStatus'),
      i18nService.t('bodyComposition.normalStatus'),
      i18nService.t('bodyComposition.highStatus'),
    ],
    currentBMIStatus: currentStatus,
  };
}
