/*
 * Describes how each ingredient looks from above, as functions that return SVG text around (0, 0).
 * Small builders take sizes and colours and mostly return a drawing function, which FOODS stores
 * under the ingredient's name beside a size. Outlines, bends and colours are drawn from chance at
 * the moment of the call, so repeated calls give varied pieces. The dishes decide where the pieces
 * go and how many there are.
 */
import type { IngredientName } from '../../backend/cookbook/ingredients';
import { around, between, oneOf } from './chance';
import {
  anywhere,
  blurred,
  box,
  disc,
  flat,
  line,
  lump,
  placed,
  plump,
  polar,
  specks,
  times,
  within,
} from './shapes';

/**
 * The size does more than describe: it sets how many pieces a heap gets and whether a food counts
 * as a topping. For long foods it is a compromise, such as 17 for green beans that are 70 long.
 */
export interface Food {
  /** About the radius that one piece covers. */
  size: number;
  /**
   * Must be a function and not a finished text, because it is called again for each piece.
   */
  piece: () => string;
  /** Draws the food as the main thing on a plate, if that isn't a heap of pieces. */
  whole?: () => string;
}

const block = (across: number, down: number) =>
  lump(across, down, { rough: 0.05, corners: 16, squareness: 0.55 });

/**
 * Takes the finished outline, since a lump comes out differently at each call and the flesh, the
 * browning and the shading must all share one shape. The fill of the last layer needs an element
 * with the id bulge in the surrounding SVG.
 */
function seared(path: string, flesh: string, crust: string, reach: number) {
  const browning = blurred(specks(reach / 3, reach, 4 + reach / 10, crust));
  // The bars cover x from -125 to 125 whatever the size of the piece, and rely on `within` to end
  // at its outline.
  const bars = times(11, (bar) => line(`M${bar * 21 - 125} -60l40 120`, '#52240c88', 4.5));
  return (
    flat(path, flesh) +
    within(path, browning + bars + specks(reach, reach, 0.9, '#3b2410')) +
    flat(path, 'url(#bulge)')
  );
}

/**
 * Lays seven slices in a row from x -87 to 87, each over the one before. The middle one is scaled
 * by 1.6 and the outer ones by 1.33, and those also sit 12 lower, which bends the row into an arc.
 */
const fanned = (slice: () => string) => () =>
  times(7, (index) =>
    placed(
      slice(),
      [index * 29 - 87, Math.abs(index - 3) * 4],
      78 + index * 3,
      1.6 - Math.abs(index - 3) * 0.09,
    ),
  );

function meatSlice(crust: string, flesh: string, middle: string) {
  // The blurred middle lets the inner colour fade into the flesh, while the slightly smaller flesh
  // leaves a rim of crust.
  const inside = flat(block(28, 8.5), flesh) + blurred(flat(lump(21, 5), middle));
  return plump(block(32, 12), crust) + placed(inside, [0, 1]) + specks(5, 11, 0.6, crust);
}

function fillet(flesh: string, flakes: string, crust: string) {
  const path = block(104, 46);
  // Curved lines every 17 units suggest the flakes. They are taller than the fillet and are held
  // within its outline below.
  const grain = times(13, (flake) => line(`M${flake * 17 - 108} -50q26 50 0 100`, flakes, 2.4));
  const browning = blurred(specks(26, 100, 11, crust)) + specks(110, 105, 1, '#4b3014');
  return flat(path, flesh) + within(path, grain + browning) + flat(path, 'url(#bulge)');
}

/**
 * The smaller, shifted patch looks like the upper face of the cube: at size 15 it is about 9 by 8.
 */
const cube = (size: number, color: string, top: string) => () =>
  plump(block(size, size * 0.9), color) +
  placed(flat(block(size * 0.62, size * 0.52), top), [-1, -1]);

const meatball = (color: string) => () =>
  plump(lump(22, 22, { rough: 0.08, corners: 14 }), color) +
  specks(16, 17, 2.4, '#54260f66') +
  specks(12, 16, 1.3, '#f0c58a99');

const leaf =
  (length: number, colors: string[], rough = 0.07) =>
  () =>
    plump(lump(length, length * 0.6, { rough, corners: rough > 0.1 ? 30 : 8 }), oneOf(colors)) +
    line(`M${-length} 0Q0 -3 ${length * 0.8} 0`, '#eaffc888', length / 14) +
    times(3, (vein) =>
      line(
        `M${((vein - 1) * length) / 2.4 + 5} ${-length / 3}l-9 ${length / 3 - 1}l9 ${length / 3}`,
        '#eaffc844',
        1,
      ),
    );

