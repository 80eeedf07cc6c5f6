import type { EntryValues } from '@/trackers/entry/entryParams';
import type { MotionLogEntry } from '@/trackers/motion/api';

export function transformMotionEntry({ id, log_date, total_logged }: MotionLogEntry): EntryValues {
  return { id, date: log_date, value: total_logged };
}
