import { useEffect } from 'react';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { appState } from '@/platform/appState/appState';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

const today = () => new Date().toDateString();

/** Calls back each time the phone's day has changed, while the component is mounted. */
export function useResetAtMidnight(callback: () => void): void {
  const onMidnight = useLatestHandler(callback);

  useEffect(() => {
    let day = today();
    let timer: ReturnType<typeof setTimeout>;
    const checkDay = () => {
      clearTimeout(timer);
      timer = setTimeout(checkDay, timeProcessing.getMidnightTime());
      // A timer may go off a moment early: then this midnight is still to come.
      if (day === today()) return;
      day = today();
      onMidnight();
    };
    checkDay();
    // Timers pause while the app is in the background, and the phone's time zone may change meanwhile.
    const stopListening = appState.onActive(checkDay);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, []);
}
