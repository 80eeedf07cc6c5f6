import { useSelector } from 'react-redux';
import type { TileProps } from '@/trackers/tile/tileParts';
import { useNewDay } from '@/trackers/tile/useNewDay';
import { GET_WATER_PROFILE, RESET_WATER_LOGS } from '@/trackers/water/actions';
import { getWaterTrackerIsActive } from '@/trackers/water/selectors';
import { WaterNonTrackingTile } from './WaterNonTrackingTile';
import { WaterTrackingTile } from './WaterTrackingTile';

/** The water tile on Today, or an invitation if the tracker is switched off. An untouched switch counts as on. */
export function WaterTile(props: TileProps) {
  const isActive = useSelector(getWaterTrackerIsActive);
  useNewDay(RESET_WATER_LOGS, GET_WATER_PROFILE.TRIGGER);

  if (isActive === undefined) return null;
  return isActive === false ? (
    <WaterNonTrackingTile {...props} />
  ) : (
    <WaterTrackingTile isMain {...props} />
  );
}
