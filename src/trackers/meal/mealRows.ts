import { i18nService } from '@/core/i18n/i18nService';
import { formatAMPM, getTwoDigitsNumber } from '@/trackers/entry/clockTime';
import { compareTexts } from '@/ui/format/texts';
import { convertTimeFromMinutes, convertTimeToMinutes } from './mealInterval';
import { MealEntryType } from './mealTypes';

/** The fields of a meal log that the rows depend on. */
interface LoggedMeal {
  /** "08:05:00" */
  log_time: string;
  types?: readonly MealEntryType[];
  /** Older logs have this one type instead of `types`. */
  type?: MealEntryType;
}

/** A meal still to come. Its time is already formatted for display, and may be unknown. */
export interface ExpectedMeal {
  log_time?: string;
}

const DAY_MINUTES = 24 * 60;
export const UNKNOWN_TIME = '--';

/** The types that count towards the day's goal. */
const realTypes = [MealEntryType.Zestlet, MealEntryType.Verdalo];

export function isRealMealType(type: MealEntryType): boolean {
  return realTypes.includes(type);
}

export function isRealMealEntry(types: readonly MealEntryType[]): boolean {
  return types.some(isRealMealType);
}

/** A log that holds both kinds is two meals. */
function countRealMeals({ types, type }: LoggedMeal): number {
  return realTypes.filter((real) => types?.includes(real) || type === real).length;
}

export function getRealMealsNumber(logs: readonly LoggedMeal[]): number {
  return logs.reduce((sum, log) => sum + countRealMeals(log), 0);
}

function inOrder<Log extends LoggedMeal>(logs: readonly Log[] = []): Log[] {
  return [...logs].sort((a, b) => compareTexts(a.log_time, b.log_time));
}

/**
 * Returns a function that tells when the first, second … meal after the latest real one is due. Returns undefined if no
 * real meal is logged.
 */
function dueTimes(sorted: readonly LoggedMeal[], interval: number | undefined) {
  const latest = sorted.findLast((log) => countRealMeals(log) > 0);
  if (!latest) return undefined;
  const [hour = 0, minute = 0] = latest.log_time.split(':').map(Number);
  return (intervals: number) => {
    if (interval === undefined) return UNKNOWN_TIME;
    const due = (convertTimeToMinutes(hour, minute) + intervals * interval) % DAY_MINUTES;
    const { hours, minutes } = convertTimeFromMinutes(due);
    return formatAMPM(`${getTwoDigitsNumber(hours)}:${getTwoDigitsNumber(minutes)}`);
  };
}

function expected(count: number, timeOf?: (number: number) => string): ExpectedMeal[] {
  return Array.from({ length: Math.max(0, count) }, (_, index) =>
    timeOf ? { log_time: timeOf(index + 1) } : {},
  );
}

/** The rows of a whole day: what was eaten, then each meal still to come. `firstMealTime` is "7:05 PM". */
export function getIncompleteMealLogs<Log extends LoggedMeal>(
  logs: readonly Log[] | undefined,
  goal: number,
  interval: number | undefined,
  firstMealTime?: string,
): (Log | ExpectedMeal)[] {
  const sorted = inOrder(logs);
  const timeOf = dueTimes(sorted, interval);
  if (timeOf) return [...sorted, ...expected(goal - getRealMealsNumber(sorted), timeOf)];

  const isFirstShown = sorted.length === 0 || Boolean(firstMealTime);
  const rows = [...sorted, ...(isFirstShown ? [{ log_time: firstMealTime }] : [])];
  return [...rows, ...expected(goal - rows.length)];
}

/** The rows of the tile on Today: what was eaten, then the next meal alone. */
export function getIncompleteMealLogsHome<Log extends LoggedMeal>(
  logs: readonly Log[] | undefined,
  goal: number,
  interval: number | undefined,
  firstMealTime: string | undefined,
): (Log | ExpectedMeal)[] {
  const sorted = inOrder(logs);
  if (sorted.length > 0 && getRealMealsNumber(sorted) >= goal) return sorted;

  const timeOf = dueTimes(sorted, interval);
  const next = timeOf
    ? i18nService.t('trackers.meal.nextMeal', { time: timeOf(1) })
    : firstMealTime && i18nService.t('trackers.meal.firstMeal', { time: firstMealTime });
  return [...sorted, { log_time: next || UNKNOWN_TIME }];
}