/**
 * Five bunches stand in a ring from 150 to 390 degrees, 60 apart, which leaves the place at 90
 * free; the sixth covers the middle, where the stem begins.
 */
const floret = (stem: string, colors: string[], buds: string) => () =>
  line('M0 0L0 24', stem, 10) +
  times(6, (bunch) =>
    placed(plump(lump(11), oneOf(colors)), bunch < 5 ? polar(13, 150 + bunch * 60) : [0, -2]),
  ) +
  placed(specks(34, 18, 1.2, buds), [0, -3]);

/**
 * A slice with a rim of skin about 3 wide. The seven seeds are 51 degrees apart, which comes to
 * 357 and so nearly closes the circle.
 */
const round = (radius: number, skin: string, flesh: string, seeds: string) => () =>
  plump(lump(radius + 1, radius, { rough: 0.03 }), skin) +
  flat(lump(radius - 2, radius - 3, { rough: 0.03 }), flesh) +
  times(7, (seed) =>
    placed(flat(lump(2.8, 1.4), seeds), polar(radius * 0.4, seed * 51), seed * 51),
  );

const strip =
  (length: number, width: number, bend: number, colors: string[], shine = '#ffffff55') =>
  () => {
    // Kept in a variable because the bend is random: the shine has to follow the same curve as the
    // strip beneath it.
    const path = `M${-length / 2} 0Q0 ${bend * between(0.5, 1.3)} ${length / 2} 0`;
    return (
      line(path, oneOf(colors), width) + placed(line(path, shine, width / 3.5), [0, -width / 5])
    );
  };

const strands = (skin: string, flesh: string) => () =>
  times(3, () => {
    // Both ends and both bends vary, so the three strands cross each other in a different way each
    // time.
    const path = `M-32 ${around(12)}C-14 ${around(44)} 14 ${around(44)} 32 ${around(12)}`;
    // The wider, darker line lies 1 lower and remains visible as an edge along the flesh.
    return placed(line(path, skin, 5.5), [0, 1]) + line(path, flesh, 3.6);
  });

const grains = (count: number, area: number, length: number, colors: string[]) => () =>
  times(count, () =>
    placed(
      flat(lump(length, length * 0.58, { corners: 6 }), oneOf(colors)),
      anywhere(area),
      between(0, 180),
    ),
  );

/**
 * The outline is drawn as a line and not filled, which makes a ring.
 */
const hoop = (radius: number, color: string, width: number) => () =>
  line(lump(radius, radius * 0.85), color, width);

/**
 * Each of the eight segments covers 37 of its 45 degrees, from 4 to 41, so strips of pith 8
 * degrees wide remain between them.
 */
const citrus = (peel: string, flesh: string) => () =>
  disc(25, peel) +
  disc(22, '#fdf9dd') +
  times(8, (part) =>
    flat(
      `M${polar(2.5, part * 45 + 22)}L${polar(20, part * 45 + 4)}A20 20 0 0 1 ${polar(20, part * 45 + 41)}Z`,
      flesh,
    ),
  );

/**
 * The tail comes first, then eight shells along a curve of 203 degrees. Each overlaps the one
 * before and is larger, from a radius of 5.5 up to 11.45, so the body thickens towards the head.
 */
const shrimp = () =>
  placed(plump('M0 0l-15 -9l4 9l-4 9z', '#e2502c'), polar(18, 268), -8) +
  times(8, (joint) => {
    const radius = 5.5 + joint * 0.85;
    const shell =
      plump(lump(radius, radius, { rough: 0.02 }), '#fbab7e') +
      line(`M${-radius * 0.6} -3Q0 ${-radius} ${radius * 0.8} -3`, '#ec5f2f', 2.6);
    return placed(shell, polar(17, 280 + joint * 29), 280 + joint * 29);
  });

/**
 * Either a whole small tomato or a slice. Both are built before one is picked, so both use up
 * chance numbers. Red is listed twice among three colours and so comes up two times in three.
 */
const tomato = () =>
  oneOf([
    plump(lump(16, 15, { rough: 0.02 }), oneOf(['#e5301c', '#e5301c', '#f7a51b'])) +
      disc(2.6, '#ffffffbb', [-5, -6]),
    round(17, '#d92514', '#f4573a', '#ffd36b')(),
  ]);

