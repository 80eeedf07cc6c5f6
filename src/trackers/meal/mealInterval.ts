import { i18nService } from '@/core/i18n/i18nService';
import type { WheelItem } from '@/ui/pickers/wheelOptions';

/** The hours that may lie between two meals. A function, so that the titles follow the language. */
export function mealIntervalHours(): WheelItem[] {
  return [1, 2, 3, 4, 5].map((value) => ({
    title: `${value} ${i18nService.t(value === 1 ? 'trackers.meal.hour' : 'trackers.meal.hours')}`,
    value,
  }));
}

export function convertTimeFromMinutes(minutes: number) {
  return { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
}

export function convertTimeToMinutes(hours: number, minutes: number): number {
  return hours * 60 + minutes;
}

/** "2 hrs 30 min" */
export function getMealIntervalTimeStringFromMinutes(interval: number): string {
  const { hours, minutes } = convertTimeFromMinutes(interval);
  const hoursText = i18nService.t('trackers.meal.mealIntervalHour', { count: hours });
  return `${hoursText} ${minutes} ${i18nService.t('trackers.meal.min')}`;
}
