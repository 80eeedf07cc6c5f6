import { useEffect, useState } from 'react';
import type { deviceFlag } from '@/core/storage/deviceFlag';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** Whether a suggestion was dealt with on this phone. One that is fulfilled when it first shows is settled at once. */
export function useSettled(flag: ReturnType<typeof deviceFlag>, isFulfilled = false) {
  const [isSettled, setIsSettled] = useState(false);

  // Storage that fails costs no more than seeing the suggestion again.
  const settle = () => {
    setIsSettled(true);
    flag.write(true).catch(() => {});
  };
  const restore = useLatestHandler(async () => {
    if (await flag.read()) setIsSettled(true);
    if (isFulfilled) settle();
  });
  useEffect(() => {
    restore().catch(() => {});
  }, []);

  return { isSettled, settle };
}
