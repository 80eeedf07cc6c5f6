import { useRef, useState } from 'react';

/** If the cursor moves within this time after the focus, the press that focused the field has moved it. */
const PRESS_MS = 500;

/** Puts the cursor behind the digits when the field gets the focus. Then the member may put it elsewhere. */
export function useCursorAtEnd({ length }: string) {
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const focusedAt = useRef(0);

  const putAtEnd = () => setSelection({ start: length, end: length });
  const release = () => {
    focusedAt.current = 0;
    setSelection(undefined);
  };

  return {
    cursor: {
      selection,
      onFocus: () => {
        focusedAt.current = Date.now();
        putAtEnd();
      },
      onSelectionChange: () => {
        const isByOpeningPress = Date.now() - focusedAt.current < PRESS_MS;
        release();
        // The press has put the cursor under the finger, often before all digits.
        if (isByOpeningPress) putAtEnd();
      },
    },
    release,
  };
}
