import { startOfDay } from '@/platform/timeZone/startOfDay';
import type { HealthSample, Period } from './types';

/** Adds up the steps of each local day of a period. Days without any are left out. */
export async function dailyTotals(
  period: Period,
  countSteps: (day: Period) => number | Promise<number>,
): Promise<HealthSample[]> {
  const totals: HealthSample[] = [];
  for (let start = period.start; start < period.end; ) {
    const end = startOfDay(start, 1);
    const value = await countSteps({ start, end });
    if (value > 0) totals.push({ value, start, end });
    start = end;
  }
  return totals;
}
