import { useSelector } from 'react-redux';
import { GET_MOTION_PROFILE, RESET_MOTION_TRACKER } from '@/trackers/motion/actions';
import { getMotionTrackerIsActive } from '@/trackers/motion/selectors';
import type { TileProps } from '@/trackers/tile/tileParts';
import { useNewDay } from '@/trackers/tile/useNewDay';
import { MotionTrackerDisabled } from './MotionTrackerDisabled';
import { MotionTrackingTile } from './MotionTrackingTile';

/** The motion tile on Today, or an invitation if the tracker is switched off. An untouched switch counts as on. */
export function MotionTile(props: TileProps) {
  const isActive = useSelector(getMotionTrackerIsActive);
  useNewDay(RESET_MOTION_TRACKER, GET_MOTION_PROFILE.TRIGGER);

  if (isActive === undefined) return null;
  return isActive === false ? (
    <MotionTrackerDisabled {...props} />
  ) : (
    <MotionTrackingTile {...props} />
  );
}
