/*
 * Draws a pink heart on a white tile. The tile is inset by 0.5 so that its border isn't cut off.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

export function HealthAppDrawing(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Rect x={0.5} y={0.5} width={23} height={23} rx={5.5} fill="#ffffff" stroke="#d8d8d8" />
      <Path
        d="M12 18.5c-.4 0-6.25-3.4-6.25-7.9A3.4 3.4 0 0 1 12 8.7a3.4 3.4 0 0 1 6.25 1.9c0 4.5-5.85 7.9-6.25 7.9z"
        fill="#f14e95"
      />
    </Svg>
  );
}
