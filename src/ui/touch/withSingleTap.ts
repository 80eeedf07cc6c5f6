const LOCK_MS = 600;

/** One lock for the whole app: a quick second tap must not open another screen over the first one's. */
let isLocked = false;

/** Runs the action unless a guarded tap ran a moment ago, wherever in the app that was. */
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

/** A press handler behind that guard. The press event stays outside: many actions have optional arguments. */
export function withSingleTap<Result>(
  action: () => Result,
  lockMs = LOCK_MS,
): () => Result | undefined {
  return () => singleTapHandler(action, lockMs);
}
