/*
 * Draws a cook behind a bowl of vegetables as a square picture that fills whatever box it is
 * given. The shapes are layered from back to front: kitchen, body, head and hat, apron,
 * vegetables, bowl, hands.
 */
import Svg, { Circle, Ellipse, Path, Rect, type SvgProps } from 'react-native-svg';

/** The dark apron fills the middle, where white headings are laid over the picture. */
export function ChefDrawing(props: SvgProps) {
  // `slice` scales the picture until it covers the box and crops what sticks out, evenly on both
  // sides. In a box of 400 by 200, the part from y 100 to 300 stays visible, so the apron, which
  // starts at y 200, fills the lower half. The bowl must follow the vegetables, since it hides
  // everything of them below its rim at y 318. The hat is squeezed to 0.8 of its height and then
  // moved down by 26, which puts its lower edge at 78 × 0.8 + 26 = 88.4, just over the top of the
  // face at 86.
  return (
    <Svg
      width={400}
      height={400}
      viewBox="0 0 400 400"
      preserveAspectRatio="xMidYMid slice"
      {...props}
    >
      <Rect width={400} height={400} fill="#ade7d9" />
      <Circle cx={200} cy={150} r={150} fill="#e4f7f6" />
      <Path d="M0 92h88M312 92h88" stroke="#116963" strokeWidth={6} />
      <Path d="M18 92V62h26v30M56 92V48h18v44" fill="#28cc9e" />
      <Path d="M330 92V56h22v36M362 92V70h24v22" fill="#f0c01a" />
      <Path d="M30 400V268c0-56 42-88 98-94l72-14 72 14c56 6 98 38 98 94v132z" fill="#ffffff" />
      <Path d="M172 132h56v36c0 16-12 28-28 28s-28-12-28-28z" fill="#d99a72" />
      <Path d="M152 86h96v34c0 28-20 50-48 50s-48-22-48-50z" fill="#EFB79A" />
      <Path
        d="M150 78V58c-20-2-30-14-30-28 0-18 17-28 33-23 9-13 27-19 47-19s38 6 47 19c16-5 33 5 33 23 0 14-10 26-30 28v20z"
        transform="translate(0 26) scale(1 .8)"
        fill="#ffffff"
      />
      <Path d="M150 76h100" stroke="#d1d1d1" strokeWidth={3} />
      <Circle cx={182} cy={116} r={4} fill="#4f2f21" />
      <Circle cx={218} cy={116} r={4} fill="#4f2f21" />
      <Path
        d="M184 138a20 20 0 0 0 32 0"
        fill="none"
        stroke="#8B3609"
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path d="M86 400V214c0-8 6-14 14-14h200c8 0 14 6 14 14v186z" fill="#0d544f" />
      <Path
        d="M112 202l44-32M288 202l-44-32"
        stroke="#0d544f"
        strokeWidth={10}
        strokeLinecap="round"
      />
      <Ellipse cx={200} cy={318} rx={92} ry={16} fill="#56C281" />
      <Circle cx={152} cy={308} r={16} fill="#f14e95" />
      <Circle cx={240} cy={306} r={18} fill="#f0c01a" />
      <Path
        d="M196 316c0-24 12-38 36-40 2 24-10 38-36 40zM196 316c-2-20-12-32-32-34 0 20 12 32 32 34z"
        fill="#28cc9e"
      />
      <Path d="M104 318h192a96 78 0 0 1-192 0z" fill="#FEF2EB" />
      <Path d="M62 400V290M338 400V290" stroke="#DFE3E8" strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M92 344c0-12 8-20 18-20s16 8 20 18l8 22c-22 10-46 0-46-20zM308 344c0-12-8-20-18-20s-16 8-20 18l-8 22c22 10 46 0 46-20z"
        fill="#EFB79A"
      />
    </Svg>
  );
}
