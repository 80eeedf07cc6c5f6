import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { BackButton, leftTitleHeader, type StackScreen } from '@/ui/headers/backHeader';

export function orderReturnNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return {
    ...leftTitleHeader(screen, i18nService.t('returnDetails.returnDetails')),
    headerLeft: () => <BackButton onPress={() => screen.navigation.popToTop()} />,
  };
}
