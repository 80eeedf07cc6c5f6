/*
 * Composes the picture of a recipe as SVG text. The ingredients are first sorted into mains,
 * sides, toppings and citrus; the recipe's kind of dish then picks the function that arranges
 * them, and the laid table is put around the result. Text that is joined later lies on top.
 * Shapes, places and turns come from one shared sequence of chance numbers, so the order of the
 * calls matters as well: an added or moved call changes everything drawn after it.
 */
import type { IngredientName } from '../../backend/cookbook/ingredients';
import { ingredientsOf, type Recipe } from '../../backend/cookbook/Recipe';
import { around, between, oneOf, shuffled } from './chance';
import { FOODS, type Food, friedEgg, MINCE, STICK } from './foods';
import {
  anywhere,
  blurred,
  box,
  disc,
  flat,
  line,
  lump,
  type Point,
  placed,
  plump,
  polar,
  raised,
  specks,
  times,
} from './shapes';
import {
  bakingDish,
  board,
  bowl,
  CHOPSTICKS,
  cloth,
  FORK,
  pan,
  plate,
  SPOON,
  tableTop,
} from './table';

/**
 * Compared with a food's size: feta, at 12, is still a topping, while rice, at 14, counts as a
 * side.
 */
const LARGEST_TOPPING = 12;
const CENTRE: Point = [0, 0];
const TOMATO_SAUCE = '#cf4020';

/** A recipe's ingredients, by the part that they play in its picture. */
function cast(recipe: Recipe) {
  // Ingredients without an entry in FOODS drop out here and are not drawn.
  const seen = ingredientsOf(recipe).flatMap(({ name, portion }) => {
    const food = FOODS[name];
    return food ? [{ ...food, name, portion }] : [];
  });
  const citrus = seen.find(({ name }) => name === 'lemon' || name === 'lime');
  // Just the one fruit found above is set aside; if a recipe has both lemon and lime, the other
  // stays in the dish.
  const inDish = seen.filter((food) => food !== citrus);
  const large = inDish.filter(({ size }) => size > LARGEST_TOPPING);
  return {
    citrus,
    mains: large.filter(({ portion }) => portion === 'lean'),
    sides: large.filter(({ portion }) => portion !== 'lean'),
    toppings: inDish.filter(({ size }) => size <= LARGEST_TOPPING),
    // Asks the recipe and not the drawn foods, because crushedTomatoes, curry and soySauce have no
    // entry in FOODS but still decide the colour of a sauce.
    has: (name: IngredientName) => name in recipe.amounts,
  };
}

type Cast = ReturnType<typeof cast>;

/**
 * Calls piece anew each time, so no two pieces need look alike. Leaving out degrees, or passing
 * undefined, turns the piece at random.
 */
const dropped = (food: Food, point: Point, degrees = between(0, 360), scale = 1) =>
  raised(placed(food.piece(), point, degrees, scale * between(1, 1.2)));

/** Points spread evenly over a round area, as the seeds of a sunflower are. */
function spread(count: number, radius: number, centre = CENTRE) {
  const turn = between(0, 360);
  // The square root gives each point an equal share of the area: of 4 points within 100, the first
  // lies about 35 from the centre and the last about 94. Points run from the inside out, which is
  // why heap reverses them to put the middle on top.
  return Array.from({ length: count }, (_, index) =>
    polar(radius * Math.sqrt((index + 0.5) / count), turn + index * 137.5 + around(7), centre),
  );
}

/**
 * Gives each food exactly `each` pieces. The points are shuffled first, as otherwise the order of
 * the foods would follow the spiral. An empty list of foods gives an empty text.
 */
const strewn = (foods: Food[], each: number, radius: number, centre = CENTRE) =>
  shuffled(spread(each * foods.length, radius, centre))
    .map((point, index) => dropped(foods[index % foods.length] as Food, point))
    .join('');

/** Long pieces get `degrees`, so that they lie side by side in their heap. */
const heap = (food: Food, radius: number, centre: Point, degrees?: number) =>
  spread(Math.ceil(1.5 * (radius / food.size) ** 2), radius - food.size * 0.6, centre)
    .reverse()
    .map((point) => dropped(food, point, degrees && degrees + around(14)))
    .join('');

