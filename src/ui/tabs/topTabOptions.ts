import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { ViewStyle } from 'react-native';
import { colors } from '@/ui/theme/colors';

/** Once it has slid away. Phones ignore these properties, which React Native doesn't know. */
const invisible = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '500ms',
} as ViewStyle;

/** How a top-tab navigator under a pill bar shows its screens. */
export function topTabOptions({
  navigation,
}: {
  navigation: { isFocused: () => boolean };
}): MaterialTopTabNavigationOptions {
  return {
    swipeEnabled: false,
    // The other tab stands beside this one: in a browser the Tab key would walk into it.
    sceneStyle: [{ backgroundColor: colors.white }, !navigation.isFocused() && invisible],
  };
}
