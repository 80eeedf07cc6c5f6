import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { onBackPress } from '@/platform/backPress/backPress';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** The back button, and Escape in a browser, do this while the calling screen is the foremost. */
export function useBackPress(handler: () => void) {
  const isFocused = useIsFocused();
  const press = useLatestHandler(handler);
  useEffect(() => (isFocused ? onBackPress(press) : undefined), [isFocused]);
}
