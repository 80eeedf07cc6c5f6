import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useSelector } from 'react-redux';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { ClientTabNavigator } from './ClientTabNavigator';
import { mainRoutes } from './mainRoutes';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

/** The signed-in app: the tabs, and the screens that open above them. */
export function MainStackNavigator() {
  // A phone still draws this stack for a moment while it slides away after the sign-out.
  const isSignedIn = useSelector(getCurrentUser) !== undefined;
  if (!isSignedIn) return null;
  return (
    <Navigator screenOptions={{ headerShown: false, animation: 'default' }}>
      <Screen name={structuredScreens.main.tabs.root} component={ClientTabNavigator} />
      {mainRoutes.map((route) => (
        <Screen key={route.name} {...route} />
      ))}
    </Navigator>
  );
}
