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

/** Options for the root stack: a sign-out replaces the app with the login screen, animated as a push. */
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
