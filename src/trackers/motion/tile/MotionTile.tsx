import { useSelector } from 'react-redux';
import { getMotionTrackerIsActive } from '@/trackers/motion/selectors';
import type { TileProps } from '@/trackers/tile/tileParts';
import { MotionTrackerDisabled } from './MotionTrackerDisabled';
import { MotionTrackingTile } from './MotionTrackingTile';

/** The tracker's place on Today. A member who never touched its switch is tracking. */
export function MotionTile(props: TileProps) {
  const isActive = useSelector(getMotionTrackerIsActive);
  if (isActive === undefined) return null;
  return isActive === false ? (
    <MotionTrackerDisabled {...props} />
  ) : (
    <MotionTrackingTile {...props} />
  );
}
