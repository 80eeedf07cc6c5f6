import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { ProfileStackNavigator } from '@/profile/tab/ProfileStackNavigator';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { bottomTabsOptionsFactory } from './bottomTabsOptionsFactory';
import { HomeStackNavigator } from './HomeStackNavigator';

const { Navigator, Screen } = createBottomTabNavigator<ParamListBase>();
const { clientHome, verdalo, orders, profile } = structuredScreens.main.tabs;

/** Recipes and orders are not part of the app yet. */
function EmptyTab() {
  return <SafeScreenContainer />;
}

export function ClientTabNavigator() {
  return (
    <Navigator screenOptions={({ route }) => bottomTabsOptionsFactory(route)}>
      <Screen name={clientHome.root} component={HomeStackNavigator} />
      <Screen name={verdalo.root} component={EmptyTab} />
      <Screen name={orders.root} component={EmptyTab} />
      <Screen name={profile.root} component={ProfileStackNavigator} />
    </Navigator>
  );
}
