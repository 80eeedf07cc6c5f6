import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';
import { Lettering } from './Lettering';

const RAY = 'M0 -6.6c1.7 -3.3 2.5 -6.9 2.5 -10.4a2.5 2.5 0 0 0 -5 0c0 3.5 .8 7.1 2.5 10.4z';
const RAYS = Array.from({ length: 12 }, (_, index) => index * 30);

export function KelvoraLogo(props: SvgProps) {
  return (
    <Svg width={161} height={40} viewBox="0 0 161 40" {...props}>
      <G transform="translate(20 20)">
        {RAYS.map((angle) => (
          <Path
            key={angle}
            d={RAY}
            transform={`rotate(${angle})`}
            fill={angle % 60 === 0 ? '#116963' : '#28cc9e'}
          />
        ))}
      </G>
      <Lettering
        text={['K', 'E', 'L', 'V', 'O', 'R', 'A']}
        x={50}
        y={12.5}
        height={15}
        color="#1D1D1D"
      />
      <G transform="translate(156.5 13.5)" fill="none" stroke="#1D1D1D" strokeWidth={0.7}>
        <Circle r={3} />
        <Path d="M-.9 1.6v-3.2h1.1a.95 .95 0 0 1 0 1.9h-1.1M.2 .3l.9 1.3" />
      </G>
    </Svg>
  );
}
