import { pushPermission } from '@/platform/pushPermission/pushPermission';

class PushNotifications {
  async requestUserPermission(): Promise<boolean> {
    const answer = await pushPermission.request();
    return answer === 'AUTHORIZED' || answer === 'PROVISIONAL';
  }
}

export const pushNotifications = new PushNotifications();
