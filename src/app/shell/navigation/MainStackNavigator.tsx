import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { boundedCard } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { ClientTabNavigator } from './ClientTabNavigator';
import { mainRoutes } from './mainRoutes';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  animation: 'default',
  cardStyle: boundedCard,
};

/** The signed-in app: the tabs, and the screens that open above them. */
export function MainStackNavigator() {
  // Headers get their titles when the stack is drawn.
  i18nService.useTranslation();
  return (
    <Navigator screenOptions={screenOptions}>
      <Screen name={structuredScreens.main.tabs.root} component={ClientTabNavigator} />
      {mainRoutes.map((route) => (
        <Screen key={route.name} {...route} />
      ))}
    </Navigator>
  );
}
