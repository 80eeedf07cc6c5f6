import { call } from 'typed-redux-saga';

/** The workers that one line wraps run one after another, in the order of their actions. Listen with `every`. */
export function waitingLine() {
  let last = Promise.resolve();
  return <Action>(worker: (action: Action) => Generator) =>
    function* inTurn(action: Action) {
      const before = last;
      let leave = () => {};
      last = new Promise((resolve) => {
        leave = resolve;
      });
      try {
        yield* call(() => before);
        yield* call(worker, action);
      } finally {
        leave();
      }
    };
}
