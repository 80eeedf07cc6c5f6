import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { ClientTabNavigator } from './ClientTabNavigator';
import { mainRoutes } from './mainRoutes';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

/** The signed-in app: the tabs, and the screens that open above them. */
export function MainStackNavigator() {
  return (
    <Navigator screenOptions={{ headerShown: false, animation: 'default' }}>
      <Screen name={structuredScreens.main.tabs.root} component={ClientTabNavigator} />
      {mainRoutes.map((route) => (
        <Screen key={route.name} {...route} />
      ))}
    </Navigator>
  );
}
