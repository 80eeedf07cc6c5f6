import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { LOGOUT_REVOKE_TOKEN } from '@/app/session/signOut/actions';
import { logOut } from '@/app/session/signOut/logOut';
import { timeout } from '@/core/http/timeout';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { sendPendingDeletions } from '@/profile/undo/pendingDeletions';
import { sendPendingRemovals } from '@/recipes/favorites/sendPendingRemovals';
import type { RecipeSlices } from '@/recipes/reducer';

/** A back end that doesn't answer must not keep the member from leaving. */
const LONGEST_WAIT_MS = 4000;

/** The revocation reads the stored token first; the sign-out then removes it. */
const REVOCATION_HEAD_START_MS = 50;

export function useLogout() {
  const store = useStore<RecipeSlices>();
  const userId = useSelector(getCurrentUser)?.userId;
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  const onLogout = async () => {
    setIsLoggingOut(true);
    const sent = Promise.all([sendPendingRemovals(store), sendPendingDeletions()]);
    await timeout(sent, LONGEST_WAIT_MS).catch(() => undefined);
    store.dispatch(LOGOUT_REVOKE_TOKEN.TRIGGER());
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
