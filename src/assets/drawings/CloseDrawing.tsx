/*
 * Draws a cross from two diagonal strokes, nearly black unless `color` is given.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

export function CloseDrawing({ color = '#1D1D1D', ...props }: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Path d="M6 6l12 12M18 6L6 18" stroke={color} strokeWidth={1.75} strokeLinecap="round" />
    </Svg>
  );
}
