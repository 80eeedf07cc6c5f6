import { appState } from '@/platform/appState/appState';
import { isUnanswered } from './errors';

/**
 * A phone halts the app soon after its member has left. As she returns, what was under way then turns out to be broken
 * off, or its time has run out. She has waited for none of it yet, so a load begins anew.
 */
export async function retryAfterBackground<Answer>(
  load: () => Promise<Answer>,
  isObsolete: () => boolean,
): Promise<Answer> {
  // Before the phone halts the app, one load may still follow another.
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
