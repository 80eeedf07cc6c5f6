import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { View } from 'react-native';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { colors } from '@/ui/theme/colors';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { HeaderTitle } from './HeaderTitle';

export interface StackScreen {
  navigation: StackNavigationProp<ParamListBase>;
}

const titleStyle = { textAlign: 'center' } as const;
const backButtonStyle = { marginLeft: 8 };
/** As wide as the back button, so that the title stands in the middle. */
const emptySlot = { width: 44 };

interface BackButtonProps {
  color?: string;
  onPress: () => void;
}

export function BackButton({ color = colors.blackMineShaft, onPress }: BackButtonProps) {
  return (
    <NavBarButton
      icon="Chevron-Left"
      size={28}
      color={color}
      large
      style={backButtonStyle}
      onPress={withSingleTap(onPress)}
    />
  );
}

/** The navigation header of most screens that open over another: a back button and a centred title. */
export function backHeader(
  { navigation }: StackScreen,
  title: string,
  size: 'medium' | 'regular' | 'large' = 'medium',
): StackNavigationOptions {
  return {
    headerShown: true,
    headerShadowVisible: false,
    headerStyle: { height: statusBarHeight + 54, backgroundColor: colors.white },
    headerTitleAlign: 'center',
    // Without this, a tab's stack would remove the title's left margin, but not the right one.
    headerTitleContainerStyle: {},
    headerTitle: () => (
      <HeaderTitle
        title={title}
        size={size}
        lineHeight={size === 'large' ? 'regular' : 'small'}
        numberOfLines={2}
        style={titleStyle}
      />
    ),
    headerLeft: () => <BackButton onPress={() => navigation.pop()} />,
    headerRight: () => <View style={emptySlot} />,
  };
}

/** Like `backHeader`, with a grey back button. */
export function greyBackHeader(screen: StackScreen, title: string): StackNavigationOptions {
  return {
    ...backHeader(screen, title, 'regular'),
    headerLeft: () => (
      <BackButton color={colors.regentGray} onPress={() => screen.navigation.pop()} />
    ),
  };
}

/** Like `backHeader`, with a large title beside the back button. */
export function leftTitleHeader(screen: StackScreen, title: string): StackNavigationOptions {
  return {
    ...backHeader(screen, title),
    headerTitleAlign: 'left',
    // With this line height, two lines of the title fit into the header.
    headerTitle: () => <HeaderTitle title={title} size="large" lineHeight="regular" />,
  };
}
