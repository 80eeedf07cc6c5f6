/*
 * Draws a fixed picture in a box of 160 by 120 units. Later shapes cover earlier ones, so their
 * order matters: the handle comes before the lens, whose rim hides the handle's inner end, and the
 * lens is slightly transparent, so the plate shows faintly through it.
 */
import Svg, { Circle, Ellipse, Path, type SvgProps } from 'react-native-svg';

/** A magnifying glass over an empty plate. */
export function NoRecipesDrawing(props: SvgProps) {
  return (
    <Svg width={160} height={120} viewBox="0 0 160 120" {...props}>
      <Ellipse cx={80} cy={106} rx={58} ry={6} fill="#EEF4FC" />
      <Circle cx={74} cy={56} r={44} fill="#ffffff" stroke="#d1d1d1" strokeWidth={2} />
      <Circle cx={74} cy={56} r={30} fill="#f7f7f7" stroke="#ededed" strokeWidth={2} />
      <Path
        d="M14 22v14a7 7 0 0 0 14 0V22M21 22v72"
        fill="none"
        stroke="#919EAB"
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path d="M112 84l20 20" stroke="#116963" strokeWidth={9} strokeLinecap="round" />
      <Circle
        cx={96}
        cy={68}
        r={22}
        fill="#e4f7f6"
        fillOpacity={0.9}
        stroke="#116963"
        strokeWidth={5}
      />
      <Path
        d="M84 66a13 13 0 0 1 9-10"
        fill="none"
        stroke="#ffffff"
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
