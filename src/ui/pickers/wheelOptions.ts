import { i18nService } from '@/core/i18n/i18nService';

export interface WheelItem {
  title: string;
  value: number;
}

/** Height of one row of a wheel, by which the wheel dialogs are laid out. */
export const itemHeight = 30;

/** Functions, so that the titles follow the language. */
export const FEET = (): WheelItem[] => heightItems('trackers.weight.settings.ft', 1, 7);
export const INCH = (): WheelItem[] => heightItems('trackers.weight.settings.in', 0, 11);

function heightItems(
  title: 'trackers.weight.settings.ft' | 'trackers.weight.settings.in',
  first: number,
  last: number,
): WheelItem[] {
  return Array.from({ length: last - first + 1 }, (_, index) => {
    const value = first + index;
    return { title: i18nService.t(title, { number: value }), value };
  });
}
