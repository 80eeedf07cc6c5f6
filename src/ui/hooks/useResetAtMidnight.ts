import { useEffect } from 'react';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** Calls back at each local midnight while the component is mounted. */
export function useResetAtMidnight(callback: () => void): void {
  const onMidnight = useLatestHandler(callback);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const waitForMidnight = () => {
      const midnight = timeProcessing.getTomorrowsDateAtMidnight().getTime();
      timer = setTimeout(() => {
        // A timer may go off a moment early: then this midnight is still to come.
        if (Date.now() >= midnight) onMidnight();
        waitForMidnight();
      }, timeProcessing.getMidnightTime());
    };
    waitForMidnight();
    return () => clearTimeout(timer);
  }, []);
}
