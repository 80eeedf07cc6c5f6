import { around, between, oneOf } from './chance';
import { blurred, box, disc, flat, line, placed, raised, times } from './shapes';

const GLAZES = ['#fbfaf6', '#fbfaf6', '#f1e9da', '#3f6f8f', '#9cc3bd', '#33383d', '#c9704b'];
const CLOTHS = ['#c9503f', '#47749b', '#e2b447', '#7c9c6d', '#ece5d6', '#d98d7c'];

const planks = (wood: string) => () =>
  box(900, 900, 0, wood) +
  times(9, (plank) =>
    placed(
      box(900, 96, 0, oneOf(['#0000000d', '#ffffff12', '#00000000'])) +
        line('M-450 48h900', '#00000030', 2),
      [0, plank * 96 - 384],
    ),
  ) +
  times(60, () =>
    line(
      `M${between(-600, 200)} ${around(380)}q200 ${around(10)} 400 0`,
      '#3a1c0014',
      between(1, 3),
    ),
  );

const stone = (color: string, veins: string) => () =>
  box(900, 900, 0, color) +
  blurred(
    times(12, () =>
      line(
        `M-450 ${around(400)}C-100 ${around(400)} 100 ${around(400)} 450 ${around(400)}`,
        veins,
        between(1, 6),
      ),
    ),
  );

const TOPS = [
  planks('#c99a63'),
  stone('#f0eeea', '#8a8a9022'),
  planks('#7c5234'),
  stone('#bcd6d2', '#ffffff33'),
  stone('#454b52', '#ffffff12'),
  planks('#e9dfcf'),
  stone('#f0cfae', '#ffffff33'),
];

const napkin = () =>
  box(210, 330, 4, oneOf(CLOTHS)) +
  times(4, (stripe) => line(`M${[-88, -78, 78, 88][stripe]} -163v326`, '#ffffff88', 3)) +
  blurred(line('M-30 -160q20 160 -6 320', '#00000018', 9));

const STEEL = '#cfd3d6';

export const FORK =
  line('M0 -40V110', STEEL, 9) +
  flat('M-15 -72h30q0 34 -15 38q-15 -4 -15 -38z', STEEL) +
  times(4, (tine) => line(`M${tine * 8.6 - 13} -70v-38`, STEEL, 4));
export const SPOON = `${line('M0 -40V110', STEEL, 9)}<ellipse cy="-70" rx="24" ry="35" fill="${STEEL}"/><ellipse cy="-70" rx="21" ry="32" fill="url(#hollow)"/>`;
export const CHOPSTICKS = line('M-9 -130L-12 130M4 -130L14 130', '#8a3a24', 6);

/** Neighbours in a list get different table tops. */
export const tableTop = (number: number) =>
  placed(TOPS[number % TOPS.length]?.() ?? '', [0, 0], around(25));

export const cloth = (x: number) => raised(placed(napkin(), [x, around(50)], around(22)));

export function bowl(radius: number, glaze = oneOf(GLAZES)) {
  const rim = disc(radius - 3, '#ffffff30') + disc(radius - 6, glaze);
  return raised(disc(radius, glaze), radius / 20) + rim + disc(radius - 9, 'url(#hollow)');
}

export function plate() {
  const glaze = oneOf(GLAZES);
  const well = disc(158, 'url(#hollow)') + disc(152, `${glaze}aa`);
  return raised(disc(190, glaze), 6) + disc(186, '#ffffff30') + disc(183, glaze) + well;
}

export function pan() {
  const iron = oneOf(['#2b2b2e', '#2b2b2e', '#b93527', '#245a78']);
  const handles =
    placed(box(190, 40, 20, iron) + disc(8, '#00000066', [72, 0]), [260, 0]) +
    placed(box(56, 90, 22, iron), [-182, 0]);
  return (
    raised(placed(handles, [0, 0], oneOf([38, 142])) + disc(186, iron), 8) +
    disc(180, '#ffffff28') +
    disc(176, '#232120')
  );
}

export function bakingDish() {
  const glaze = oneOf(GLAZES);
  return (
    raised(box(486, 120, 26, glaze) + box(430, 310, 38, glaze), 8) +
    box(418, 298, 33, '#ffffff30') +
    box(402, 282, 27, '#00000033')
  );
}

export function board() {
  const wood = oneOf(['#dcb27a', '#b9824c', '#3a3d42']);
  return (
    raised(box(440, 336, 26, wood), 6) +
    times(22, () => line(`M-205 ${around(155)}q205 ${around(12)} 410 0`, '#3a1c0016', 2))
  );
}
