import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { BackButton, backHeader, type StackScreen } from '@/ui/headers/backHeader';
import { colors } from '@/ui/theme/colors';

export function motionEntriesNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return {
    ...backHeader(screen, i18nService.t('trackers.motion.history'), 'regular'),
    headerLeft: () => (
      <BackButton color={colors.regentGray} onPress={() => screen.navigation.pop()} />
    ),
  };
}
