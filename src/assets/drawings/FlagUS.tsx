/*
 * Draws a simplified flag of the United States: white stripes over a red ground, then the blue
 * field and its dots.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

const STRIPE = 16 / 13;
/**
 * Counted from 0 at the top. The even stripes are the red ground showing through, and the blue
 * field covers the first seven stripes.
 */
const WHITE_STRIPES = [1, 3, 5, 7, 9, 11];
/** At this size a few dots read better as stars than fifty would. */
const STARS = [1.9, 4.3, 6.7].flatMap((y) => [1.8, 4.4, 7].map((x) => ({ x, y })));

export function FlagUS(props: SvgProps) {
  return (
    <Svg width={22} height={16} viewBox="0 0 22 16" {...props}>
      <Rect width={22} height={16} fill="#b22234" />
      {WHITE_STRIPES.map((stripe) => (
        <Path key={stripe} d={`M0 ${stripe * STRIPE}h22v${STRIPE}H0z`} fill="#ffffff" />
      ))}
      <Rect width={8.8} height={7 * STRIPE} fill="#3c3b6e" />
      {STARS.map(({ x, y }) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={0.65} fill="#ffffff" />
      ))}
    </Svg>
  );
}
