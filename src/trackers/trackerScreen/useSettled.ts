import { useEffect, useState } from 'react';
import type { deviceFlag } from '@/core/storage/deviceFlag';

/** Whether a suggestion was dealt with on this phone. One that is fulfilled when it first shows is settled at once. */
export function useSettled(flag: ReturnType<typeof deviceFlag>, isFulfilled = false) {
  const [isSettled, setIsSettled] = useState(() => isFulfilled || flag.read() === true);
  const settle = () => {
    setIsSettled(true);
    flag.write(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is fulfilled later stays until the next visit
  useEffect(() => {
    if (isFulfilled) flag.write(true);
  }, []);

  return { isSettled, settle };
}
