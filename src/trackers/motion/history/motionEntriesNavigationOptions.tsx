import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { BackButton, backHeader, type StackScreen } from '@/ui/headers/backHeader';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { colors } from '@/ui/theme/colors';

export function motionEntriesNavigationOptions(screen: StackScreen): StackNavigationOptions {
  const title = i18nService.t('trackers.motion.history');
  return {
    ...backHeader(screen, title),
    headerTitle: () => <HeaderTitle title={title} size="regular" />,
    headerLeft: () => (
      <BackButton color={colors.regentGray} onPress={() => screen.navigation.pop()} />
    ),
  };
}
