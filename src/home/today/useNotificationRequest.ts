import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getIsCurrentUserACoach } from '@/app/member/profile/selectors';
import { getRemoteConfigVariables } from '@/app/member/remoteConfig/selectors';
import { Logger } from '@/core/telemetry/Logger';
import { pushNotifications } from '@/core/telemetry/pushNotifications';

/** Time to look around before the phone asks. */
const DELAY_MS = 2000;

/** Has the phone ask whether it may show notifications, once there are any for this member. */
export function useNotificationRequest(): void {
  const remoteConfig = useSelector(getRemoteConfigVariables);
  const isCoach = useSelector(getIsCurrentUserACoach);
  const isForMember =
    remoteConfig?.showMealNotifications || (isCoach && remoteConfig?.showNotificationsForCoachOnly);
  const mayAsk = Boolean(remoteConfig?.showNotifications && isForMember);

  useEffect(() => {
    if (!mayAsk) return;
    const timer = setTimeout(() => {
      pushNotifications.requestUserPermission().catch(Logger.error);
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [mayAsk]);
}
