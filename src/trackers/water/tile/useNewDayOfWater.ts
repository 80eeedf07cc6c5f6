import { useDispatch } from 'react-redux';
import { GET_WATER_PROFILE, RESET_WATER_LOGS } from '@/trackers/water/actions';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';

/** At midnight, takes the day's total back to 0 and loads the new day. */
export function useNewDayOfWater(): void {
  const dispatch = useDispatch();
  useResetAtMidnight(() => {
    dispatch(RESET_WATER_LOGS());
    dispatch(GET_WATER_PROFILE.TRIGGER());
  });
}
