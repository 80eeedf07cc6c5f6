import { useEffect, useState } from 'react';
import type { deviceFlag } from '@/core/storage/deviceFlag';

/** Tells whether a suggestion was dealt with on this phone. One that is fulfilled on mount counts as settled. */
export function useSettled(flag: ReturnType<typeof deviceFlag>, isFulfilled = false) {
  const [isSettled, setIsSettled] = useState(() => isFulfilled || flag.read() === true);
  const settle = () => {
    setIsSettled(true);
    flag.write(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a suggestion fulfilled later stays until the next visit
  useEffect(() => {
    if (isFulfilled) flag.write(true);
  }, []);

  return { isSettled, settle };
}
