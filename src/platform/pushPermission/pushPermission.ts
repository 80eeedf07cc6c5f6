import { recordCall } from '@/platform/callLog/callLog';
import type { PushPermission } from './types';

export const pushPermission: PushPermission = {
  async request() {
    recordCall('pushPermission', 'request');
    return 'AUTHORIZED';
  },
};
