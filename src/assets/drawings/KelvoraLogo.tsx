/*
 * Draws the logo: a star of twelve rays in two greens, the lettering, and a small registered mark.
 * The rays are computed once, when the module loads.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { Lettering } from './Lettering';

/** The path of one ray: a drop that points to the centre of the star, and is rotated around it. */
function ray(degrees: number): string {
  const angle = (degrees * Math.PI) / 180;
  // Turns a point around the origin. It serves for the relative offsets below as well, since a
  // rotation treats both alike.
  const at = (x: number, y: number) =>
    [x * Math.cos(angle) - y * Math.sin(angle), x * Math.sin(angle) + y * Math.cos(angle)]
      .map((value) => value.toFixed(2))
      .join(' ');
  const outwards = `c${at(1.7, -3.3)} ${at(2.5, -6.9)} ${at(2.5, -10.4)}`;
  const back = `c${at(0, 3.5)} ${at(0.8, 7.1)} ${at(2.5, 10.4)}`;
  // For 0 degrees, the path starts at (0, -6.6), runs out to (2.5, -17), rounds the end to (-2.5,
  // -17) and returns to the start.
  return `M${at(0, -6.6)}${outwards}a2.5 2.5 0 0 0 ${at(-5, 0)}${back}z`;
}

const darkRays = [0, 60, 120, 180, 240, 300].map(ray).join('');
/**
 * Shifted by 30 degrees, so that the light rays fall midway between the dark ones.
 */
const lightRays = [30, 90, 150, 210, 270, 330].map(ray).join('');

export function KelvoraLogo(props: SvgProps) {
  return (
    <Svg width={161} height={40} viewBox="0 0 161 40" {...props}>
      <Path d={darkRays} transform="translate(20 20)" fill="#116963" />
      <Path d={lightRays} transform="translate(20 20)" fill="#28cc9e" />
      <Lettering
        text={['K', 'E', 'L', 'V', 'O', 'R', 'A']}
        x={50}
        y={12.5}
        height={15}
        color="#1D1D1D"
      />
      <Path
        d="M-3 0a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M-.9 1.6v-3.2h1.1a.95 .95 0 0 1 0 1.9h-1.1M.2 .3l.9 1.3"
        transform="translate(156.5 13.5)"
        fill="none"
        stroke="#1D1D1D"
        strokeWidth={0.7}
      />
    </Svg>
  );
}
