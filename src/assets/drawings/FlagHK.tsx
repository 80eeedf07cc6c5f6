/*
 * Draws the flag of Hong Kong, with a simplified flower made of one petal shape that is repeated.
 */
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Five petals, 360 / 5 = 72 degrees apart, turned around the flag's centre at (11, 8).
 */
const PETALS = [0, 72, 144, 216, 288];

export function FlagHK(props: SvgProps) {
  return (
    <Svg width={22} height={16} viewBox="0 0 22 16" {...props}>
      <Rect width={22} height={16} fill="#de2910" />
      <G transform="translate(11 8)" fill="#ffffff">
        {PETALS.map((angle) => (
          <Path
            key={angle}
            transform={`rotate(${angle})`}
            d="M0 -.4c-2.2-.9-2.3-4.3.7-5.5 1.7 1.1 1.6 2.2.7 2.8-.8.5-1.4 1.4-1.4 2.7z"
          />
        ))}
      </G>
    </Svg>
  );
}
