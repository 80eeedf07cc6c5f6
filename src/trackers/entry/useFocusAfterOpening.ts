import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';

/** The keyboard would make the screen stutter while it slides in. */
const OPENING_MS = 500;

export function useFocusAfterOpening(input: RefObject<TextInput | null>, isWanted = false) {
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => input.current?.focus(), OPENING_MS);
    return () => clearTimeout(timer);
  }, [input, isWanted]);
}
