/*
 * Draws a group of products: a tall box, a smaller box in front of it, and a shaker with a blue
 * drink.
 */
import Svg, { Ellipse, Path, Rect, type SvgProps } from 'react-native-svg';

export function KitsDrawing(props: SvgProps) {
  // All three stand on y 140, the middle of the shadow: 36 + 104, 84 + 56, and 72 + 62 + 6. The
  // shaker's lid is drawn after its body to cover the upper edge.
  return (
    <Svg width={176} height={156} viewBox="0 0 176 156" {...props}>
      <Ellipse cx={92} cy={140} rx={80} ry={8} fill="#ededed" />
      <Rect x={54} y={36} width={76} height={104} rx={6} fill="#116963" />
      <Rect x={54} y={60} width={76} height={34} fill="#28cc9e" />
      <Path d="M76 77h32" stroke="#ffffff" strokeWidth={5} strokeLinecap="round" />
      <Rect x={18} y={84} width={62} height={56} rx={6} fill="#f0c01a" />
      <Path d="M18 102h62v16H18z" fill="#fdf8e7" />
      <Path d="M34 110h30" stroke="#EC6514" strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M118 72h38l-5 62a7 7 0 0 1-7 6h-14a7 7 0 0 1-7-6z"
        fill="#ecf6f9"
        stroke="#52afc9"
        strokeWidth={2}
      />
      <Path d="M120.5 98h33l-3 35a6 6 0 0 1-6 5h-15a6 6 0 0 1-6-5z" fill="#85B2FA" />
      <Rect x={113} y={58} width={48} height={15} rx={5} fill="#1D5BBF" />
      <Path d="M130 58v-7a5 5 0 0 1 5-5h4a5 5 0 0 1 5 5v7z" fill="#114597" />
    </Svg>
  );
}
