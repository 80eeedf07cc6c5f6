/*
 * Builds the bottom tab bar, in which each of the four tabs holds a stack of its own. The height
 * of the bar is worked out here, from the labels and the safe area, and passed with the route to
 * the options factory.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18nService } from '@/core/i18n/i18nService';
import { memoizedScreenOptions } from '@/ui/navigation/memoizedScreenOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { bottomTabsOptionsFactory } from './bottomTabsOptionsFactory';
import { HomeStackNavigator } from './HomeStackNavigator';
import { OrdersStackNavigator } from './OrdersStackNavigator';
import { ProfileStackNavigator } from './ProfileStackNavigator';
import { hasPhrase } from './tabs';
import { VerdaloStackNavigator } from './VerdaloStackNavigator';

const { Navigator, Screen } = createBottomTabNavigator<ParamListBase>();
const { clientHome, verdalo, orders, profile } = structuredScreens.main.tabs;

/** Holds a label of two lines. */
const TWO_LINE_HEIGHT = 60;

export function ClientTabNavigator() {
  const { bottom } = useSafeAreaInsets();
  // The result isn't used: the hook is called so that a change of language renders the bar again
  // and hasPhrase() is asked anew.
  i18nService.useTranslation();
  // A bottom inset of 34 gives a height of 94; with undefined, no height is prescribed here.
  const barHeight = hasPhrase() ? TWO_LINE_HEIGHT + bottom : undefined;
  return (
    <Navigator
      screenOptions={memoizedScreenOptions(({ route }) =>
        bottomTabsOptionsFactory(route, barHeight),
      )}
    >
      <Screen name={clientHome.root} component={HomeStackNavigator} />
      <Screen name={verdalo.root} component={VerdaloStackNavigator} />
      <Screen name={orders.root} component={OrdersStackNavigator} />
      <Screen name={profile.root} component={ProfileStackNavigator} />
    </Navigator>
  );
}
