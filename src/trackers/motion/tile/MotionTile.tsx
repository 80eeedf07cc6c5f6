import { useDispatch, useSelector } from 'react-redux';
import { GET_MOTION_PROFILE, RESET_MOTION_TRACKER } from '@/trackers/motion/actions';
import { getMotionTrackerIsActive } from '@/trackers/motion/selectors';
import type { TileProps } from '@/trackers/tile/tileParts';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { MotionTrackerDisabled } from './MotionTrackerDisabled';
import { MotionTrackingTile } from './MotionTrackingTile';

/** The tracker's place on Today. A member who never touched its switch is tracking. */
export function MotionTile(props: TileProps) {
  const dispatch = useDispatch();
  const isActive = useSelector(getMotionTrackerIsActive);

  // For all screens that show the day: Today stays built beneath them.
  useResetAtMidnight(() => {
    dispatch(RESET_MOTION_TRACKER());
    dispatch(GET_MOTION_PROFILE.TRIGGER());
  });

  if (isActive === undefined) return null;
  return isActive === false ? (
    <MotionTrackerDisabled {...props} />
  ) : (
    <MotionTrackingTile {...props} />
  );
}
