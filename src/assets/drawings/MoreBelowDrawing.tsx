/*
 * Draws a fixed icon in a box of 44 units; props are spread last, so a caller's size or label
 * replaces the defaults here.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/** An arrow that points down, on a disc. */
export function MoreBelowDrawing(props: SvgProps) {
  return (
    <Svg width={44} height={44} viewBox="0 0 44 44" {...props}>
      <Circle cx={22} cy={22} r={22} fill="#EEF4FC" />
      <Path
        d="M22 13v18M14.5 23.5L22 31l7.5-7.5"
        fill="none"
        stroke="#114597"
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
