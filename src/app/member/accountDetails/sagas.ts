import { call, put, select } from 'typed-redux-saga';
import { EDIT_ACTIVITY, GET_ACTIVITY } from '@/app/member/journeyProfile/actions';
import { editActivity, getActivityLevels } from '@/app/member/journeyProfile/sagas';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { getExistingCurrentUser } from '@/app/member/profile/selectors';
import { userAPI } from '@/app/member/profile/userAPI';
import { trackerUserQueue } from '@/app/member/units/trackerUserQueue';
import { SET_BIOMETRICS_STATUS } from '@/app/session/keychain/actions';
import { renewBiometricCredentials } from '@/app/session/keychain/renewBiometricCredentials';
import { UsageMode } from '@/app/session/keychain/UsageMode';
import { fetchUserDataSaga } from '@/app/session/signIn/userData';
import type { ApiError, ApiResult } from '@/core/http/API';
import {
  DUPLICATE_UID,
  ERROR_DUPLICATE_EMAIL,
  ERROR_NETWORK,
  ERROR_UNKNOWN,
} from '@/core/http/errors';
import { TIMEOUT } from '@/core/http/timeout';
import { createQueue, inTurn, latest } from '@/core/store/listeners';
import { request, type Stages } from '@/core/store/request';
import { Logger } from '@/core/telemetry/Logger';
import { announcements } from '@/platform/announcements/announcements';
import { trimFormValues } from '@/ui/format/texts';
import { removeScreen } from '@/ui/navigation/removeScreen';
import { screens } from '@/ui/navigation/screens';
import { EDIT_ACCOUNT_DETAILS, EDIT_BIRTH_DATE, EDIT_GENDER } from './actions';
import { accountDetailsAPI, updateVerdaloUser } from './api';
import { changedAccount } from './changedAccount';

export function* listenForEditAccountDetails() {
  // One at a time, or a slow save could reach the back end after the one that corrects it. The three share a queue
  // because each also reloads the account, which could undo a change in the store that another is still saving.
  const account = createQueue();
  yield* inTurn(EDIT_ACCOUNT_DETAILS.TRIGGER, editAccountDetails, account);
  yield* inTurn(EDIT_BIRTH_DATE.TRIGGER, editBirthDate, account);
  yield* inTurn(EDIT_GENDER.TRIGGER, editGender, account);
  yield* inTurn(EDIT_ACTIVITY.TRIGGER, editActivity, trackerUserQueue);
  yield* latest(GET_ACTIVITY.TRIGGER, getActivityLevels);
}

function* editAccountDetails({ payload }: ReturnType<typeof EDIT_ACCOUNT_DETAILS.TRIGGER>) {
  const user = yield* select(getExistingCurrentUser);
  yield* put(EDIT_ACCOUNT_DETAILS.STARTED());
  const account = changedAccount(trimFormValues(payload));
  const { error } = yield* call(accountDetailsAPI.editAccountDetails, account);
  if (error) {
    Logger.error(isAddressTaken(error) ? ERROR_DUPLICATE_EMAIL : ERROR_UNKNOWN);
    yield* put(EDIT_ACCOUNT_DETAILS.FAILED());
    if (!isAddressTaken(error)) yield* call(resyncAfterFailedSave, user.emailAddress);
    return;
  }
  // Store the saved values now: if the reload fails, the form would open with the old ones.
  const held = yield* select(getExistingCurrentUser);
  yield* put(FETCH_CURRENT_USER.COMPLETED({ ...held, ...account }));
  // Don't use the address in the store: another device may have changed it. If the reload fails, the keychain and the
  // recipe back end aren't updated.
  const emailAddress = account.emailAddress ?? (yield* call(reloadUser))?.emailAddress;
  if (emailAddress && emailAddress !== user.emailAddress) {
    yield* call(updateBiometricCredentials, emailAddress);
  }
  if (emailAddress && (yield* call(updateVerdaloUser, { emailAddress })).error) {
    Logger.error(ERROR_UNKNOWN);
    yield* put(EDIT_ACCOUNT_DETAILS.FAILED());
    return;
  }
  if (account.emailAddress) yield* call(reloadUser);
  removeScreen(({ name }) => name === screens.EditAccountDetails);
  announcements.announce('Account details changed successfully.');
  yield* put(EDIT_ACCOUNT_DETAILS.COMPLETED());
}

/**
 * The back end may have processed the request; only the response was lost. If the e-mail address has changed, biometric
 * sign-in and the recipe back end need the new one.
 */
function* resyncAfterFailedSave(formerAddress: string) {
  const user = yield* call(reloadUser);
  if (!user || user.emailAddress === formerAddress) return;
  yield* call(updateBiometricCredentials, user.emailAddress);
  yield* call(updateVerdaloUser, user);
}

function* updateBiometricCredentials(emailAddress: string) {
  yield* call(renewBiometricCredentials, emailAddress);
  // Offers biometric sign-in, as the Today screen does. Asks only if no answer is stored: `renewBiometricCredentials`
  // has removed one that may be another member's.
  yield* put(SET_BIOMETRICS_STATUS.TRIGGER({ usage: UsageMode.ENABLED }));
}

function isAddressTaken(error: ApiError | undefined): boolean {
  return error !== TIMEOUT && Boolean(error?.response?.data?.errorDetails?.includes(DUPLICATE_UID));
}

/** Passes no e-mail address to compare: it may have just changed, and a mismatch would sign the member out. */
function* reloadUser() {
  return yield* call(fetchUserDataSaga, { userName: '' });
}

function* saveField(family: Stages<unknown>, ask: () => Promise<ApiResult>) {
  const { succeeded } = yield* request(family, ask, {
    banner: ERROR_NETWORK,
    beforeCompleted: reloadUser,
  });
  // The back end may have processed the request; only the response was lost.
  if (!succeeded) yield* call(reloadUser);
}

function* editBirthDate({ payload }: ReturnType<typeof EDIT_BIRTH_DATE.TRIGGER>) {
  yield* saveField(EDIT_BIRTH_DATE, () => userAPI.editDateOfBirth(payload));
}

function* editGender({ payload }: ReturnType<typeof EDIT_GENDER.TRIGGER>) {
  yield* saveField(EDIT_GENDER, () => userAPI.editGender(payload));
}
