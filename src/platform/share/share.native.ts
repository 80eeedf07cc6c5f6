import { Platform, Share as System } from 'react-native';
import type { Share } from './types';

export const share: Share = {
  async shareText(message, { title, picture } = {}) {
    // On Android, React Native's sheet takes only a text, and Expo's only a file.
    if (picture && Platform.OS === 'android') {
      const { default: sheet } = await import('react-native-share');
      const { success } = await sheet.open({
        message,
        title,
        subject: title,
        url: picture,
        // The only folder that the package may hand to other apps.
        useInternalStorage: true,
        failOnCancel: false,
      });
      return success ? 'shared' : 'dismissed';
    }
    const { action } = await System.share(
      { message, title, url: picture },
      { subject: title, dialogTitle: title },
    );
    return action === System.dismissedAction ? 'dismissed' : 'shared';
  },
};
