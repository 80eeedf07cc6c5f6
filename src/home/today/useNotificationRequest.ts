import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getIsNotificationsShown } from '@/app/member/remoteConfig/selectors';
import { Logger } from '@/core/telemetry/Logger';
import { pushNotifications } from '@/core/telemetry/pushNotifications';

/** Time to look around before the phone asks. */
const DELAY_MS = 2000;

/** Has the phone ask whether it may show notifications, once there are any for this member. */
export function useNotificationRequest(): void {
  const mayAsk = useSelector(getIsNotificationsShown);

  useEffect(() => {
    if (!mayAsk) return;
    const timer = setTimeout(() => {
      pushNotifications.requestUserPermission().catch(Logger.error);
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [mayAsk]);
}
