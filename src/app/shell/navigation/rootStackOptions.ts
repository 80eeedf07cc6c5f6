import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultScreenOptionsWithNoGestures } from '@/ui/navigation/stackOptions';

export const rootStackNavigationOptions: StackNavigationOptions = {
  ...defaultScreenOptionsWithNoGestures,
  // Browsers change screens without a transition unless one is asked for.
  animation: 'default',
  headerShown: false,
  presentation: 'transparentModal',
};

export const mainStackNavigationOptions: StackNavigationOptions = {
  ...rootStackNavigationOptions,
  animationTypeForReplace: 'pop',
};
