import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { moveCursorToEnd } from '@/platform/textCursor/textCursor';

/** Delay for a field on a full screen, which takes longer to slide in than a sheet. */
export const SCREEN_OPENING_MS = 500;

/**
 * Focuses a field each time its sheet or screen opens. Without the delay, the keyboard would make the opening animation
 * stutter.
 */
export function useFocusOnOpening(isOpen: boolean, delayMs = 100) {
  const field = useRef<TextInput>(null);

  useEffect(() => {
    if (!isOpen) return;
    // On iOS, a sheet may have to wait until the previous window has closed. Retry until the field is mounted.
    const timer = setInterval(() => {
      if (!field.current) return;
      clearInterval(timer);
      field.current.focus();
      moveCursorToEnd(field.current);
    }, delayMs);
    return () => clearInterval(timer);
  }, [isOpen, delayMs]);

  return field;
}