const isNamed = (names: IngredientName[]) => (food: { name: IngredientName }) =>
  names.includes(food.name);
const isLong = isNamed(['asparagus', 'greenBeans', 'avocado', 'peppers']);
/**
 * Foods that can lie beneath the others as a base.
 */
const isBed = isNamed(['lettuce', 'spinach', 'kale', 'zoodles', 'squash', 'rice', 'cabbage']);
const isMince = isNamed(['turkey', 'beef']);

const crumbled = (mains: Cast['mains']) => mains.map((food) => (isMince(food) ? MINCE : food));
/**
 * Single crumbs would get lost in a dish, so mince is strewn in small heaps of 8 crumbs: 1.5 × (20
 * / 9)², rounded up. The test is for the MINCE object itself, so crumbled has to run before this.
 */
const clustered = (food: Food): Food =>
  food === MINCE ? { size: 20, piece: () => heap(food, 20, CENTRE) } : food;

/**
 * Works from the bottom up: a wide bed, the other sides, the mains, then the toppings. Without a
 * real bed food the first side takes that part.
 */
function tossed({ mains, sides, toppings }: Cast, radius: number) {
  const bed = sides.find(isBed) ?? sides[0];
  const others = sides.filter((food) => food !== bed);
  return (
    (bed ? heap(bed, radius + 14, CENTRE) : '') +
    strewn(others, Math.ceil(26 / Math.max(2, others.length)), radius - 8) +
    strewn(crumbled(mains).map(clustered), mains.length > 1 ? 5 : 11, radius - 24) +
    strewn(toppings, 13, radius - 15)
  );
}

/**
 * The last disc is filled by a reference to the id hollow, which the surrounding SVG has to
 * define.
 */
const liquid = (color: string, radius: number) =>
  disc(radius, color) +
  blurred(specks(26, radius - 18, 9, '#ffd98a44')) +
  specks(50, radius - 8, 2, '#ffe9a866') +
  disc(radius, 'url(#hollow)');

/**
 * The first match wins, so a soup with both crushedTomatoes and cheddar is red.
 */
function soupColor({ has }: Cast) {
  if (has('crushedTomatoes')) return TOMATO_SAUCE;
  if (has('curry') || has('cheddar')) return '#f2b93f';
  return has('steak') || has('soySauce') ? '#a5642a' : '#e8bd5e';
}

const melted = (across: number, down: number, color: string) =>
  raised(plump(lump(across, down, { rough: 0.2, corners: 13 }), color), 1) +
  blurred(specks(4, down * 0.7, 5, '#c06a1ccc'));

const cheeseColor = ({ has }: Cast) => (has('cheddar') ? '#fbc550' : '#fdeebf');

/**
 * One function for each kind of dish, as the type demands. Each gets the sorted foods and draws
 * around (0, 0).
 */
