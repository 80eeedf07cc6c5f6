import { useEffect, useState } from 'react';
import type { deviceFlag } from '@/core/storage/deviceFlag';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** Whether a suggestion was dealt with on this phone. One that is fulfilled when it first shows is settled at once. */
export function useSettled(flag: ReturnType<typeof deviceFlag>, isFulfilled = false) {
  const [isSettled, setIsSettled] = useState(false);

  const settle = () => {
    setIsSettled(true);
    flag.write(true);
  };
  const restore = useLatestHandler(async () => {
    if (await flag.read()) setIsSettled(true);
    if (isFulfilled) settle();
  });
  useEffect(() => {
    restore();
  }, []);

  return { isSettled, settle };
}
