/*
 * Renders the title row of the motion tracker's details and one block beneath it: the tracker, a
 * loading placeholder or a failure notice. Two store selectors choose the block, and a retry
 * dispatches `CREATE_MOTION_PROFILE`. The back button calls the navigation's `goBack`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { CREATE_MOTION_PROFILE } from '@/trackers/motion/actions';
import { getAreMotionGoalsUnknown, getMotionTrackerHasFailed } from '@/trackers/motion/selectors';
import { MotionTracker } from '@/trackers/motion/tile/MotionTracker';
import { TileBackButton } from '@/trackers/tile/TileBackButton';
import { TileHeaderRow, TileIcon, TileTitle } from '@/trackers/tile/tileParts';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { SkeletonLoading } from '@/ui/loading/SkeletonLoading';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';

const ids = testIDs.motionTracker.trackerTile;

/** About as high as the steps, two daily goals and the note, to limit the layout shift on loading. */
const placeStyle = { height: 372, marginTop: 16 };

export function MotionTrackerDetailsHeader() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useNavigation();
  const hasFailed = useSelector(getMotionTrackerHasFailed);
  const areGoalsUnknown = useSelector(getAreMotionGoalsUnknown);
  // The three conditions exclude each other and cover both flags, so one block shows at a time.
  // Known goals win over a failure: the tracker stays even while `hasFailed` is true. Placeholder
  // and failure notice share `placeStyle`, so switching between them keeps the reserved height.
  return (
    <>
      <TileHeaderRow>
        <TileBackButton testId={ids.chevronLeft} onPress={goBack} />
        <TileIcon habit="motion" />
        <TileTitle role="heading" testId={ids.title}>
          {t('trackers.motion.tracking')}
        </TileTitle>
      </TileHeaderRow>
      {!areGoalsUnknown && <MotionTracker main={false} />}
      {areGoalsUnknown && !hasFailed && <SkeletonLoading style={placeStyle} />}
      {areGoalsUnknown && hasFailed && (
        <NotLoaded style={placeStyle} onRetry={() => dispatch(CREATE_MOTION_PROFILE())} />
      )}
    </>
  );
}
