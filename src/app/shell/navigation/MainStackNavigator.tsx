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
  // An iPhone would keep a title's room free for the words beside a back button, which ours doesn't have.
  headerBackButtonDisplayMode: 'minimal',
  animation: 'default',
  // Unless it is named, a screen over a modal form counts as modal too, and an iPhone lays it down as a sheet.
  presentation: 'card',
  cardStyle: boundedCard,
};

/** Where a stack of its own opens here: its first screen. */
const firstScreens: Readonly<Partial<Record<string, string>>> = {
  [main.orderDetails.root]: main.orderDetails.main,
  [main.search.root]: main.search.nested.root,
};

/** An iPhone's swipe back takes such a stack away as a whole, so only the first screen may have it. */
function screenOptions({ route }: { route: RouteProp<ParamListBase> }): StackNavigationOptions {
  const first = firstScreens[route.name];
  const isFurther = first !== undefined && (getFocusedRouteNameFromRoute(route) ?? first) !== first;
  return isFurther ? { ...options, gestureEnabled: false } : options;
}

/** The signed-in app: the tabs, and the screens that open above them. */
export function MainStackNavigator() {
  // Headers get their titles when the stack is drawn.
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
