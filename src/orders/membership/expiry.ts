import type { AutoshipTemplate } from '@/app/member/profile/orderRecords';
import { DAY_MS } from '@/core/dates/timeProcessing';

/** The membership's benefits end if two orders are this many days apart, or more. */
const EXPIRY_DAYS = 60;

/** Whole days between two calendar dates, whichever is first. Times and zones play no part. */
export function countDays(one: string | undefined, other: string | undefined): number {
  if (!one || !other) return 0;
  const apartMs = Date.parse(one.slice(0, 10)) - Date.parse(other.slice(0, 10));
  return Math.abs(apartMs) / DAY_MS || 0;
}

export function isExpired({ lastAutoshipDate, nextAutoshipDate }: AutoshipTemplate): boolean {
  return countDays(lastAutoshipDate, nextAutoshipDate) >= EXPIRY_DAYS;
}
