import { i18nService } from '@/core/i18n/i18nService';
import { TileBackButton } from '@/trackers/tile/TileBackButton';
import {
  TileChevron,
  TileHeaderRow,
  TileIcon,
  type TileProps,
  TileTitle,
} from '@/trackers/tile/tileParts';
import { IconButton } from '@/ui/buttons/IconButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const ids = testIDs.waterTracker;

/** On Today, its chevron opens the tracker's screen. On that screen, the chevron leads back. */
export function WaterTileHeader({ isMain, isBeta, onPress }: TileProps & { isMain: boolean }) {
  const { t } = i18nService.useTranslation();
  const title = t('trackers.hydration.hydration');
  return (
    <TileHeaderRow>
      {!isMain && <TileBackButton testId={ids.chevronLeftButton} onPress={onPress} />}
      <TileIcon habit="water" />
      <TileTitle role="heading" testId={ids.tile.title} isBeta={isBeta}>
        {title}
      </TileTitle>
      {isMain && (
        <IconButton
          accessibilityLabel={title}
          onPress={withSingleTap(onPress)}
          {...accessibilityProps(ids.chevronRightButton)}
        >
          <TileChevron />
        </IconButton>
      )}
    </TileHeaderRow>
  );
}
