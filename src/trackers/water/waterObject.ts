import { useSelector } from 'react-redux';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { isImperialMeasurement, Measurements } from '@/app/member/units/measurements';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { roundHundredth } from '@/ui/format/numbers';
import {
  getWaterDailyTotalLoggedImperial,
  getWaterDailyTotalLoggedMetric,
  getWaterTrackerGoalImperial,
  getWaterTrackerGoalMetric,
} from './selectors';

/** The largest total of a day, and the largest goal: ounces and millilitres. */
export const waterMaximum = { imperial: 999, metric: 29544 };

const MILLILITRES_PER_LITRE = 1000;

/** Rounds off the floating-point error: 42.27 + 24 is 66.27000000000001. */
export const addDrink = (total: number, drink: number) => roundHundredth(total + drink);

/** What depends on the member's units: `waterObject()[units]`. Its texts are translated at each call. */
export function waterObject() {
  const common = (unit: string, presets: number[]) => ({
    items: presets.map((value) => ({ value, text: `${value} ${unit}` })),
    minValue: 0,
    placeholder: ` ${unit}`,
    titleEdit: i18nService.t('trackers.hydration.editWater'),
    titleAdd: i18nService.t('trackers.hydration.addCustomWater'),
  });
  return {
    [Measurements.IMPERIAL]: {
      ...common(i18nService.t('trackers.hydration.oz'), [8, 16, 24]),
      goals: { US: 64, HK: 68, SG: 68 },
      /** The medical disclaimer names it in every market. */
      recommendedGoal: 64,
      maximum: waterMaximum.imperial,
      minGoalValue: 1,
      getOnEditValue: (value: number) => value,
      getTotalLogged: getWaterDailyTotalLoggedImperial,
      getGoal: getWaterTrackerGoalImperial,
      waterUnit: 'oz',
    },
    [Measurements.METRIC]: {
      ...common(i18nService.t('trackers.hydration.ml'), [250, 500, 750]),
      goals: { US: 1892.7, HK: 2011, SG: 2011 },
      recommendedGoal: 1892,
      maximum: waterMaximum.metric,
      minGoalValue: 30,
      /** What a field opens with: in millilitres, an amount that was logged in ounces has a fraction. */
      getOnEditValue: Math.floor,
      getTotalLogged: getWaterDailyTotalLoggedMetric,
      getGoal: getWaterTrackerGoalMetric,
      waterUnit: 'mL',
    },
  };
}

export function getWaterMeasurement(isImperial: boolean): Measurements {
  return isImperial ? Measurements.IMPERIAL : Measurements.METRIC;
}

/** The goal of a new profile: 0 if the market is unknown, undefined if the market has no default goal. */
export function getWaterGoalByRegion(
  isImperial: boolean,
  currentUser: Pick<CurrentUser, 'marketCode'> | undefined,
): number | undefined {
  if (!currentUser?.marketCode) return 0;
  const goals: Record<string, number> = waterObject()[getWaterMeasurement(isImperial)].goals;
  return goals[currentUser.marketCode];
}

function isShownInLitres(value: number, isImperial: boolean): boolean {
  return !isImperial && value >= MILLILITRES_PER_LITRE;
}

/** The number that goes with the two unit texts below: "1.50" for 1500 mL. */
export function getValueWithMeasurement(value: number, isImperial: boolean): number | string {
  return isShownInLitres(value, isImperial) ? (value / MILLILITRES_PER_LITRE).toFixed(2) : value;
}

export function getShortMeasurementForWater(value: number, isImperial: boolean): string {
  if (isShownInLitres(value, isImperial)) return i18nService.t('trackers.hydration.l');
  return i18nService.t(isImperial ? 'trackers.hydration.oz' : 'trackers.hydration.ml');
}

export function getFullMeasurementForWater(value: number, isImperial: boolean): string {
  if (isShownInLitres(value, isImperial)) return i18nService.t('trackers.hydration.liters');
  return i18nService.t(isImperial ? 'trackers.hydration.ounces' : 'trackers.hydration.milliliters');
}

/** "64 ounces", "1.89 liters" */
export function getWaterGoalWithFullNameUnit(goal: number, units: Measurements): string {
  const isImperial = isImperialMeasurement(units);
  return `${getValueWithMeasurement(goal, isImperial)} ${getFullMeasurementForWater(goal, isImperial)}`;
}

/** "64 oz", "1.89 L" */
export function getWaterGoalWithShortNameUnit(goal: number, units: Measurements): string {
  const isImperial = isImperialMeasurement(units);
  return `${getValueWithMeasurement(goal, isImperial)} ${getShortMeasurementForWater(goal, isImperial)}`;
}

/** The goal in the member's unit: 0 until it is loaded. */
export function useWaterGoal() {
  const units = useSelector(getUnitsOfMeasurement);
  const waterGoal = useSelector(waterObject()[units].getGoal);
  return {
    waterGoal,
    waterGoalWithFullName: getWaterGoalWithFullNameUnit(waterGoal, units),
    waterGoalWithShortName: getWaterGoalWithShortNameUnit(waterGoal, units),
  };
}
