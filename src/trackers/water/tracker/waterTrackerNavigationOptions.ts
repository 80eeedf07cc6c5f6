import type { StackNavigationOptions } from '@react-navigation/stack';

/** The chevron of the tile leads back. */
export const waterTrackerNavigationOptions: StackNavigationOptions = { headerShown: false };
