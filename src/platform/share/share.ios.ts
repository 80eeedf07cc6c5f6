import { File, Paths } from 'expo-file-system';
import { Share as System } from 'react-native';
import type { Share } from './types';

/** Writes the picture to a file, because mails leave out a picture that is a data URI. */
function toFile(picture: string): string {
  const [type = '', bytes = ''] = picture.replace('data:image/', '').split(';base64,');
  const file = new File(Paths.cache, `picture.${type}`);
  try {
    file.write(bytes, { encoding: 'base64' });
    return file.uri;
  } catch {
    // The phone's storage is full.
    return picture;
  }
}

export const share: Share = {
  async shareText(message, { title, picture } = {}) {
    const content = { message, url: picture && toFile(picture) };
    const { action } = await System.share(content, { subject: title });
    return action === System.dismissedAction ? 'dismissed' : 'shared';
  },
};
