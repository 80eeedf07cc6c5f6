import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { isIos } from '@/core/configuration/operatingSystem';
import { colors } from '@/ui/theme/colors';
import { statusBarHeight } from '@/ui/theme/screenMetrics';

/** The height that overlays at the bottom of the screen leave free for the app's tab bar. */
export const tabBarHeight = 49;

export const headerMarginTop = isIos() ? 0 : statusBarHeight;

/** How much closer to the edge the back button is on Android than on iOS. */
export const backButtonMarginAndroid = 13;

export const navbarBorder = { color: '#a7a7a7', elevation: 4 } as const;

export const headerConfig = {
  headerTintColor: colors.secondary,
  headerTitleStyle: { color: colors.black },
  headerStyle: { marginTop: headerMarginTop },
} satisfies StackNavigationOptions;

/** Without this, a card that fills the window would grow with its content in a browser, and wouldn't scroll. */
export const boundedCard = { flex: 1 } as const;

export const transparentContainerStyle = { backgroundColor: colors.transparent } as const;

export const transparentCardStyle = {
  backgroundColor: colors.transparent,
  opacity: 1,
  shadowOpacity: 0,
} as const;

export const transparentCard = {
  cardStyle: transparentCardStyle,
  cardStyleInterpolator: () => ({ containerStyle: transparentContainerStyle }),
} satisfies StackNavigationOptions;

/** A card that appears at once, without movement, dimming or shadow. */
export const overlay = {
  cardStyle: transparentCardStyle,
  cardStyleInterpolator: () => ({
    cardStyle: transparentContainerStyle,
    containerStyle: transparentContainerStyle,
    overlayStyle: transparentContainerStyle,
    shadowStyle: transparentContainerStyle,
  }),
} satisfies StackNavigationOptions;

export const defaultScreenOptions: StackNavigationOptions = {
  ...overlay,
  ...TransitionPresets.ModalSlideFromBottomIOS,
};

export const defaultScreenOptionsWithNoGestures: StackNavigationOptions = {
  gestureEnabled: false,
  ...defaultScreenOptions,
};

export const modalNavigationOptions: StackNavigationOptions = {
  ...defaultScreenOptionsWithNoGestures,
  ...TransitionPresets.ModalFadeTransition,
  headerShown: false,
  presentation: 'transparentModal',
  cardStyle: { ...transparentCardStyle, ...boundedCard },
};

export const commonSearchStackOptions: StackNavigationOptions = {
  // The card slides in before its content is rendered, so it has a background colour of its own.
  cardStyle: { ...transparentCardStyle, ...boundedCard, backgroundColor: colors.white },
};
