import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { NavigationState } from '@react-navigation/native';
import type { ViewStyle } from 'react-native';
import { colors } from '@/ui/theme/colors';

/** Once it has slid away. Phones ignore these properties, which React Native doesn't know. */
export const invisible = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '500ms',
} as ViewStyle;

interface TopTab {
  navigation: { getState: () => NavigationState };
  route: { key: string };
}

/** How a top-tab navigator under a pill bar shows its screens. */
export function topTabOptions({ navigation, route }: TopTab): MaterialTopTabNavigationOptions {
  // Not `isFocused`: tabs that are first drawn beneath another screen would all stay invisible.
  const { routes, index } = navigation.getState();
  const isChosen = routes[index]?.key === route.key;
  return {
    swipeEnabled: false,
    // The other tab stands beside this one: in a browser the Tab key would walk into it.
    sceneStyle: [{ backgroundColor: colors.white }, !isChosen && invisible],
  };
}
