import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { Printing } from './types';

/** A page can't print a document of another site: the browser's own viewer does, in a new tab. */
export const printing: Printing = {
  async print(address) {
    recordSdkCall('printing', 'print', address);
    window.open(address, '_blank', 'noopener');
  },
};
