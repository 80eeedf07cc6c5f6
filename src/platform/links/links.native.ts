// biome-ignore lint/correctness/useReactNativePlatformComponents: `chooseAction` is only called on iOS
import { ActionSheetIOS, Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  open: async (address) => {
    await Linking.openURL(address);
  },
  canOpen: (address) => Linking.canOpenURL(address),
  openSettings: () => Linking.openSettings(),
  openSystemSettings: () => Linking.sendIntent('android.settings.SETTINGS'),
  getLaunchLink: () => Linking.getInitialURL(),
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  chooseAction: (options) =>
    new Promise((resolve) => {
      ActionSheetIOS.showActionSheetWithOptions(
        { options: [...options], cancelButtonIndex: options.length - 1 },
        (index) => resolve(options[index]),
      );
    }),
};
