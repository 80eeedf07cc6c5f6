import { File, Paths } from 'expo-file-system';
import { Platform, Share as System } from 'react-native';
import type { Share } from './types';

/** An iPhone's mails leave a picture out that comes as mere data. */
function toFile(picture: string): string {
  const [type = '', bytes = ''] = picture.replace('data:image/', '').split(';base64,');
  const file = new File(Paths.cache, `picture.${type}`);
  try {
    file.write(bytes, { encoding: 'base64' });
    return file.uri;
  } catch {
    // The phone is full.
    return picture;
  }
}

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
      { message, title, url: picture && toFile(picture) },
      { subject: title, dialogTitle: title },
    );
    return action === System.dismissedAction ? 'dismissed' : 'shared';
  },
};
