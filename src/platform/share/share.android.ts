import { Share as System } from 'react-native';
import type { Share } from './types';

export const share: Share = {
  async shareText(message, { title, picture } = {}) {
    if (!picture) {
      await System.share({ message, title }, { dialogTitle: title });
      return 'shared';
    }
    // React Native's sheet takes only a text, and Expo's only a file.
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
  },
};
