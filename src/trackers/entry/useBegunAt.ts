import { useState } from 'react';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';

/** When a new entry was begun. One that is still blank at midnight is for the day on which it is filled in. */
export function useBegunAt(isBlank: boolean): Date {
  const [begunAt, setBegunAt] = useState(() => new Date());
  useResetAtMidnight(() => {
    if (isBlank) setBegunAt(new Date());
  });
  return begunAt;
}
