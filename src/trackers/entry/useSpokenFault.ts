import { useEffect } from 'react';
import { announcements } from '@/platform/announcements/announcements';

/** After the last key: the first digit of 181 is out of range, too. */
const REST_MS = 1000;

/** Phones don't read out by themselves what is wrong with a typed value. */
export function useSpokenFault(fault: string | undefined, typed: string): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each key begins the wait anew
  useEffect(() => {
    if (!fault) return;
    const timer = setTimeout(() => announcements.announceAlert(fault), REST_MS);
    return () => clearTimeout(timer);
  }, [fault, typed]);
}
