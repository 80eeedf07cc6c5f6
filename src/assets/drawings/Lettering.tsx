/*
 * Draws a short word as one stroked SVG path, with letter shapes from a table instead of a font.
 * Each letter is placed to the right of the one before it on a grid 16 units high, and one
 * transform then moves and scales the whole word.
 */
import { Path } from 'react-native-svg';

const CAP_HEIGHT = 16;
const GAP = 4;

/**
 * Capital letters as SVG paths, 16 units high, so that no drawing waits for a font. Each path begins at the upper left
 * corner of its letter.
 */
const letters = {
  A: { width: 13, path: 'm0 16l6.5-16 6.5 16m-10.6-5.5h8.2' },
  C: { width: 14, path: 'm14 3a8 8 0 1 0 0 10' },
  D: { width: 12, path: 'h4a8 8 0 0 1 0 16h-4z' },
  E: { width: 9, path: 'm9 0h-9v16h9m-9-8h7.5' },
  I: { width: 0, path: 'v16' },
  K: { width: 10, path: 'v16m10-16l-10 9.4m4.2-3.8l6.3 10.4' },
  L: { width: 8.5, path: 'v16h8.5' },
  M: { width: 14, path: 'm0 16v-16l7 10 7-10v16' },
  O: { width: 16, path: 'm8 0a8 8 0 1 0 0 16a8 8 0 0 0 0-16z' },
  R: { width: 10, path: 'm0 16v-16h5a4.7 4.7 0 0 1 0 9.4h-5m5.2 0l4.8 6.6' },
  S: {
    width: 10,
    path: 'm9.5 2.6c-.9-1.6-2.5-2.6-4.5-2.6-2.7 0-4.5 1.6-4.5 3.9 0 5.1 9.5 2.6 9.5 8.1c0 2.4-2.1 4-4.8 4-2.4 0-4.3-1.1-5.2-3',
  },
  V: { width: 13, path: 'l6.5 16 6.5-16' },
  X: { width: 11, path: 'l11 16m0-16l-11 16' },
} as const;

type Letter = keyof typeof letters;

interface LetteringProps {
  text: readonly Letter[];
  x: number;
  y: number;
  height: number;
  color: string;
}

export function Lettering({ text, x, y, height, color }: LetteringProps) {
  // The pen position in grid units, not yet scaled. It moves on by the letter's width plus the
  // gap: after a V (13 + 4) the next letter starts at 17.
  let left = 0;
  const path = text.map((letter) => {
    const start = left;
    left += letters[letter].width + GAP;
    // The absolute M sets the start, and the relative commands in the table follow from there.
    return `M${start} 0${letters[letter].path}`;
  });
  return (
    <Path
      d={path.join('')}
      transform={`translate(${x} ${y}) scale(${height / CAP_HEIGHT})`}
      fill="none"
      stroke={color}
      strokeWidth={3}
      strokeLinejoin="round"
      strokeLinecap="round"
    />
  );
}
