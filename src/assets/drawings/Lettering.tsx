import { G, Path } from 'react-native-svg';

const CAP_HEIGHT = 16;
const GAP = 4;

/** Capitals as lines on a cap height of 16, so that no drawing waits for a font. */
const letters = {
  A: { width: 13, path: 'M0 16L6.5 0 13 16M2.4 10.5h8.2' },
  C: { width: 14, path: 'M14 3a8 8 0 1 0 0 10' },
  D: { width: 12, path: 'M0 0h4a8 8 0 0 1 0 16H0z' },
  E: { width: 9, path: 'M9 0H0v16h9M0 8h7.5' },
  I: { width: 0, path: 'M0 0v16' },
  K: { width: 10, path: 'M0 0v16M10 0L0 9.4M4.2 5.6L10.5 16' },
  L: { width: 8.5, path: 'M0 0v16h8.5' },
  M: { width: 14, path: 'M0 16V0l7 10 7-10v16' },
  O: { width: 16, path: 'M8 0a8 8 0 1 0 0 16A8 8 0 0 0 8 0z' },
  R: { width: 10, path: 'M0 16V0h5a4.7 4.7 0 0 1 0 9.4H0M5.2 9.4L10 16' },
  S: {
    width: 10,
    path: 'M9.5 2.6C8.6 1 7 0 5 0 2.3 0 .5 1.6 .5 3.9 .5 9 10 6.5 10 12c0 2.4-2.1 4-4.8 4-2.4 0-4.3-1.1-5.2-3',
  },
  V: { width: 13, path: 'M0 0l6.5 16L13 0' },
  X: { width: 11, path: 'M0 0l11 16M11 0L0 16' },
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
  let left = 0;
  return (
    <G
      transform={`translate(${x} ${y}) scale(${height / CAP_HEIGHT})`}
      fill="none"
      stroke={color}
      strokeWidth={3}
      strokeLinejoin="round"
      strokeLinecap="round"
    >
      {text.map((letter) => {
        const { width, path } = letters[letter];
        const start = left;
        left += width + GAP;
        return <Path key={start} d={path} transform={`translate(${start} 0)`} />;
      })}
    </G>
  );
}
