import { useDispatch } from 'react-redux';
import { GET_NEW_MEAL_TRACKER, RESET_MEAL_LOGS } from '@/trackers/meal/actions';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';

/** At midnight, empties today's meals and loads the new day. */
export function useNewDayOfMeals(): void {
  const dispatch = useDispatch();
  useResetAtMidnight(() => {
    dispatch(RESET_MEAL_LOGS());
    dispatch(GET_NEW_MEAL_TRACKER.TRIGGER());
  });
}
