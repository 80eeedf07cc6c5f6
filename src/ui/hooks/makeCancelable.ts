interface Cancelable<Value> {
  promise: Promise<Value>;
  cancel: () => void;
}

/**
 * For loads that a screen starts: cancelled when it closes, they reject with `{ isCanceled: true }`, or never settle
 * when silent.
 */
export function makeCancelable<Value>(promise: Promise<Value>, silent = false): Cancelable<Value> {
  let isCanceled = false;
  const wrapped = new Promise<Value>((resolve, reject) => {
    const settle = (finish: () => void) => {
      if (!isCanceled) finish();
      else if (!silent) reject({ isCanceled: true });
    };
    promise.then(
      (value) => settle(() => resolve(value)),
      (reason) => settle(() => reject(reason)),
    );
  });
  return {
    promise: wrapped,
    cancel: () => {
      isCanceled = true;
    },
  };
}
