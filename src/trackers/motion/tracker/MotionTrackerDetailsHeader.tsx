import { i18nService } from '@/core/i18n/i18nService';
import { MotionTracker } from '@/trackers/motion/tile/MotionTracker';
import { TileBackButton } from '@/trackers/tile/TileBackButton';
import { TileHeaderRow, TileIcon, TileTitle } from '@/trackers/tile/tileParts';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';

const ids = testIDs.motionTracker.trackerTile;

export function MotionTrackerDetailsHeader() {
  const { t } = i18nService.useTranslation();
  const { goBack } = useNavigation();
  return (
    <>
      <TileHeaderRow>
        <TileBackButton testId={ids.chevronLeft} onPress={goBack} />
        <TileIcon habit="motion" />
        <TileTitle role="heading" testId={ids.title}>
          {t('trackers.motion.tracking')}
        </TileTitle>
      </TileHeaderRow>
      <MotionTracker main={false} />
    </>
  );
}
