import { timeProcessing } from '@/core/dates/timeProcessing';
import type { Period } from '@/platform/healthData/types';

/**
 * Returns 0 before the day's first step, so that yesterday's count doesn't stay. Returns undefined if the steps can't
 * be read, or only come after midnight: the phone may sleep during the read.
 */
export async function countTodaysSteps(
  readDailySteps: (today: Period) => Promise<{ value: number }[] | undefined>,
): Promise<number | undefined> {
  const start = timeProcessing.getTodaysDateAtMidnight();
  const days = await readDailySteps({ start, end: timeProcessing.getLastTodaysTime() });
  const isStillToday = start.getTime() === timeProcessing.getTodaysDateAtMidnight().getTime();
  return days && isStillToday ? (days[0]?.value ?? 0) : undefined;
}
