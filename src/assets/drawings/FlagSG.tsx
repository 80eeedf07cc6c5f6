/*
 * Draws the flag of Singapore, with a thin grey outline that keeps its white half visible on a
 * white page.
 */
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

const STARS = [0, 72, 144, 216, 288];

export function FlagSG(props: SvgProps) {
  // A star's transforms apply from right to left: it is shrunk, moved up by 1.7, and then turned
  // around the group's centre. The star for 0 degrees lands at (7.6, 2.3).
  return (
    <Svg width={22} height={16} viewBox="0 0 22 16" {...props}>
      <Rect width={22} height={16} fill="#ffffff" />
      <Rect width={22} height={8} fill="#ed2939" />
      <Path d="M5.7 1.1a2.95 2.95 0 1 0 0 5.8 3.6 3.6 0 0 1 0-5.8z" fill="#ffffff" />
      <G transform="translate(7.6 4)" fill="#ffffff">
        {STARS.map((angle) => (
          <Path
            key={angle}
            transform={`rotate(${angle}) translate(0 -1.7) scale(.8)`}
            d="M0-1L.23-.31H.95L.36.12.59.81 0 .38-.59.81-.36.12-.95-.31H-.23z"
          />
        ))}
      </G>
      <Path d="M.25 8v7.75h21.5V8" fill="none" stroke="#d8d8d8" strokeWidth={0.5} />
    </Svg>
  );
}
