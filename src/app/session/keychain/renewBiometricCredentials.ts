import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { storeAccess } from '@/core/store/storeAccess';
import { Logger } from '@/core/telemetry/Logger';
import { SET_BIOMETRICS_STATUS } from './actions';
import { keychain } from './keychain';
import { UsageMode } from './UsageMode';

/** Stores the credentials for biometric sign-in, which fails if the stored e-mail address is not the account's. */
export async function renewBiometricCredentials(emailAddress: string): Promise<void> {
  try {
    const tokens = await tokenUtils.getAccessTokensFromStorage();
    if (!tokens) return;
    await forgetAnswerOfAnother();
    await keychain.saveAuthCredentials({ username: emailAddress, secret: tokens.refreshToken });
  } catch (failure) {
    // The next sign-in will ask for the password again.
    Logger.error(failure);
  }
}

/**
 * Forgets a stored answer that may be another member's, so that the Today screen asks again. Otherwise the face of the
 * phone's owner would open a guest's account.
 */
async function forgetAnswerOfAnother(): Promise<void> {
  const mode = await keychain.getBiometricsPersistedStatus();
  if (mode !== UsageMode.ENABLED && mode !== UsageMode.DISABLED) return;
  const member = await keychain.getBiometricsMember();
  const user = getCurrentUser(storeAccess.getState() as ProfileSlice);
  // Earlier versions stored no member with the answer. If it was a refusal, it can stay: it opens nobody's account.
  if (member === user?.userId || (member === null && mode === UsageMode.DISABLED)) return;
  await keychain.setBiometricsPersistedStatus(UsageMode.NEVER_USED);
  const type = await keychain.getAvailableBiometrics();
  storeAccess.dispatch(SET_BIOMETRICS_STATUS.COMPLETED({ mode: UsageMode.NEVER_USED, type }));
}
