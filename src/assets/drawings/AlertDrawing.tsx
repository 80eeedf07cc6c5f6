/*
 * Draws a white exclamation mark on a disc, which is red unless `color` is given. The mark itself
 * stays white.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

export function AlertDrawing({ color = '#BB0D0D', ...props }: SvgProps) {
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" {...props}>
      <Circle cx={8} cy={8} r={7.5} fill={color} />
      <Path d="M8 4.25v4.25" stroke="#ffffff" strokeWidth={1.75} strokeLinecap="round" />
      <Circle cx={8} cy={11.4} r={1.1} fill="#ffffff" />
    </Svg>
  );
}
