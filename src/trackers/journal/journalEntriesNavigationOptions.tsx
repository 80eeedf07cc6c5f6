import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { View } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { colors } from '@/ui/theme/colors';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const emptySlot = { width: 44 };

export function journalEntriesNavigationOptions({
  navigation,
}: {
  navigation: StackNavigationProp<ParamListBase>;
}): StackNavigationOptions {
  return {
    headerShown: true,
    headerShadowVisible: false,
    headerStyle: { height: statusBarHeight + 54, backgroundColor: colors.white },
    headerTitleAlign: 'left',
    headerTitle: () => <HeaderTitle title={i18nService.t('journaling.header')} size="large" />,
    headerLeft: () => (
      <NavBarButton
        icon="Chevron-Left"
        size={28}
        large
        onPress={withSingleTap(() => navigation.goBack())}
      />
    ),
    headerRight: () => <View style={emptySlot} />,
  };
}
