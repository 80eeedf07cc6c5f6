import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { View } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { colors } from '@/ui/theme/colors';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import { withSingleTap } from '@/ui/touch/withSingleTap';

interface Screen {
  navigation: StackNavigationProp<ParamListBase>;
}

const titleStyle = { textAlign: 'center' } as const;
const backButtonStyle = { marginLeft: 8 };
/** As wide as the back button, so that the title stands in the middle. */
const emptySlot = { width: 44 };

export function BackButton({ onPress }: { onPress: () => void }) {
  return (
    <NavBarButton
      icon="Chevron-Left"
      size={28}
      color={colors.blackMineShaft}
      large
      style={backButtonStyle}
      onPress={withSingleTap(onPress)}
    />
  );
}

function weightHeader({ navigation }: Screen, title: string): StackNavigationOptions {
  return {
    headerShown: true,
    headerShadowVisible: false,
    headerStyle: { height: statusBarHeight + 54, backgroundColor: colors.white },
    headerTitleAlign: 'center',
    headerTitle: () => (
      <HeaderTitle title={title} size="medium" numberOfLines={2} style={titleStyle} />
    ),
    headerLeft: () => <BackButton onPress={() => navigation.pop()} />,
    headerRight: () => <View style={emptySlot} />,
  };
}

export function weightLogNavigationOptions(screen: Screen) {
  return weightHeader(screen, i18nService.t('trackers.weight.weightTracker'));
}

export function weightLogSettingsNavigationOptions(screen: Screen) {
  return weightHeader(screen, i18nService.t('trackers.weight.settings.weightTrackerSettings'));
}
