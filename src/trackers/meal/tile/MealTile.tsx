import { useSelector } from 'react-redux';
import { getNewMealTrackerIsEnabled } from '@/trackers/meal/selectors';
import type { TileProps } from '@/trackers/tile/tileParts';
import { MealNonTrackingTile } from './MealNonTrackingTile';
import { MealTrackingTile } from './MealTrackingTile';

/** The meals on Today. */
export function MealTile(props: TileProps) {
  const isEnabled = useSelector(getNewMealTrackerIsEnabled);
  return isEnabled ? <MealTrackingTile isMain {...props} /> : <MealNonTrackingTile {...props} />;
}
