import { useState } from 'react';

/** Nothing until the store's record has changed since the screen opened: at first it is of another return. */
export function useSinceOpening<Value>(held: Value): Value | undefined {
  const [earlier] = useState(() => held);
  return held === earlier ? undefined : held;
}
