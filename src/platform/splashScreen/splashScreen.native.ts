import * as ExpoSplashScreen from 'expo-splash-screen';
import { Platform } from 'react-native';

export const splashScreen = {
  /** To be called before the first drawing, with which a phone takes the splash screen away by itself. */
  keep() {
    ExpoSplashScreen.preventAutoHideAsync().catch(() => undefined);
    // Android fades by itself. Asked to, Android 12 and 13 keep it for good once the member has left the app beneath it.
    if (Platform.OS === 'ios') ExpoSplashScreen.setOptions({ fade: true });
  },
  hide: () => ExpoSplashScreen.hideAsync(),
};
