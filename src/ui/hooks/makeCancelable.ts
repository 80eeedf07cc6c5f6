interface Cancelable<Value> {
  promise: Promise<Value>;
  cancel: () => void;
}

/**
 * Wraps a promise whose result isn't needed any more once its screen has closed. After `cancel`, the wrapped promise
 * rejects with `{ isCanceled: true }` when the original one settles. If `silent`, it then never settles.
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
