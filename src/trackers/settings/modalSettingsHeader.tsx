import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/** For settings that slide in from the bottom and have a Close button instead of a back button. */
export function modalSettingsHeader(screen: StackScreen, title: string): StackNavigationOptions {
  return {
    ...backHeader(screen, title),
    presentation: 'modal',
    ...TransitionPresets.ModalSlideFromBottomIOS,
    headerLeft: () => (
      <NavBarButton
        icon="Close"
        size={22}
        color={colors.regentGray}
        large
        accessibilityLabel={i18nService.t('common.close')}
        onPress={withSingleTap(() => screen.navigation.pop())}
      />
    ),
  };
}
