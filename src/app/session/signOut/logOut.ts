import { deepLinking } from '@/app/session/deepLinking';
import { sfmc } from '@/app/session/sfmc';
import { logout, tokenUtils } from '@/app/session/tokens/tokenUtils';
import { deviceFlag } from '@/core/storage/deviceFlag';
import { MEMBER_FLAG_KEYS } from '@/core/storage/trackerProfileKeys';
import { USER_LOGOUT } from '@/core/store/listeners';
import { storeAccess } from '@/core/store/storeAccess';
import { Logger } from '@/core/telemetry/Logger';
import { cookies } from '@/platform/cookies/cookies';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { navigationService } from '@/ui/navigation/navigationService';
import { openLoginPage } from '@/ui/navigation/openLoginPage';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

let underWay: Promise<void> | undefined;

/**
 * Ends the session on this phone, for whatever reason; never rejects. The credentials for biometric sign-in stay on the
 * phone.
 */
export function logOut(): Promise<void> {
  // Sign the member out even if the phone fails to delete the tokens.
  underWay ??= logout()
    .finally(leave)
    .catch(Logger.error)
    .finally(() => {
      underWay = undefined;
    });
  return underWay;
}

/** True while the app starts, and at the login form. */
function isNobodyIn(): boolean {
  const route = navigationService.getCurrentRoute();
  return !route || route.name === structuredScreens.loading || isLoginPage();
}

function leave(): void {
  // At start-up, the session may turn out to have expired. The deep link that opened the app then waits for the next
  // sign-in.
  if (!isNobodyIn()) deepLinking.url = null;
  storeAccess.dispatch({ type: USER_LOGOUT });
  forgetMember();
  // If the cookies stayed, the sign-in pages would still recognise the member.
  cookies.clear().catch(Logger.log);
  openLoginPage();
}

/** Clears the member's flags, contact key and access token, but neither the Redux store nor the stored tokens. */
export function forgetMember(): void {
  for (const key of MEMBER_FLAG_KEYS) deviceFlag(key).write(false);
  sfmc.deleteDataFromStorage().catch(Logger.log);
  tokenUtils.setAccessTokens('');
}
