import { useEffect } from 'react';
import { announcements } from '@/platform/announcements/announcements';

/** The wait after the last key: the first digit of 181 alone is out of range, too. */
const REST_MS = 1000;

/** Announces what is wrong with a typed value: screen readers on phones don't read it out by themselves. */
export function useSpokenFault(fault: string | undefined, typed: string): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each key restarts the wait
  useEffect(() => {
    if (!fault) return;
    const timer = setTimeout(() => announcements.announceAlert(fault), REST_MS);
    return () => clearTimeout(timer);
  }, [fault, typed]);
}
