import { useState } from 'react';

/** Returns undefined until the store's record changes: on mount, it may still be that of another return. */
export function useSinceOpening<Value>(held: Value): Value | undefined {
  const [earlier] = useState(() => held);
  return held === earlier ? undefined : held;
}
