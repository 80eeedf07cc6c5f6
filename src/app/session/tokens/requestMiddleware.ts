import type { Middleware } from '@reduxjs/toolkit';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { keychain } from '@/app/session/keychain/keychain';
import { logOut } from '@/app/session/signOut/logOut';
import { connectRenewal, noteSignOut, watchSignOut } from '@/core/http/memberToken';
import { USER_LOGOUT } from '@/core/store/listeners';
import type { Command, Dispatch } from '@/core/store/storeAccess';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { Logger } from '@/core/telemetry/Logger';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { areTokensDue, hasRenewalFailed, renewTokens } from './renewTokens';
import { tokenUtils } from './tokenUtils';

/** What works without a sign-in: the start of the app, and typing into a form ("form/…"). */
const TYPES_WITHOUT_TOKEN = ['Start App Initialization', 'Fetch Remote Config', 'form/'];

export function isActionWithoutToken(type: string | undefined): boolean {
  return TYPES_WITHOUT_TOKEN.some((fragment) => type?.includes(fragment));
}

export async function logoutUser(): Promise<void> {
  await logOut();
  crashlytics.logError('The user was logged out of the app due to expired refresh token.');
}

function report(message: string): void {
  Logger.manualSplunkLog({ message, severity: 'NORMAL' });
}

function signOutAfterRefusal(): Promise<void> {
  report('Logged out user when error from refresh token expiring. *Note: from middleware');
  keychain.resetCredentials().catch(Logger.error);
  return logoutUser();
}

async function renewKnownTokens(userId: string | undefined): Promise<void> {
  const tokens = tokenUtils.knownTokens;
  if (tokens?.refreshToken) await renewTokens({ tokens, userId, onRefused: signOutAfterRefusal });
}

/** False also while the phone's store has not been read yet. */
function areTokensSettled(): boolean {
  const tokens = tokenUtils.knownTokens;
  return tokens === null || (tokens !== undefined && !areTokensDue(tokens));
}

async function settleTokens(userId: string | undefined): Promise<void> {
  try {
    const tokens = await tokenUtils.getAccessTokensFromStorage();
    if (!tokens || !areTokensDue(tokens)) return;
    const renewal = renewKnownTokens(userId);
    // Nobody waits a second time: a request that finds its token ended still joins the renewal.
    if (!hasRenewalFailed(tokens)) await renewal;
  } catch (failure) {
    // A phone that can't read its secure store at this moment must not stop the app.
    Logger.error(failure);
  }
}

/** Runs it at once; what it throws becomes the promise's. */
function promised(run: () => unknown): Promise<unknown> {
  return new Promise((resolve) => resolve(run()));
}

/** A command function that was begun before a sign-out stores nothing after it. */
function untilSignOut(command: Command): Command {
  const hasSignedOut = watchSignOut();
  return (dispatch, ...rest) => {
    const dispatchWhileSignedIn = (action: never) =>
      hasSignedOut() ? Promise.resolve() : dispatch(action);
    return command(dispatchWhileSignedIn as Dispatch, ...rest);
  };
}

/**
 * The first stage of the store. Actions pass at once while the access token is fresh. When it is about to end
 * they wait, in order, until it is renewed, because their workers will need it for their requests.
 * It also renews for a request whose token a back end has turned down.
 */
export function requestMiddleware(): Middleware<object, ProfileSlice> {
  return ({ getState }) =>
    (next) => {
      const userId = () => getCurrentUser(getState())?.userId;
      connectRenewal(() => renewKnownTokens(userId()));

      /** There while actions wait for new tokens. */
      let renewal: Promise<void> | undefined;
      let stopWaiting = () => {};

      const waitForTokens = (): Promise<void> => {
        renewal ??= new Promise<void>((resolve) => {
          stopWaiting = resolve;
          settleTokens(userId()).then(resolve);
        }).then(() => {
          // First, so that what an action sets off as it passes isn't queued behind the others that have waited.
          renewal = undefined;
        });
        return renewal;
      };

      return (action) => {
        const isCommand = typeof action === 'function';
        const type = isCommand ? undefined : (action as { type: string }).type;
        if (type === USER_LOGOUT) {
          noteSignOut();
          // The next member must not wait for the tokens of this one.
          stopWaiting();
          return next(action);
        }

        /** Callers of a command function count on a promise, whatever becomes of it. */
        const answer = isCommand ? promised : (run: () => unknown) => run();
        const pass = () => next(isCommand ? untilSignOut(action as Command) : action);
        if (isActionWithoutToken(type) || isLoginPage()) return answer(pass);

        const hadUser = getCurrentUser(getState()) !== undefined;
        const passOrSignOut = () => {
          if (tokenUtils.knownTokens !== null || !hadUser || isLoginPage()) return pass();
          report(
            `Logged out user for not being on login page without a token. *Note: from middleware, with action ${type}`,
          );
          logoutUser();
        };
        if (!renewal && areTokensSettled()) return answer(passOrSignOut);
        const hasSignedOut = watchSignOut();
        return waitForTokens().then(() => (hasSignedOut() ? undefined : passOrSignOut()));
      };
    };
}
