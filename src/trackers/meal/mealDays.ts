import { timeProcessing } from '@/core/dates/timeProcessing';

/** The day on the phone, as the meal tracker's back end writes days: "17-05-2024". */
export function todaysLogDate(): string {
  return timeProcessing.format(new Date(), 'DD-MM-YYYY');
}
