import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { Logger } from '@/core/telemetry/Logger';
import { keychain } from './keychain';

/** A sign-in with a finger or a face ends when the stored address is not the account's. */
export async function renewBiometricCredentials(emailAddress: string): Promise<void> {
  try {
    const tokens = await tokenUtils.getAccessTokensFromStorage();
    if (!tokens) return;
    await keychain.saveAuthCredentials({ username: emailAddress, secret: tokens.refreshToken });
  } catch (failure) {
    // The next sign-in will ask for the password again.
    Logger.error(failure);
  }
}
