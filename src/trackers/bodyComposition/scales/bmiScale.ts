import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { getBmi } from '@/trackers/bodyComposition/selectors';
import {
  type Band,
  findBand,
  getNewPointerLocation,
  type RangeValue,
} from '@/trackers/weight/progress/healthyRangeScale';
import { colors } from '@/ui/theme/colors';

/** The status of a band, on this scale and on the one for body fat. */
export enum BMIStatuses {
  low = 'low',
  normal = 'normal',
  high = 'high',
  /** The trailing space tells this value apart from `high`: the member sees the same word for both bands. */
  extraHigh = 'high ',
}

export const BMI_HEALTHY_RANGE = [18.5, 24.9] as const;

const { calypso, darkOrange, teal2 } = colors;
const fadedCalypso = 'rgba(62,111,146,0.15)';
const fadedTeal = 'rgba(19,119,112,0.15)';
const fadedOrange = 'rgba(181,71,13,0.15)';

export const NEW_COLOR_SCALE_WITHIN_HEALTHY_RANGE = [fadedCalypso, teal2, fadedOrange];
export const NEW_COLOR_SCALE_BELOW_HEALTHY_RANGE = [calypso, fadedTeal, fadedOrange];
export const NEW_COLOR_SCALE_ABOVE_HEALTHY_RANGE = [fadedCalypso, fadedTeal, darkOrange];
export const NEW_COLOR_SCALE_WITHOUT_ENTRIES = [fadedCalypso, fadedTeal, fadedOrange];

interface Look {
  colorScales: string[];
  currentValueColor?: string;
  currentStatus?: BMIStatuses;
}

const looks: Record<Band, Look> = {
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

export function getInfoDetails(value: RangeValue): Look {
  return looks[findBand(value)];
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

/** Returns the data of the scale for the member's latest BMI. */
export function useNewBMIGraphData() {
  return getBMIGraphData(useSelector(getBmi) ?? undefined);
}