/**
 * The highlight scales along: a yolk of 12 gets a spot of radius 2 at (-4, -4).
 */
const yolk = (radius: number) =>
  plump(lump(radius, radius, { rough: 0.02 }), '#ffb000') +
  disc(radius / 6, '#ffffffaa', [-radius / 3, -radius / 3]);

export const friedEgg = () =>
  plump(lump(46, 42, { rough: 0.14, corners: 11 }), '#fffdf5') +
  yolk(17) +
  specks(9, 30, 0.9, '#5a3a1a');

/**
 * Named, because the same slice serves both as a single piece and in the fan on a plate.
 */
const chickenSlice = () => meatSlice('#c67a2c', '#f3d9ad', '#fbeed3');
const steakSlice = () => meatSlice('#58291a', '#a9604a', '#d0554e');
const tunaSlice = () => meatSlice('#b89a78', '#c5354b', '#d9405a') + specks(9, 13, 1, '#fff3d6');
/**
 * With a size of 8, herbs count as toppings: little groups of five flecks.
 */
const herb = (colors: string[]): Food => ({ size: 8, piece: grains(5, 7, 3.8, colors) });

/** Ingredients that melt into the dish, such as oil and spices, are left out. */
export const FOODS: Partial<Record<IngredientName, Food>> = {
  chicken: { size: 27, piece: chickenSlice, whole: fanned(chickenSlice) },
  thighs: {
    size: 25,
    // The arrow matters: without it, `block` would run once on loading, before any seed is set,
    // and all pieces would share one outline.
    piece: () => seared(block(23, 19), '#e39a43', '#b4531a', 18),
    whole: () =>
      times(2, (side) =>
        placed(seared(lump(60, 50), '#dd8a36', '#a9441a', 52), [side * 104 - 52, 0], side * 40),
      ),
  },
  turkey: { size: 24, piece: meatball('#cf9050') },
  beef: { size: 24, piece: meatball('#86472a') },
  steak: { size: 27, piece: steakSlice, whole: fanned(steakSlice) },
  tuna: { size: 27, piece: tunaSlice, whole: fanned(tunaSlice) },
  salmon: {
    size: 18,
    piece: cube(15, '#f9733f', '#ff9a68'),
    whole: () => fillet('#f6844c', '#ffd2b0', '#c8561d88'),
  },
  cod: {
    size: 22,
    piece: cube(19, '#fbeed6', '#efc88a'),
    whole: () => fillet('#fdf0d8', '#e3c9a0', '#e2a24a88'),
  },
  shrimp: { size: 27, piece: shrimp },
  scallops: {
    size: 30,
    piece: () =>
      plump(lump(27, 26, { rough: 0.04 }), '#fbebcd') +
      blurred(flat(lump(19), '#cf8530')) +
      specks(12, 15, 1.6, '#8f4a1488'),
  },
  tofu: { size: 21, piece: cube(17, '#e0a04a', '#f3cb82') },
  eggs: {
    size: 30,
    piece: () => plump(lump(29, 22, { rough: 0.02 }), '#fffef8') + yolk(12),
    // Three fried eggs, 72 apart, with the middle one 30 higher; different turns hide that they
    // are made in the same way.
    whole: () =>
      times(3, (egg) => placed(friedEgg(), [egg * 72 - 72, (egg % 2) * -30], egg * 80, 1.15)),
  },
  mozzarella: { size: 24, piece: () => plump(lump(23, 21), '#fffdf4') },
  feta: { size: 12, piece: cube(9, '#fbf6e6', '#ffffff') },
  cheddar: { size: 12, piece: strip(22, 4, 6, ['#f9b233', '#fcc650']) },
  parmesan: { size: 9, piece: grains(4, 9, 3.5, ['#fff3cf']) },

  spinach: { size: 25, piece: leaf(31, ['#2f7d2b', '#3d9133', '#286c28']) },
  kale: { size: 25, piece: leaf(32, ['#2c6b38', '#3a7f3f', '#4c9140'], 0.24) },
  lettuce: { size: 28, piece: leaf(38, ['#7fc241', '#9bd153', '#62ad37'], 0.13) },
  mushrooms: {
    size: 19,
    piece: () =>
      plump('M-20 4C-22 -22 22 -22 20 4Q12 8 6 4L8 19Q0 22 -8 19L-6 4Q-12 8 -20 4Z', '#d5ae7c') +
      line('M-19 1C-19 -20 19 -20 19 1', '#7e5230', 3) +
      line('M-14 2q3 -5 7 -1M14 2q-3 -5 -7 -1', '#6a4426', 3),
  },
  zucchini: { size: 21, piece: round(21, '#2f6f28', '#e9e49a', '#cdbb62') },
  zoodles: { size: 17, piece: strands('#4f9230', '#dbe896') },
  squash: { size: 17, piece: strands('#dd9f22', '#fbd861') },
  cauliflower: {
    size: 21,
    piece: floret('#e9e2b8', ['#fdf4d9', '#f8e6b8', '#f0cf8e'], '#d3a55a88'),
  },
  rice: { size: 14, piece: grains(26, 17, 4, ['#fffaea', '#f6e8c3', '#ecd59c']) },
  cabbage: { size: 14, piece: strip(48, 6, 20, ['#d7e79f', '#bcd97e', '#eaf1c2']) },
  redCabbage: { size: 14, piece: strip(48, 6, 20, ['#7c2470', '#97308a', '#641c60']) },
  broccoli: { size: 22, piece: floret('#9ccb5a', ['#3a8a2c', '#2f7727', '#499b32'], '#8cca5599') },
  eggplant: { size: 30, piece: round(31, '#46204d', '#e6bd73', '#a06d2e') },
  peppers: {
    size: 18,
    piece: strip(46, 10, 18, ['#e3301d', '#fbbf17', '#f47b16', '#e3301d', '#4c9e2e']),
  },
  tomatoes: { size: 17, piece: tomato },
  cucumber: { size: 21, piece: round(21, '#2d7a35', '#d6efb5', '#f8fde9') },
  greenBeans: { size: 17, piece: strip(70, 8.5, 12, ['#4c9a2f', '#62ab38', '#3e8a2b']) },
  asparagus: {
    size: 19,
    // The strip is called at once, since this function has to return text. Six buds from x 44 to
    // 64, by turns above and below the middle, form the tip.
    piece: () =>
      strip(110, 9, 4, ['#69a934', '#58992f'])() +
      times(6, (bud) => placed(plump(lump(7, 4), '#4a7a2c'), [44 + bud * 4, bud % 2 ? 2 : -2])),
  },
  radishes: { size: 16, piece: round(16, '#dd2a55', '#fff7f5', '#fbdde2') },
  celery: { size: 14, piece: strip(20, 8, 18, ['#a9d267', '#93c455']) },

  avocado: {
    size: 22,
    piece: () =>
      plump('M-34 6Q0 -36 34 6Q0 0 -34 6Z', '#78ad35') +
      flat('M-29 5Q0 -24 29 5Q0 2 -29 5Z', '#d9e47c'),
  },
  olives: { size: 11, piece: hoop(7, '#3b2433', 5.5) },
  almonds: {
    size: 10,
    piece: () => flat(lump(10, 6), '#b9763a') + flat(lump(8.5, 4.6), '#f6dfb0'),
  },
  peanuts: { size: 9, piece: grains(3, 8, 5, ['#dfae68', '#cf9750']) },
  sesame: { size: 8, piece: grains(7, 17, 2.4, ['#fff4d8', '#fff4d8', '#2c2420']) },
  pesto: herb(['#5d8f22', '#76a62c']),
  basil: { size: 12, piece: leaf(16, ['#2f9133', '#3fa53b']) },
  cilantro: herb(['#3d9e35', '#58b441']),
  parsley: herb(['#2a7d2c', '#3c9435']),
  dill: {
    size: 10,
    piece: () => times(5, (twig) => line(`M${twig * 4 - 4} -6l-6 6l6 6m-6 -6h6`, '#3e8a35', 1.2)),
  },
  scallions: { size: 8, piece: hoop(5, '#6cba3e', 3) },
  chili: { size: 8, piece: grains(4, 14, 2.2, ['#c32213']) },
  lemon: { size: 25, piece: citrus('#f6cd1b', '#fbe469') },
  lime: { size: 25, piece: citrus('#4e9e2b', '#bfde6b') },
};

/** Browned mince, for a filling. */
export const MINCE: Food = {
  size: 9,
  // A high roughness makes the crumbs ragged, and three browns keep a heap from looking like one
  // mass.
  piece: () => plump(lump(9, 8, { rough: 0.3 }), oneOf(['#a55c2c', '#8f4824', '#bb7038'])),
};

/**
 * A fixed text and not a function, so all skewers share it. It is longer than the row of foods,
 * whose places run from -140 to 150.
 */
export const STICK = box(400, 5, 2.5, '#d9b57c');
