import type { StackNavigationOptions } from '@react-navigation/stack';

/** The chevron above the steps leads back. */
export const motionTrackerNavigationOptions: StackNavigationOptions = { headerShown: false };
