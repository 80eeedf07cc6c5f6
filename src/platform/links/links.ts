import { recordCall } from '@/platform/callLog/callLog';
import { askWithSheet } from './actionSheet';
import type { Links } from './types';

export const links: Links = {
  open: async (address) => {
    recordCall('links', 'open', address);
    // A desktop browser has no dialler: there the record is all that happens.
    if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener');
  },
  chooseAction: askWithSheet,
};
