import { appState } from '@/platform/appState/appState';
import { isUnanswered } from './errors';

/**
 * Retries a load that got no response, if the app was in the background meanwhile: phones soon suspend it there, and
 * the connection breaks or the request times out. The retry waits until the app is active.
 */
export async function retryAfterBackground<Answer>(
  load: () => Promise<Answer>,
  isObsolete: () => boolean,
): Promise<Answer> {
  // A load may also start in the background, until the phone suspends the app.
  let hasLeft = appState.isInBackground();
  const stopNoting = appState.onBackground(() => {
    hasLeft = true;
  });
  try {
    return await load();
  } catch (failure) {
    if (!hasLeft || !isUnanswered(failure) || isObsolete()) throw failure;
  } finally {
    stopNoting();
  }
  await new Promise<void>(appState.whenActive);
  return retryAfterBackground(load, isObsolete);
}
