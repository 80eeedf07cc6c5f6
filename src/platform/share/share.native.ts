import { Platform, Share as System } from 'react-native';
import type { Share } from './types';

export const share: Share = {
  // On Android, React Native's sheet takes only a text, and Expo's only a file.
  takesPictures: Platform.OS === 'ios',

  async shareText(message, { title, picture } = {}) {
    const { action } = await System.share(
      { message, title, url: picture },
      { subject: title, dialogTitle: title },
    );
    return action === System.dismissedAction ? 'dismissed' : 'shared';
  },
};
