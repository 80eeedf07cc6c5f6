/*
 * Draws a picture from flat shapes in which the order matters, because later shapes cover earlier
 * ones.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

/** A market basket with a leaf, a tomato and a carrot in it. */
export function CategoriesDrawing(props: SvgProps) {
  // The basket comes after its contents and hides their lower ends, and the rim comes last. The
  // tomato reaches down to 17.5 + 7 = 24.5, exactly the lower edge of the rim (20 + 4.5), so
  // moving either one would show a gap or a bulge.
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" {...props}>
      <Path d="M14 22C5 20 2 13 3.5 5 12 6 18 12 14 22z" fill="#56C281" />
      <Path d="M13.5 21L7 10" stroke="#20693E" strokeWidth={1.25} strokeLinecap="round" />
      <Path
        d="M32 9.5l-.5-6M32 9.5l3-6.5M32 9.5l6-3"
        stroke="#257847"
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Path d="M24 22l4-11.5c1.5-3.5 8.5-.5 6.7 3.2L29.5 22z" fill="#EC6514" />
      <Circle cx={19.5} cy={17.5} r={7} fill="#c84e4f" />
      <Path d="M19.5 8l1 2.5 3 .5-2.5 1.5.5 2-2-1.2-2 1.2.5-2-2.5-1.5 3-.5z" fill="#20693E" />
      <Path d="M5.5 23h29l-2.7 12.6a3 3 0 0 1-3 2.4H11.2a3 3 0 0 1-3-2.4z" fill="#EFB79A" />
      <Path
        d="M13 27.5l1 7M20 27.5v7M27 27.5l-1 7"
        stroke="#B5470D"
        strokeWidth={1.5}
        strokeLinecap="round"
      />
      <Rect x={3} y={20} width={34} height={4.5} rx={2.25} fill="#B5470D" />
    </Svg>
  );
}
