import { useEffect, useEffectEvent } from 'react';
import { timeProcessing } from '@/core/dates/timeProcessing';

/** Calls back at each local midnight while the component is mounted. */
export function useResetAtMidnight(callback: () => void): void {
  const onMidnight = useEffectEvent(callback);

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
