/*
 * Draws one of four marks in the same box of 24 units, chosen by name. Each name has its own disc,
 * and two of them share a tick on top.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

const BLUE = '#1D5BBF';

interface ProgressCheckDrawingProps extends SvgProps {
  name: 'blueDone' | 'blueCurrent' | 'previous' | 'next';
}

/** The mark of one step in a process: all done, current, passed, or still to come. */
export function ProgressCheckDrawing({ name, ...props }: ProgressCheckDrawingProps) {
  // The solid disc has a radius of 11. The outlined ones have 10 plus half of their stroke of 2,
  // so every mark is equally large. The tick is white on the solid disc and blue on the pale one.
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      {name === 'blueDone' && <Circle cx={12} cy={12} r={11} fill={BLUE} />}
      {name === 'previous' && (
        <Circle cx={12} cy={12} r={10} fill="#EEF4FC" stroke={BLUE} strokeWidth={2} />
      )}
      {name === 'blueCurrent' && (
        <>
          <Circle cx={12} cy={12} r={10} fill="#ffffff" stroke={BLUE} strokeWidth={2} />
          <Circle cx={12} cy={12} r={5} fill={BLUE} />
        </>
      )}
      {name === 'next' && (
        <Circle cx={12} cy={12} r={10} fill="#ffffff" stroke="#d1d1d1" strokeWidth={2} />
      )}
      {(name === 'blueDone' || name === 'previous') && (
        <Path
          d="M7.25 12.5l3.25 3.1 6.25-6.6"
          fill="none"
          stroke={name === 'blueDone' ? '#ffffff' : BLUE}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}
