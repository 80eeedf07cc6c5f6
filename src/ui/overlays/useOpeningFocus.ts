import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';

/** For what opens in the place of what was pressed, or over it: a screen reader goes on there, not somewhere behind. */
export function useOpeningFocus() {
  const target = useRef<View>(null);
  useEffect(() => {
    if (target.current) moveAccessibilityFocus(target.current);
  }, []);
  return target;
}
