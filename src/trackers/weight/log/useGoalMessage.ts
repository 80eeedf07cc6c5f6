import { useState } from 'react';
import {
  getWeightGoalMessageIsActiveFromStorage,
  getWeightGoalMessageWasShowedFromStorage,
  setWeightGoalMessageIsActiveToStorage,
  setWeightGoalMessageWasShowedToStorage,
} from '@/trackers/weight/deviceFlags';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';

/**
 * The congratulation on the goal weight. It outlasts a restart of the app, and goes when the member closes it or has
 * the log open at midnight.
 */
export function useGoalMessage() {
  const [isShown, setIsShown] = useState(false);
  const [actions] = useState(() => ({
    restore: () => setIsShown(getWeightGoalMessageIsActiveFromStorage() === true),
    /** Shows the message only once for each goal. Saving another goal in the settings allows the next. */
    congratulate: () => {
      if (getWeightGoalMessageWasShowedFromStorage()) return;
      setIsShown(true);
      setWeightGoalMessageIsActiveToStorage(true);
      setWeightGoalMessageWasShowedToStorage(true);
    },
    dismiss: () => {
      setIsShown(false);
      setWeightGoalMessageIsActiveToStorage(false);
    },
  }));
  useResetAtMidnight(actions.dismiss);
  return { isShown, ...actions };
}
