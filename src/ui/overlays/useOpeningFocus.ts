import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';

/**
 * Returns a ref for content that opens over the pressed element, or replaces it. On mount, the screen reader moves
 * there, or it would continue somewhere behind.
 */
export function useOpeningFocus() {
  const target = useRef<View>(null);
  useEffect(() => {
    if (target.current) moveAccessibilityFocus(target.current);
  }, []);
  return target;
}
