import * as ExpoSplashScreen from 'expo-splash-screen';
import { Platform } from 'react-native';

export const splashScreen = {
  /** Call this before the first render, at which a phone would hide the splash screen by itself. */
  keep() {
    ExpoSplashScreen.preventAutoHideAsync().catch(() => undefined);
    // Android fades the splash screen out by itself. With this option, Android 12 and 13 keep it for good if the member
    // has left the app while it showed.
    if (Platform.OS === 'ios') ExpoSplashScreen.setOptions({ fade: true });
  },
  hide: () => ExpoSplashScreen.hideAsync(),
};
