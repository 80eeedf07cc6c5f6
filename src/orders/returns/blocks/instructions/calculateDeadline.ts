import { dayjs } from '@/core/dates/dayjs';
import { DAY_MS, timeProcessing } from '@/core/dates/timeProcessing';

const RETURN_WINDOW_MS = 30 * DAY_MS;

/** Returns the last day for sending the items, or an empty string if it isn't known when the return was placed. */
export function calculateDeadline(placementDate = ''): string {
  // The back end's times are in UTC where they name no time zone.
  const placed = dayjs.utc(placementDate);
  if (!placed.isValid()) return '';
  return timeProcessing.format(placed.valueOf() + RETURN_WINDOW_MS, 'MMMM D, YYYY');
}
