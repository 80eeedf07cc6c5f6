/*
 * Turns the days of the meal history into the colours of the calendar's cells. The status of each
 * day picks a style, and the result is keyed by date so that the calendar can look up a day
 * directly.
 */
import { getCorrectDate } from '@/trackers/entry/entryDates';
import type { MealHistoryDay } from '@/trackers/meal/api';
import type { ColorName } from '@/ui/theme/colors';

/** How the back end rates a day's meals. */
export const EntryStatus = {
  INCOMPLETE: 'incomplete',
  PARTIAL: 'partial',
  COMPLETE: 'complete',
  EXTRA: 'extra',
} as const;

export interface DayMark {
  /** The background of the day's cell. */
  color: ColorName;
  /**
   * The colour of the day's number, chosen to go with the background.
   */
  textColor: ColorName;
}

const partialSelectedDateStyle: DayMark = { color: 'powderGreen', textColor: 'blackLogo' };
const completedSelectedDateStyle: DayMark = { color: 'teal2', textColor: 'white' };
const extraSelectedDateStyle: DayMark = { color: 'seaGreen2', textColor: 'lightGray' };

function getDateStyle(status: MealHistoryDay['status']): DayMark | undefined {
  switch (status) {
    case EntryStatus.INCOMPLETE:
      // No mark: the cell then stays white and its number takes the usual colour, as for a day
      // without a record.
      return undefined;
    case EntryStatus.PARTIAL:
      return partialSelectedDateStyle;
    case EntryStatus.EXTRA:
      return extraSelectedDateStyle;
    // Takes `COMPLETE` and also any status that isn't listed above.
    default:
      return completedSelectedDateStyle;
  }
}

/** Returns the marks by date, "YYYY-MM-DD". */
export function getMarkedDates(
  records: readonly MealHistoryDay[],
): Record<string, DayMark | undefined> {
  // If two records have the same date, the later one in the list wins.
  return Object.fromEntries(
    records.map(({ log_date, status }) => [getCorrectDate(log_date), getDateStyle(status)]),
  );
}
