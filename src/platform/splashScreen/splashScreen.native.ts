import * as ExpoSplashScreen from 'expo-splash-screen';

ExpoSplashScreen.preventAutoHideAsync().catch(() => undefined);
ExpoSplashScreen.setOptions({ fade: true });

export const splashScreen = {
  hide: () => ExpoSplashScreen.hideAsync(),
};
