import { Share as System } from 'react-native';
import type { Share } from './types';

export const share: Share = {
  async shareText(message) {
    const { action } = await System.share({ message });
    return action === System.dismissedAction ? 'dismissed' : 'shared';
  },
};
