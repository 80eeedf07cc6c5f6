import { useState } from 'react';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';

/** Returns when a new entry was begun. If it is still blank at midnight, it moves to the new day. */
export function useBegunAt(isBlank: boolean): Date {
  const [begunAt, setBegunAt] = useState(() => new Date());
  useResetAtMidnight(() => {
    if (isBlank) setBegunAt(new Date());
  });
  return begunAt;
}
