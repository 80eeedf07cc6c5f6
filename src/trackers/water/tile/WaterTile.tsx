import { useDispatch, useSelector } from 'react-redux';
import type { TileProps } from '@/trackers/tile/tileParts';
import { GET_WATER_PROFILE, RESET_WATER_LOGS } from '@/trackers/water/actions';
import { getWaterTrackerIsActive } from '@/trackers/water/selectors';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { WaterNonTrackingTile } from './WaterNonTrackingTile';
import { WaterTrackingTile } from './WaterTrackingTile';

/** The tracker's place on Today. A member who never touched its switch is tracking. */
export function WaterTile(props: TileProps) {
  const dispatch = useDispatch();
  const isActive = useSelector(getWaterTrackerIsActive);

  // For all screens that show the day: Today stays built beneath them.
  useResetAtMidnight(() => {
    dispatch(RESET_WATER_LOGS());
    dispatch(GET_WATER_PROFILE.TRIGGER());
  });

  if (isActive === undefined) return null;
  return isActive === false ? (
    <WaterNonTrackingTile {...props} />
  ) : (
    <WaterTrackingTile isMain {...props} />
  );
}
