import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/** The back button in a tile's header, for a tracker's screen that has no navigation header. */
export function TileBackButton({ testId, onPress }: { testId: string; onPress: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <IconButton
      accessibilityLabel={t('common.accessibility.back')}
      onPress={withSingleTap(onPress)}
      {...accessibilityProps(testId)}
    >
      <Icon name="Chevron-Left" color={colors.lightGrey} />
    </IconButton>
  );
}
