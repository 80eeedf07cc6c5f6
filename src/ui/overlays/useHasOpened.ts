import { useState } from 'react';

/** Most of a screen's modal windows never open, and needn't be drawn at all until they do. */
export function useHasOpened(isVisible: boolean): boolean {
  const [hasOpened, setHasOpened] = useState(isVisible);
  if (isVisible && !hasOpened) setHasOpened(true);
  return hasOpened || isVisible;
}
