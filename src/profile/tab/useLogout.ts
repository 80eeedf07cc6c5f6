/*
 * Signs the member out in an order that matters: pending deletions are sent while the session
 * still works, then the token is revoked, and the local sign-out comes last. With a silent back
 * end, `logOut` runs about 4050 ms after the press: 4000 for the deletions and 50 for the
 * revocation.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { LOGOUT_REVOKE_TOKEN } from '@/app/session/signOut/actions';
import { logOut } from '@/app/session/signOut/logOut';
import { sendPendingDeletions } from '@/app/session/signOut/pendingDeletions';
import { timeout } from '@/core/http/timeout';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { FETCH_REMOTE_REMOVE_FROM_FAVORITES } from '@/recipes/actions';

/** A back end that doesn't respond must not block the sign-out. */
const LONGEST_WAIT_MS = 4000;

/** The revocation reads the stored token first; the sign-out then removes it. */
const REVOCATION_HEAD_START_MS = 50;

export function useLogout() {
  const dispatch = useDispatch();
  const userId = useSelector(getCurrentUser)?.userId;
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  const onLogout = async () => {
    // Nothing in this hook sets it back to false, so it stays true through the wait and the
    // sign-out.
    setIsLoggingOut(true);
    dispatch(FETCH_REMOTE_REMOVE_FROM_FAVORITES.TRIGGER());
    // The catch turns a rejection into a normal end, so that a late or failed deletion can't keep
    // the revocation from being reached.
    await timeout(sendPendingDeletions(), LONGEST_WAIT_MS).catch(() => undefined);
    dispatch(LOGOUT_REVOKE_TOKEN.TRIGGER());
    // `onLogout` resolves before this timer fires, so awaiting it doesn't mean that the member is
    // signed out. The log message uses the `userId` of the render in which the handler was made.
    setTimeout(() => {
      crashlytics.log('Logout was pressed');
      tealium.trackEvent('logout_click', { event_name: 'logout', screen_name: 'Profile' });
      Logger.manualSplunkLog({
        severity: 'NORMAL',
        message: `Logging out ${userId} clicking log out button on profile screen`,
      });
      logOut();
    }, REVOCATION_HEAD_START_MS);
  };

  return { isLoggingOut, onLogout };
}
