import { timeProcessing } from '@/core/dates/timeProcessing';
import type { Period } from '@/platform/healthData/types';

/**
 * 0 before the day's first step, so that yesterday's count doesn't stand. Nothing where the steps can't be had, or
 * come after midnight: a phone may sleep over it with the question open.
 */
export async function countTodaysSteps(
  readDailySteps: (today: Period) => Promise<{ value: number }[] | undefined>,
): Promise<number | undefined> {
  const start = timeProcessing.getTodaysDateAtMidnight();
  const days = await readDailySteps({ start, end: timeProcessing.getLastTodaysTime() });
  const isStillToday = start.getTime() === timeProcessing.getTodaysDateAtMidnight().getTime();
  return days && isStillToday ? (days[0]?.value ?? 0) : undefined;
}
