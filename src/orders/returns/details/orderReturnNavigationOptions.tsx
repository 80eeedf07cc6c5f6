import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { BackButton, backHeader, type StackScreen } from '@/ui/headers/backHeader';

export function orderReturnNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return {
    ...backHeader(screen, i18nService.t('returnDetails.returnDetails'), 'regular'),
    headerTitleAlign: 'left',
    headerLeft: () => <BackButton onPress={() => screen.navigation.popToTop()} />,
  };
}
