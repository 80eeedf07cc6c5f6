import { useEffect, useRef, useState } from 'react';
import type { deviceFlag } from '@/core/storage/deviceFlag';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

type Flag = ReturnType<typeof deviceFlag>;

/** What earlier visits have read: the next one draws its suggestions at once, or none, and nothing moves. */
const lastKnown = new WeakMap<Flag, boolean>();

/**
 * Whether a suggestion was dealt with on this phone; undefined until that is first read. One that is fulfilled when it
 * first shows is settled at once.
 */
export function useSettled(flag: Flag, isFulfilled = false) {
  const [isSettled, setIsSettled] = useState(() => isFulfilled || lastKnown.get(flag));
  const isAnswered = useRef(false);

  const keep = (value: boolean) => {
    lastKnown.set(flag, value);
    setIsSettled(value);
  };
  const settle = () => {
    isAnswered.current = true;
    keep(true);
    flag.write(true);
  };
  const restore = useLatestHandler(async () => {
    const wasSettled = Boolean(await flag.read());
    if (isFulfilled) settle();
    else if (!isAnswered.current) keep(wasSettled);
  });
  useEffect(() => {
    restore();
  }, []);

  return { isSettled, settle };
}
