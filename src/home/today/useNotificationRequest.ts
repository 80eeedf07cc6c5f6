import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getIsNotificationsShown } from '@/app/member/remoteConfig/selectors';
import { getBiometricsStatus } from '@/app/session/keychain/selectors';
import { UsageMode } from '@/app/session/keychain/UsageMode';
import { Logger } from '@/core/telemetry/Logger';
import { pushNotifications } from '@/core/telemetry/pushNotifications';

/** Time to look around before the phone asks. */
const DELAY_MS = 2000;

/** Requests the permission to show notifications, once there are any for this member. */
export function useNotificationRequest(): void {
  const areShown = useSelector(getIsNotificationsShown);
  // Biometrics come first: Android closes its biometric prompt when another dialog covers it, which would count as the
  // member's refusal.
  const isFingerSettled = useSelector(getBiometricsStatus) !== UsageMode.NEVER_USED;
  const mayAsk = areShown && isFingerSettled;

  useEffect(() => {
    if (!mayAsk) return;
    const timer = setTimeout(() => {
      pushNotifications.requestUserPermission().catch(Logger.error);
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [mayAsk]);
}
