import { askWithSheet } from '@/platform/links/actionSheet';
import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { Share } from './types';

function save(picture: string, name: string) {
  Object.assign(document.createElement('a'), { href: picture, download: name }).click();
}

/** Few browsers have a share sheet. Here the member can copy the text or save the picture instead. */
export const share: Share = {
  async shareText(message, { title = '', picture } = {}) {
    recordSdkCall('share', 'shareText', message, title, picture);
    const choice = await askWithSheet([
      'Copy text',
      ...(picture ? ['Save picture'] : []),
      'Cancel',
    ]);
    if (choice === 'Copy text') await navigator.clipboard.writeText(message);
    else if (choice === 'Save picture' && picture) save(picture, title);
    else return 'dismissed';
    return 'shared';
  },
};
