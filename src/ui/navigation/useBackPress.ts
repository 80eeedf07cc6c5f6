import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { onBackPress } from '@/platform/backPress/backPress';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** Runs the handler on the back button (in a browser: Escape) while the calling screen is focused. */
export function useBackPress(handler: () => void) {
  const isFocused = useIsFocused();
  const press = useLatestHandler(handler);
  useEffect(() => (isFocused ? onBackPress(press) : undefined), [isFocused]);
}
