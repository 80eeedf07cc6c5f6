import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { moveCursorToEnd } from '@/platform/textCursor/textCursor';

/** For a field in a whole screen, which slides in for longer than a sheet. */
export const SCREEN_OPENING_MS = 500;

/** For the field of a sheet or screen: it gets the focus each time that opens. Earlier, the keyboard would make the opening stutter. */
export function useFocusOnOpening(isOpen: boolean, delayMs = 100) {
  const field = useRef<TextInput>(null);

  useEffect(() => {
    if (!isOpen) return;
    // An iPhone's sheet may have to wait for the window before it, and its field with it.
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
