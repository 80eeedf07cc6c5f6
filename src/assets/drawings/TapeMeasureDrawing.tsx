import Svg, { Ellipse, G, Path, Rect } from 'react-native-svg';

const SKIN = '#EFB79A';

/**
 * The figure is centred on x = 0. `top` is the upper edge of the visible section, chosen so that the tape lies near its
 * middle.
 */
const places = {
  chest: { top: 0, tape: 'M-25 73q25 6 50 0' },
  arms: { top: 0, tape: 'M25.5 79q7 2 14-3M-25.5 79q-7 2-14-3' },
  waist: { top: 42, tape: 'M-20.5 98q20.5 6 41 0' },
  hips: { top: 62, tape: 'M-30 129q30 7 60 0' },
  thighs: { top: 88, tape: 'M2 155q13 4 26.5-1M-2 155q-13 4-26.5-1' },
};

/** One half of each layer, from the skin outwards; the other half is its mirror image. */
const layers = [
  {
    fill: SKIN,
    d: 'M-1 34h7v9c2 5 10 6 17 8 9 2 12 8 14 18l5 28 6 29c3 7 2 15-2 15s-6-7-6-13l-9-28-7-26-5 26 10 36c1 17-4 35-7 50 2 14-3 32-6 46H8c-1-16-3-32-1-46-3-14-6-30-6-48h-2z',
  },
  { fill: '#114597', d: 'M-1 108h22c5 9 9 18 9 29l-.5 8-28 2.5L0 139h-1z' },
  {
    fill: '#85B2FA',
    d: 'M-1 60c7 0 12-4 13-12l6 1.7c0 10 2 16 6.5 20 0 14-4.5 21-4.5 29 0 5 1.5 9 3 13q-12 3-24 2.5z',
  },
];

/** Shows where the tape measure goes. Hidden from screen readers, because the text beside it says the same. */
export function TapeMeasureDrawing({ around }: { around: keyof typeof places }) {
  const { top, tape } = places[around];
  return (
    <Svg width={96} height={112} viewBox={`-54 ${top} 108 126`} aria-hidden>
      <Rect x={-54} y={top} width={108} height={126} fill="#EEF4FC" />
      {layers.map(({ fill, d }) => (
        <G key={fill} fill={fill}>
          <Path d={d} />
          <Path d={d} transform="scale(-1 1)" />
        </G>
      ))}
      <Ellipse cx={0} cy={26} rx={12} ry={14.5} fill={SKIN} />
      <Path
        d="M-12.5 28c-4-13 3-19 12.5-19s16.5 6 12.5 19c-1-5-3-8-6-10-5 3-12 3-16 2-2 2-2.5 5-3 8z"
        fill="#4f2f21"
      />
      <Path d={tape} fill="none" stroke="#f0c01a" strokeWidth={6} />
      <Path d={tape} fill="none" stroke="#4f2f21" strokeWidth={2.5} strokeDasharray="0.7 2.8" />
    </Svg>
  );
}
