import { recordCall } from '@/platform/callLog/callLog';
import { askWithSheet } from '@/platform/links/actionSheet';
import type { Share } from './types';

/** Few browsers have a share sheet: here the member can take the text along. */
export const share: Share = {
  async shareText(message) {
    recordCall('share', 'shareText', message);
    if ((await askWithSheet(['Copy text', 'Cancel'])) !== 'Copy text') return 'dismissed';
    await navigator.clipboard.writeText(message);
    return 'shared';
  },
};
