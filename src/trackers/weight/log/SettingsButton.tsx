import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const Gear = styled(IconButton).attrs({ reach: 10 })`
  margin-right: ${({ theme }) => theme.spacer}px;
`;

/** At the right of the weight log's header. */
export function SettingsButton({ onPress }: { onPress: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <Gear
      accessibilityLabel={t('trackers.weight.settings.weightTrackerSettings')}
      onPress={withSingleTap(onPress)}
      {...unspokenTestProps(testIDs.weightGoal.settingsButton)}
    >
      <Icon name="Settings" color={colors.blackMineShaft} />
    </Gear>
  );
}
