import { useDispatch, useSelector } from 'react-redux';
import { GET_NEW_MEAL_TRACKER, RESET_MEAL_LOGS } from '@/trackers/meal/actions';
import { getNewMealTrackerIsEnabled } from '@/trackers/meal/selectors';
import type { TileProps } from '@/trackers/tile/tileParts';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { MealNonTrackingTile } from './MealNonTrackingTile';
import { MealTrackingTile } from './MealTrackingTile';

/** The meals on Today. */
export function MealTile(props: TileProps) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(getNewMealTrackerIsEnabled);

  // For all screens that show the day: Today stays built beneath them.
  useResetAtMidnight(() => {
    dispatch(RESET_MEAL_LOGS());
    dispatch(GET_NEW_MEAL_TRACKER.TRIGGER());
  });

  return isEnabled ? <MealTrackingTile isMain {...props} /> : <MealNonTrackingTile {...props} />;
}
