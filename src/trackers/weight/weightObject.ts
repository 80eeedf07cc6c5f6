import { Measurements } from '@/app/member/units/measurements';
import { i18nService } from '@/core/i18n/i18nService';
import { roundHundredth } from '@/ui/format/numbers';
import type { Weight } from './api';
import { getWeightGoalDetailsImperial, getWeightGoalDetailsMetric } from './selectors';
import {
  imperialLimits,
  metricLimits,
  weightDetailsData,
  weightMetricDetailsData,
} from './weightDetailsData';

/**
 * Returns what depends on the member's units, imperial unless they are metric. `unit` and `heightUnit` are translated
 * at the time of the call. `getValue` rounds, because Google Fit's weights are stored with all their decimals.
 */
export function weightObject(units: string | undefined) {
  if (units === Measurements.METRIC) {
    return {
      ...metricLimits,
      unit: i18nService.t('trackers.weight.kg'),
      heightUnit: i18nService.t('trackers.weight.cm'),
      getGoal: getWeightGoalDetailsMetric,
      getValue: (weight: Weight | undefined) => weight && roundHundredth(weight.weightInKilos),
      detailsObject: weightMetricDetailsData,
    };
  }
  return {
    ...imperialLimits,
    unit: i18nService.t('trackers.weight.lbs'),
    heightUnit: i18nService.t('trackers.weight.ft'),
    getGoal: getWeightGoalDetailsImperial,
    getValue: (weight: Weight | undefined) => weight && roundHundredth(weight.weightInPounds),
    detailsObject: weightDetailsData,
  };
}
