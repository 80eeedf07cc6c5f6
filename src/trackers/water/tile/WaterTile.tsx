import { useSelector } from 'react-redux';
import type { TileProps } from '@/trackers/tile/tileParts';
import { getWaterTrackerIsActive } from '@/trackers/water/selectors';
import { WaterNonTrackingTile } from './WaterNonTrackingTile';
import { WaterTrackingTile } from './WaterTrackingTile';

/** The tracker's place on Today. A member who never touched its switch is tracking. */
export function WaterTile(props: TileProps) {
  const isActive = useSelector(getWaterTrackerIsActive);
  if (isActive === undefined) return null;
  return isActive === false ? (
    <WaterNonTrackingTile {...props} />
  ) : (
    <WaterTrackingTile isMain {...props} />
  );
}
