import type { StackNavigationOptions } from '@react-navigation/stack';
import { defaultScreenOptionsWithNoGestures } from '@/ui/navigation/stackOptions';

export const rootStackNavigationOptions: StackNavigationOptions = {
  ...defaultScreenOptionsWithNoGestures,
  // In browsers, React Navigation animates no transition unless this is set.
  animation: 'default',
  headerShown: false,
  presentation: 'transparentModal',
};

export const mainStackNavigationOptions: StackNavigationOptions = {
  ...rootStackNavigationOptions,
  animationTypeForReplace: 'pop',
};