const DISHES: Record<Recipe['dish'], (cast: Cast) => string> = {
  plate({ mains: [main], sides, toppings, citrus }) {
    const turn = around(40);
    const heaps = sides.map((food, index) => {
      // The sides fan out around the point opposite the main. Two lie at 230 and 310 degrees
      // before the turn is added; three lie closer, at 214, 270 and 326, and their heaps are
      // smaller.
      const angle = turn + 270 + (index - (sides.length - 1) / 2) * (sides.length > 2 ? 56 : 80);
      return heap(
        food,
        sides.length > 2 ? 56 : 70,
        polar(90, angle),
        isLong(food) ? angle + 90 : undefined,
      );
    });
    const spot = polar(52, turn + 90);
    // Only the first main is served: in one piece if it has such a drawing, otherwise as 7 strewn
    // pieces.
    const served = main?.whole
      ? raised(placed(main.whole(), spot, turn, 1.1), 4)
      : main && strewn([main], 7, 72, spot);
    return (
      plate() +
      heaps.join('') +
      served +
      strewn(toppings, 7, 70, spot) +
      (citrus ? dropped(citrus, polar(128, turn + 118)) : '')
    );
  },

  bowl({ mains, sides, toppings, has }) {
    const foods = [...sides, ...mains];
    const bed = sides.find(isBed);
    const base = bowl(186) + (bed ? disc(156, '#d9c48c') + heap(bed, 158, CENTRE) : '');
    // With few sides everything is mixed. The pieces then keep within 88 if there is sauce, so
    // that they stay on its patch of about 112 by 106.
    if (sides.length < 3) {
      const sauce = has('crushedTomatoes')
        ? plump(lump(112, 106, { corners: 15 }), TOMATO_SAUCE)
        : '';
      return (
        base +
        sauce +
        strewn(
          foods.filter((food) => food !== bed),
          9,
          sauce ? 88 : 118,
        ) +
        strewn(toppings, 9, 110)
      );
    }
    const turn = between(0, 360);
    const heaps = foods
      .filter((food) => food !== bed)
      .map((food, index, { length }) => {
        // The length is that of the filtered list, so the heaps share the full circle without a
        // gap for the bed: four of them are 90 degrees apart.
        const angle = turn + (index * 360) / length;
        return heap(food, 66, polar(94, angle), isLong(food) ? angle : undefined);
      });
    return base + heaps.join('') + strewn(toppings, 12, 120);
  },

  salad: (foods) => bowl(188) + tossed(foods, 142),

  skillet(foods) {
    const { mains, sides, toppings, has } = foods;
    const empty = pan();
    if (!has('crushedTomatoes')) return empty + liquid('#7a4a1c', 166) + tossed(foods, 140);
    // In tomato sauce, eggs take the place of all mains and are always drawn fried.
    const onTop = has('eggs') ? [{ size: 46, piece: friedEgg }] : mains;
    return (
      empty +
      liquid(TOMATO_SAUCE, 170) +
      strewn(sides, 13, 142) +
      strewn(onTop, has('eggs') ? 6 : 11, 122) +
      strewn(toppings, 11, 140)
    );
  },

  soup(foods) {
    const { mains, sides, toppings } = foods;
    const color = soupColor(foods);
    const pieces = [...sides, ...crumbled(mains).map(clustered)];
    // Pieces are drawn twice: these lie under a half-transparent layer of soup and seem sunken,
    // while the second lot, strewn later, floats on top.
    const sunken = `${strewn(pieces, 11, 132)}<g opacity=".55">${disc(162, color)}</g>`;
    return (
      bowl(186) + liquid(color, 162) + sunken + strewn(pieces, 8, 124) + strewn(toppings, 10, 105)
    );
  },

  frittata({ sides, toppings }) {
    const set =
      disc(172, '#d9952f') +
      blurred(
        disc(162, '#fbd55f') + specks(40, 150, 10, '#fff0a8aa') + specks(22, 155, 7, '#dc922f99'),
      );
    // Each line runs through the centre to the opposite edge, from 15 to 195 degrees for the
    // first, so three cuts make six slices.
    const cuts = times(3, (cut) =>
      line(`M${polar(168, cut * 60 + 15)}L${polar(168, cut * 60 + 195)}`, '#9a5a1a88', 2.5),
    );
    return pan() + set + cuts + strewn(sides, 9, 138) + strewn(toppings, 10, 140);
  },

  bake(foods) {
    const { sides, toppings, has } = foods;
    // Places one drawing in the middle of each cell, shifted by up to 7. With 8 columns the first
    // centre is at x = (0.5 / 8 - 0.5) × 372, about -163, and the last at 163.
    const grid = (columns: number, rows: number, draw: () => string) =>
      times(columns * rows, (cell) =>
        placed(draw(), [
          (((cell % columns) + 0.5) / columns - 0.5) * 372 + around(7),
          ((Math.floor(cell / columns) + 0.5) / rows - 0.5) * 252 + around(7),
        ]),
      );
    // Picks a side anew for each cell. A bake therefore needs at least one side and one topping;
    // its mains are not drawn.
    const vegetable = () => dropped(oneOf(sides), CENTRE);
    return (
      bakingDish() +
      box(394, 274, 24, has('crushedTomatoes') ? TOMATO_SAUCE : '#e9b04c') +
      grid(8, 5, vegetable) +
      grid(4, 3, () => melted(between(36, 58), between(30, 44), cheeseColor(foods))) +
      grid(3, 2, vegetable) +
      grid(5, 3, () => dropped(oneOf(toppings), anywhere(14)))
    );
  },

  stuffed(foods) {
    // Only minced meat and bed foods go inside; toppings are strewn over the cheese later.
    const filling = [...foods.mains.filter(isMince).map(() => MINCE), ...foods.sides.filter(isBed)];
    const pepper = (color: string) =>
      raised(
        line('M0 -56l5 -14', '#4b7d2a', 10) +
          plump(lump(58, 62, { rough: 0.06, corners: 14, squareness: 0.25 }), color),
        4,
      ) +
      flat(lump(47, 50), '#8a3d1a') +
      placed(strewn(filling, 16, 44), CENTRE, 0, 0.8) +
      melted(31, 29, cheeseColor(foods)) +
      strewn(foods.toppings, 2, 26);
    // Six peppers for two rows of three; a colour that is listed twice appears on two of them.
    const colors = shuffled(['#e0301e', '#f9bd18', '#4c9e2e', '#f47b16', '#e0301e', '#f9bd18']);
    return (
      bakingDish() +
      colors
        .map((color, index) =>
          placed(pepper(color), [(index % 3) * 128 - 128, index < 3 ? -66 : 68], around(25)),
        )
        .join('')
    );
  },

  skewers({ mains, sides, toppings }) {
    // Sides take the six even places and mains the five odd ones, each list starting again when it
    // runs out. Both lists must therefore hold something.
    const skewer = () =>
      raised(STICK) +
      times(11, (place) => {
        const foods = place % 2 ? mains : sides;
        return dropped(
          foods[Math.floor(place / 2) % foods.length] as Food,
          [place * 29 - 140, around(3)],
          90 + around(16),
          1.1,
        );
      });
    return (
      board() +
      times(4, (row) => placed(skewer(), [around(10), row * 76 - 114], around(4))) +
      strewn(toppings, 16, 150)
    );
  },

  // The first side is skipped as a filling, so the order of a recipe's ingredients matters here;
  // the green boat is drawn without asking for it.
  wraps({ mains, sides: [, ...sides], toppings }) {
    // Divides the boat's length of 190 into `count` sections and puts one piece of each food into
    // every section. With 10 sections the first pieces land between about -91 and -80.
    const filled = (foods: Food[], count: number) =>
      times(count, (place) =>
        foods
          .map((food) =>
            dropped(
              food,
              [around(28), ((place + between(0.2, 0.8)) / count - 0.5) * 190],
              undefined,
              0.9,
            ),
          )
          .join(''),
      );
    const boat = () =>
      raised(plump(lump(66, 150, { rough: 0.09, corners: 44 }), '#6db83a'), 4) +
      blurred(flat(lump(44, 128), '#cfe892')) +
      filled(sides, 10) +
      filled(crumbled(mains).map(clustered), 6) +
      filled(toppings, 6);
    return (
      board() + times(3, (place) => placed(boat(), [place * 132 - 132, around(8)], 6 + around(6)))
    );
  },
};

/**
 * Soup is decided first, so an Asian soup gets a spoon as well.
 */
function cutlery({ dish, cuisine }: Recipe) {
  if (dish === 'soup') return SPOON;
  return cuisine === 'asian' ? CHOPSTICKS : FORK;
}

/** The laid table from above, with the dish around (0, 0). */
export function drawRecipe(recipe: Recipe) {
  const foods = cast(recipe);
  // Cloth and cutlery go to this side; the small bowl and the loose pieces go to the other.
  const side = oneOf([-1, 1]);
  const extra = foods.toppings.at(-1) ?? oneOf(foods.sides);
  // Prefers the citrus fruit, then a side that isn't a bed, and last whatever fills the small
  // bowl.
  const loose = foods.citrus ?? foods.sides.find((food) => !isBed(food)) ?? extra;
  return [
    tableTop(recipe.id),
    cloth(side * 225),
    raised(placed(cutlery(recipe), [side * 268, 20], around(8))),
    placed(bowl(54) + heap(extra, 38, CENTRE), [side * -272, -130]),
    strewn([loose], 2, 44, [side * -268, 135]),
    DISHES[recipe.dish](foods),
  ].join('');
}
