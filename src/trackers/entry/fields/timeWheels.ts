import { i18nService } from '@/core/i18n/i18nService';
import { getTwoDigitsNumber } from '@/trackers/entry/clockTime';
import type { WheelItem } from '@/ui/pickers/wheelOptions';

/** "1" to "12". The value of "12" is 0: 12 AM is midnight, and 12 PM is noon. */
export const hours: readonly WheelItem[] = Array.from({ length: 12 }, (_, index) => ({
  title: String(index + 1),
  value: (index + 1) % 12,
}));

/** A function, so that the titles follow the language. */
export function ampmData(): WheelItem[] {
  return [
    { title: i18nService.t('trackers.meal.am'), value: 0 },
    { title: i18nService.t('trackers.meal.pm'), value: 1 },
  ];
}

export function getMinutesWithInterval(interval: number, suffix = ''): WheelItem[] {
  return Array.from({ length: Math.ceil(60 / interval) }, (_, index) => ({
    title: `${getTwoDigitsNumber(index * interval)}${suffix}`,
    value: index * interval,
  }));
}

/**
 * Returns the values of the three wheels for a time such as "7:43 AM". The minute is rounded down to one that the wheel
 * offers. Without a time, returns the first row of each wheel.
 */
export function getWheelValues(text: string, minutesInterval: number) {
  const [hour, minute] = text.split(/[: ]/).map(Number);
  if (hour === undefined || minute === undefined) return { hour: 1, minute: 0, period: 0 };
  return {
    hour: hour % 12,
    minute: minute - (minute % minutesInterval),
    period: text.endsWith('AM') ? 0 : 1,
  };
}
