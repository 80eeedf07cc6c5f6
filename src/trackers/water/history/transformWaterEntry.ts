/*
 * Picks the ounces or the millilitres of an entry and names its fields as the forms expect,
 * without converting or rounding the amount.
 */
import type { EntryValues } from '@/trackers/entry/entryParams';
import type { WaterEntry } from '@/trackers/water/api';

/** A stored entry in the member's unit. */
export function transformWaterEntry(entry: WaterEntry, isImperial: boolean): EntryValues {
  const value = isImperial ? entry.total_logged_imperial : entry.total_logged_metric;
  return { id: entry.id, date: entry.log_date, value, notes: entry.notes };
}
