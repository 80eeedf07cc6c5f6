/*
 * Draws the picture for an empty list, from back to front: a pale disc, a white sheet with two
 * faint lines, and a small plant.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

/** An empty page of the log with a sprout: nothing yet, and room to grow. */
export function EmptyEntriesDrawing(props: SvgProps) {
  // The stem runs up from y 56 to 45 at x 40. Both leaves start on it, at 50 and 46, so they must
  // move together with it.
  return (
    <Svg width={80} height={80} viewBox="0 0 80 80" {...props}>
      <Circle cx={40} cy={42} r={34} fill="#e4f7f6" />
      <Rect
        x={20}
        y={12}
        width={40}
        height={52}
        rx={6}
        fill="#ffffff"
        stroke="#116963"
        strokeWidth={2}
      />
      <Path d="M28 24h24M28 32h14" stroke="#ade7d9" strokeWidth={3} strokeLinecap="round" />
      <Path d="M40 56V45" stroke="#116963" strokeWidth={2} strokeLinecap="round" />
      <Path d="M40 50c0-5 3.5-8.5 11-8.5 0 5.6-3.7 8.5-11 8.5z" fill="#28cc9e" />
      <Path d="M40 46c0-5.5-3.3-9-10-9 0 6 3.5 9 10 9z" fill="#56C281" />
      <Path d="M32 56h16" stroke="#116963" strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
