import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { LoginScreen } from '@/app/session/login/LoginScreen';
import { boundedCard } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

const Stack = createStackNavigator();

const authStackDefaultScreenOptions: StackNavigationOptions = {
  animation: 'default',
  gestureEnabled: false,
  headerShown: false,
  cardStyle: boundedCard,
};

/** How the root stack shows this one: a sign-out goes forward, too. */
export const authStackNavigationOptions: StackNavigationOptions = {
  animationTypeForReplace: 'push',
};

export function AuthStackNavigator() {
  return (
    <Stack.Navigator screenOptions={authStackDefaultScreenOptions}>
      <Stack.Screen name={structuredScreens.auth.login} component={LoginScreen} />
    </Stack.Navigator>
  );
}
