import { dayjs } from '@/core/dates/dayjs';
import { DAY_MS, timeProcessing } from '@/core/dates/timeProcessing';

const RETURN_WINDOW_MS = 30 * DAY_MS;

/** The day by which the items have to be on their way; empty if it isn't known when the return was placed. */
export function calculateDeadline(placementDate = ''): string {
  // Without a zone, a time of the back end is UTC.
  const placed = dayjs.utc(placementDate);
  if (!placed.isValid()) return '';
  return timeProcessing.format(placed.valueOf() + RETURN_WINDOW_MS, 'MMMM D, YYYY');
}
