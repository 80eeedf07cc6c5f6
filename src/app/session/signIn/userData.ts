import { call, put, select } from 'typed-redux-saga';
import { getUserPreferencesSaga } from '@/app/member/language/sagas';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { userAPI } from '@/app/member/profile/userAPI';
import { restoreRemoteConfig } from '@/app/member/remoteConfig/sagas';
import { getIsNotificationsShown } from '@/app/member/remoteConfig/selectors';
import { sfmc } from '@/app/session/sfmc';
import { logOut } from '@/app/session/signOut/logOut';
import { eAPI } from '@/core/http/clients';
import { analytics } from '@/core/telemetry/analytics';
import { Logger } from '@/core/telemetry/Logger';
import type { ManualRecord } from '@/core/telemetry/logCollector';
import { showUnreachable } from './showUnreachable';

export interface SignIn {
  /** The e-mail address that the account must have; empty if there is none to compare. */
  userName: string;
  /** Undefined if a signed-in member is only reloaded. */
  loginType?: ManualRecord['loginType'];
}

/** Loads what the app needs of a member who has tokens; null when the member can't be loaded. */
export function* setUserDataSaga(signIn: SignIn) {
  const user = yield* call(fetchUserDataSaga, signIn);
  if (!user) return null;
  analytics.setCurrentUser(user);
  eAPI.setUserId(user.userId);
  // The remote config says who gets notifications. Without it, the phone would go on receiving the messages of a member
  // who has signed out.
  yield* call(restoreRemoteConfig);
  const isNotified = yield* select(getIsNotificationsShown);
  // A sign-in must not fail because of the notifications or the language.
  if (isNotified) {
    yield* call(() => sfmc.setContactKey(user.emailAddress, user.userId).catch(Logger.error));
  }
  try {
    yield* call(getUserPreferencesSaga);
  } catch (failure) {
    Logger.error(failure);
  }
  return true;
}

/** Loads the member into the store, and signs out an account that isn't the one asked for. */
export function* fetchUserDataSaga({ userName, loginType }: SignIn) {
  const log = (message: string, severity: ManualRecord['severity'], userId?: string) =>
    Logger.manualSplunkLog({
      message,
      severity,
      loginType,
      extraData: userId ? { userId } : undefined,
    });

  const { data, error } = yield* call(userAPI.getCurrentUser);
  log('called fetch user saga', 'NORMAL');
  if (!data?.userId || (data.error && data.errorCode)) {
    const reason = error instanceof Error ? error.message : (error ?? data.errorDetails);
    Logger.log(error ?? reason);
    log(`error fetch user, ${reason}`, 'CRITICAL');
    if (loginType) yield* call(showUnreachable, error);
    return null;
  }

  const { userId, emailAddress } = data;
  log(`entering fetch user, ${userId}`, 'NORMAL');
  if (userName && emailAddress.trim().toLowerCase() !== userName.toLowerCase()) {
    const mismatch = `The e-mail address of account ${userId} is not the one entered`;
    Logger.error(new Error(mismatch));
    log(mismatch, 'CRITICAL', userId);
    logOut();
    return null;
  }
  const way = loginType === 'token' ? 'with the stored token' : 'and has the address entered';
  log(`The member is signed in ${way}`, 'NORMAL', userId);

  yield* put(FETCH_CURRENT_USER.COMPLETED(data));
  return data;
}
