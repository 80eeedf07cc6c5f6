import { useCallback, useRef, useState } from 'react';

/**
 * A text to draw, its setter, and the same text ahead of the next draw: a busy phone hands over the last key and the
 * press on Save after it in one go.
 */
export function useTypedText<Text extends string | undefined>(initial: Text) {
  const [drawn, setDrawn] = useState(initial);
  const newest = useRef(initial);
  const setText = useCallback((text: Text) => {
    newest.current = text;
    setDrawn(text);
  }, []);
  return [drawn, setText, newest] as const;
}
