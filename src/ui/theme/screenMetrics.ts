import { Dimensions, StatusBar, useWindowDimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isIos } from '@/core/configuration/operatingSystem';

/** The window as it was at start-up; what has to follow a turned phone uses `useScreenWidth`. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

/** For what is drawn by numbers: a browser's window changes its width when the phone is turned. */
export function useScreenWidth(): number {
  return useWindowDimensions().width;
}

/** 0 where nothing is known at start-up, as in a browser. */
export const statusBarHeight =
  (isIos() ? initialWindowMetrics?.insets.top : StatusBar.currentHeight) ?? 0;

/** Of the bar at the lower edge that leads home. It is 0 in a browser, too. */
export const bottomInset = initialWindowMetrics?.insets.bottom ?? 0;

/** The search bar of the recipe search. */
export const searchHeight = 48;

/** The tab bar inside a screen; the one at the bottom of the app is `tabBarHeight`. */
export const tabHeight = 48;
