const LOCK_MS = 600;

/** One lock for the whole app: a quick second tap must not open another screen over the first one's. */
let isLocked = false;

/** Runs the action, unless an earlier tap anywhere in the app still holds the lock. */
export function singleTapHandler<Result>(
  action: () => Result,
  lockMs = LOCK_MS,
): Result | undefined {
  if (isLocked) return undefined;
  isLocked = true;
  setTimeout(() => {
    isLocked = false;
  }, lockMs);
  return action();
}

/** Returns a press handler with that lock. It doesn't pass on the press event: many actions have optional arguments. */
export function withSingleTap<Result>(
  action: () => Result,
  lockMs = LOCK_MS,
): () => Result | undefined {
  return () => singleTapHandler(action, lockMs);
}
