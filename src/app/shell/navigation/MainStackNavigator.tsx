import {
  getFocusedRouteNameFromRoute,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { boundedCard } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { ClientTabNavigator } from './ClientTabNavigator';
import { mainRoutes } from './mainRoutes';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

const { main } = structuredScreens;

const options: StackNavigationOptions = {
  headerShown: false,
  // iOS would reserve part of the title's width for a text beside the back button, which our back button doesn't have.
  headerBackButtonDisplayMode: 'minimal',
  animation: 'default',
  // Without an explicit presentation, a screen that opens over a modal form becomes modal too, and iOS shows it as a
  // sheet.
  presentation: 'card',
  cardStyle: boundedCard,
};

/** Nested stacks, each with its first screen. */
const firstScreens: Readonly<Partial<Record<string, string>>> = {
  [main.orderDetails.root]: main.orderDetails.main,
  [main.search.root]: main.search.nested.root,
};

/** On iOS, this stack's swipe back closes a nested stack as a whole, so it only works on that stack's first screen. */
function screenOptions({ route }: { route: RouteProp<ParamListBase> }): StackNavigationOptions {
  const first = firstScreens[route.name];
  const isFurther = first !== undefined && (getFocusedRouteNameFromRoute(route) ?? first) !== first;
  return isFurther ? { ...options, gestureEnabled: false } : options;
}

/** The signed-in app: the tabs, and the screens that open above them. */
export function MainStackNavigator() {
  // Subscribes to language changes: header titles are translated on render.
  i18nService.useTranslation();
  return (
    <Navigator screenOptions={screenOptions}>
      <Screen name={main.tabs.root} component={ClientTabNavigator} />
      {mainRoutes.map((route) => (
        <Screen key={route.name} {...route} />
      ))}
    </Navigator>
  );
}
