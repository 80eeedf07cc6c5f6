import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** A field that takes the focus while its sheet is still sliding in makes the keyboard stutter. */
const FOCUS_DELAY_MS = 100;

/** For the field of a sheet: it gets the focus each time the sheet opens. */
export function useFocusOnOpening(isOpen: boolean) {
  const field = useRef<TextInput>(null);

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return field;
}
