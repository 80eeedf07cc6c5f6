/*
 * Puts a leaf beside the name in capitals. The seven letters take 105.5 grid units with their
 * gaps, about 99 at height 15, so from x = 36 they end near 135 of 140.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { Lettering } from './Lettering';

export function VerdaloWordmark(props: SvgProps) {
  return (
    <Svg width={140} height={32} viewBox="0 0 140 32" {...props}>
      <Path
        d="M26 4c.9 13-4.4 19.8-12.3 19.8C9.2 23.8 6 21 6 16.7 6 9.3 13.5 4.4 26 4z"
        fill="#56C281"
      />
      <Path
        d="M4.5 26.5c2.2-6.5 6.5-11 12.5-14"
        fill="none"
        stroke="#116963"
        strokeWidth={2.25}
        strokeLinecap="round"
      />
      <Lettering
        text={['V', 'E', 'R', 'D', 'A', 'L', 'O']}
        x={36}
        y={8.5}
        height={15}
        color="#116963"
      />
    </Svg>
  );
}
