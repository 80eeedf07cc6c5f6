import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { logOut } from '@/app/session/signOut/logOut';
import { noteSignOut, watchSignOut } from '@/core/http/memberToken';
import { USER_LOGOUT } from '@/core/store/listeners';
import type { Dispatch, Thunk } from '@/core/store/storeAccess';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { tokenUtils } from './tokenUtils';

export async function logoutUser(): Promise<void> {
  await logOut();
  crashlytics.logError('The user was logged out of the app due to expired refresh token.');
}

/** Wraps a thunk so that what it dispatches after a sign-out is dropped. */
function untilSignOut(command: Thunk): Thunk {
  const hasSignedOut = watchSignOut();
  return (dispatch, ...rest) => {
    const dispatchWhileSignedIn = (action: never) =>
      hasSignedOut() ? Promise.resolve() : dispatch(action);
    return command(dispatchWhileSignedIn as Dispatch, ...rest);
  };
}

/** The first middleware of the store. If the member's tokens have vanished, it drops the action and signs her out. */
export function requestMiddleware(): Middleware<object, ProfileSlice> {
  return ({ getState }) =>
    (next) =>
    (action) => {
      const isCommand = typeof action === 'function';
      const type = isCommand ? undefined : (action as UnknownAction).type;
      if (type === USER_LOGOUT) {
        noteSignOut();
        return next(action);
      }

      const pass = () => {
        if (tokenUtils.knownTokens !== null || !getCurrentUser(getState()) || isLoginPage()) {
          return next(isCommand ? untilSignOut(action as Thunk) : action);
        }
        Logger.manualSplunkLog({
          message: `Logged out user for not being on login page without a token. *Note: from middleware, with action ${type}`,
          severity: 'NORMAL',
        });
        return void logoutUser();
      };
      // Callers of a thunk expect a promise, even if the thunk is dropped.
      return isCommand ? new Promise((resolve) => resolve(pass())) : pass();
    };
}
