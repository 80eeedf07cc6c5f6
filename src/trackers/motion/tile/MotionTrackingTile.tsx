import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { getAreMotionGoalsUnknown, getMotionTrackerHasFailed } from '@/trackers/motion/selectors';
import { MissingTile } from '@/trackers/tile/MissingTile';
import {
  TileCard,
  TileChevron,
  TileHeaderRow,
  TileIcon,
  type TileProps,
  TileTitle,
} from '@/trackers/tile/tileParts';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { MotionTracker } from './MotionTracker';

/** The tile's height without daily goals: whether there are any isn't known before the profile has loaded. */
const TILE_HEIGHT = 162;

const ids = testIDs.motionTracker.trackerTile;

/** Today's steps, on Today. Once loaded, they stay visible during saves and reloads. */
export function MotionTrackingTile({ isBeta, onPress }: TileProps) {
  const { t } = i18nService.useTranslation();
  const areGoalsUnknown = useSelector(getAreMotionGoalsUnknown);
  const hasFailed = useSelector(getMotionTrackerHasFailed);

  // Asks whether the goals are known, not whether a load is running. `hasFailed` is used in this
  // branch alone, so a failure after the goals are known doesn't replace the tile.
  if (areGoalsUnknown) {
    const title = t('trackers.motion.tracking');
    return <MissingTile habit="motion" title={title} height={TILE_HEIGHT} hasFailed={hasFailed} />;
  }
  return (
    <TileCard {...accessibilityProdOrQA({ testId: ids.container, accessible: false })}>
      <InlineButton onPress={withSingleTap(onPress)}>
        <TileHeaderRow>
          <TileIcon habit="motion" />
          <TileTitle testId={ids.title} isBeta={isBeta}>
            {t('trackers.motion.tracking')}
          </TileTitle>
          <TileChevron testId={ids.chevronRight} />
        </TileHeaderRow>
      </InlineButton>
      <MotionTracker main />
    </TileCard>
  );
}
