import { Dimensions, StatusBar, useWindowDimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isIos } from '@/core/configuration/operatingSystem';

/** The window's size at start-up. Use `useScreenWidth` for what has to change when the phone is rotated. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

/** For sizes that are computed in code: a browser's window changes its width when the phone is rotated. */
export function useScreenWidth(): number {
  return useWindowDimensions().width;
}

/** 0 where nothing is known at start-up, as in a browser. */
export const statusBarHeight =
  (isIos() ? initialWindowMetrics?.insets.top : StatusBar.currentHeight) ?? 0;

/** The safe area's bottom inset at start-up: the home indicator or Android's navigation bar. 0 in a browser. */
export const bottomInset = initialWindowMetrics?.insets.bottom ?? 0;

/** The search bar of the recipe search. */
export const searchHeight = 48;

/** The tab bar inside a screen; the one at the bottom of the app is `tabBarHeight`. */
export const tabHeight = 48;
