import { i18nService } from '@/core/i18n/i18nService';
import { getTwoDigitsNumber } from '@/trackers/entry/clockTime';
import type { WheelItem } from '@/ui/pickers/wheelOptions';

/** "1" to "12"; twelve o'clock is the hour 0 of its half of the day. */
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

/** Where the three wheels stand for "7:43 AM": at the last minute they offer up to then; without a time, at their first rows. */
export function getWheelValues(text: string, minutesInterval: number) {
  const [hour, minute] = text.split(/[: ]/).map(Number);
  if (hour === undefined || minute === undefined) return { hour: 1, minute: 0, period: 0 };
  return {
    hour: hour % 12,
    minute: minute - (minute % minutesInterval),
    period: text.endsWith('AM') ? 0 : 1,
  };
}
