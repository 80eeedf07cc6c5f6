/*
 * Draws a plate as a rim, three coloured sections and a few line details on top of them. The left
 * section is half a disc and the two on the right are quarters. The sections stop 1.5 units short
 * of the centre lines, which leaves white gaps of 3 units.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/** A plate in its three parts: protein, greens and healthy fats. */
export function VerdaloGuideDrawing(props: SvgProps) {
  return (
    <Svg width={64} height={64} viewBox="0 0 64 64" {...props}>
      <Circle cx={32} cy={32} r={31} fill="#ffffff" stroke="#d1d1d1" strokeWidth={1.5} />
      <Path d="M30.5 9.5v45a22.5 22.5 0 0 1 0-45z" fill="#56C281" />
      <Path d="M33.5 9.5a22.5 22.5 0 0 1 21 21h-21z" fill="#EFB79A" />
      <Path d="M54.5 33.5a22.5 22.5 0 0 1-21 21v-21z" fill="#f0c01a" />
      <Path
        d="M15 40c5-1.5 9-6.5 10-15M18.5 38c-.5-3-2-5-4.5-6M22.5 33c-.4-3-1.9-5-4.5-6"
        fill="none"
        stroke="#20693E"
        strokeWidth={1.75}
        strokeLinecap="round"
      />
      <Circle cx={41.5} cy={42} r={3.5} fill="#fdf8e7" />
      <Path
        d="M38.5 24.5l7-6M42.5 26.5l5-4.3"
        stroke="#B5470D"
        strokeWidth={1.75}
        strokeLinecap="round"
      />
    </Svg>
  );
}
