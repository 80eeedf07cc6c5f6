import { call } from 'typed-redux-saga';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { storeAccess } from '@/core/store/storeAccess';
import { Logger } from '@/core/telemetry/Logger';
import { showUnreachable } from './showUnreachable';
import type { SignIn } from './userData';

/** In a browser, this fetches the chunk that takes a member from the login screen to Today (`plugins/webChunks.js`). */
const importUserData = () => import('./userData');

/** Fetches that chunk in advance, so that a sign-in needn't wait for it. After a failure the sign-in retries. */
export function fetchSignedInCode(): void {
  importUserData().catch(Logger.log);
}

async function prepareApp() {
  try {
    await storeAccess.joinSignedInFeatures();
    return await importUserData();
  } catch (failure) {
    Logger.error(failure);
    showUnreachable(failure);
    return undefined;
  }
}

/** Makes the app ready for a member who has tokens, and loads the member; null when either fails. */
export function* loadMember(signIn: SignIn) {
  const userData = yield* call(prepareApp);
  const isLoaded = userData ? yield* call(userData.setUserDataSaga, signIn) : null;
  // The login form shows next, and its requests must not carry this member's token.
  if (!isLoaded) tokenUtils.setAccessTokens('');
  return isLoaded;
}
