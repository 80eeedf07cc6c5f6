import { SECRET_PREFIX } from '@/platform/secureStore/secureStore';
import type { FollowOtherTabs } from './types';

export const followOtherTabs: FollowOtherTabs = (key, takeOver) => {
  window.addEventListener('storage', (change) => {
    if (change.key === SECRET_PREFIX + key && !takeOver(change.newValue)) window.location.reload();
  });
};
