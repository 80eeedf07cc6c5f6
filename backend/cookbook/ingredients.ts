/**
 * Holds the table of ingredients that recipes refer to by key, and puts an amount of one into
 * words. Each entry combines a name in both languages, a measuring unit, the grams of fat, carbs
 * and protein in one such unit, and tags for filters. The helpers made by kind fix the portion and
 * unit, so that a row states only what differs. describeAmount joins a rounded figure, the unit's
 * words and the name, and settles the plural in both.
 */
export type Language = 'en' | 'es';

/** "{s}" stands for the plural's ending. */
const UNITS = {
  ounce: { en: 'oz ', es: 'oz de ' },
  cup: { en: 'cup{s} ', es: 'taza{s} de ' },
  tablespoon: { en: 'tbsp ', es: 'cucharada{s} de ' },
  teaspoon: { en: 'tsp ', es: 'cucharadita{s} de ' },
  piece: { en: '', es: '' },
};

type Unit = keyof typeof UNITS;
/**
 * The order matters: all three are plain numbers, so swapped ones would compile and give wrong
 * nutrition facts.
 */
type Grams = [fat: number, carbs: number, protein: number];

export interface Ingredient extends Record<Language, string> {
  /** Which of the plan's portions it counts towards. */
  portion: 'lean' | 'green' | 'healthyFat' | 'condiment';
  /**
   * Recipe amounts and the grams below both count in this unit, so changing it means restating
   * both.
   */
  unit: Unit;
  /** In one `unit` of the ingredient. */
  grams: Record<'fat' | 'carbs' | 'protein', number>;
  /** The words by which filters ask for it or avoid it. */
  tags: string[];
}

/**
 * Takes its arguments in two steps: the first fixes portion and unit, and the second describes one
 * ingredient. Arguments after the grams become tags, and an ingredient without them gets an empty
 * list.
 */
const kind =
  (portion: Ingredient['portion'], unit: Unit) =>
  (en: string, es: string, [fat, carbs, protein]: Grams, ...tags: string[]): Ingredient => ({
    portion,
    unit,
    en,
    es,
    grams: { fat, carbs, protein },
    tags,
  });

const lean = kind('lean', 'ounce');
/**
 * Eggs are counted, not weighed, so their grams are for one egg.
 */
const leanPiece = kind('lean', 'piece');
/**
 * The portion count relies on cups here: it takes a cup as one or two greens.
 */
const green = kind('green', 'cup');
const fat = kind('healthyFat', 'tablespoon');
const fatCup = kind('healthyFat', 'cup');
const liquid = kind('condiment', 'cup');
const condiment = kind('condiment', 'tablespoon');
const spice = kind('condiment', 'teaspoon');
/**
 * The unit has no words of its own, so a plural ending must stand in the name.
 */
const piece = kind('condiment', 'piece');

/**
 * The "meat" tag besides the specific one is what keeps these out of the meatless collection.
 */
const POULTRY = ['poultry', 'meat'];
const BEEF = ['beef', 'meat'];
// Counted as meat too, since vegetarians ask only to avoid "meat" and "fish".
const SHELLFISH = ['shellfish', 'all shellfish', 'meat'];
/**
 * Filters compare whole tags, so "cheese" and "all dairy" must both be listed to be found by
 * either.
 */
const CHEESE = ['cheese', 'all dairy'];

/**
 * Has no type annotation, so its keys stay literal for IngredientName. The numbers are grams in
 * one unit: 12 ounces of chicken breast hold 12 * 6.4 = 76.8 grams of protein.
 */
export const INGREDIENTS = {
  chicken: lean('chicken breast', 'pechuga de pollo', [0.7, 0, 6.4], ...POULTRY),
  thighs: lean('skinless chicken thighs', 'muslos de pollo sin piel', [1.2, 0, 5.6], ...POULTRY),
  turkey: lean('lean ground turkey', 'pavo molido magro', [2, 0, 5.4], ...POULTRY),
  steak: lean('sirloin steak', 'solomillo de res', [1.8, 0, 6], ...BEEF),
  beef: lean('lean ground beef', 'carne molida magra de res', [2, 0, 5.9], ...BEEF),
  salmon: lean('salmon fillet', 'filete de salmón', [3.2, 0, 5.8], 'fish'),
  cod: lean('cod fillet', 'filete de bacalao', [0.2, 0, 5], 'fish'),
  tuna: lean('tuna steak', 'lomo de atún', [0.3, 0, 6.8], 'fish'),
  shrimp: lean('peeled shrimp', 'camarones pelados', [0.2, 0, 5.6], ...SHELLFISH),
  scallops: lean('sea scallops', 'vieiras', [0.2, 0.9, 3.5], ...SHELLFISH),
  tofu: lean('firm tofu', 'tofu firme', [1.3, 0.6, 2.8], 'tofu', 'soy'),
  eggs: leanPiece('large egg{s}', 'huevo{s} grande{s}', [4.8, 0.4, 6.3], 'eggs', 'egg'),
  mozzarella: lean('light mozzarella', 'mozzarella ligera', [3, 0.8, 7], ...CHEESE),
  ricotta: lean('part-skim ricotta', 'requesón semidescremado', [2.2, 1.4, 3.2], ...CHEESE),
  feta: lean('reduced-fat feta', 'queso feta bajo en grasa', [3.5, 1, 6], ...CHEESE),
  cheddar: lean('reduced-fat cheddar', 'queso cheddar bajo en grasa', [5, 0.6, 7.5], ...CHEESE),

  spinach: green('baby spinach', 'espinacas tiernas', [0.1, 1.1, 0.9], 'leafy greens'),
  kale: green('torn kale', 'col rizada troceada', [0.3, 1.4, 0.7], 'leafy greens'),
  lettuce: green('romaine leaves', 'hojas de lechuga romana', [0.1, 1.5, 0.6], 'leafy greens'),
  mushrooms: green('sliced mushrooms', 'champiñones laminados', [0.2, 2.3, 2.2], 'mushrooms'),
  zucchini: green('sliced zucchini', 'calabacín en rodajas', [0.4, 3.5, 1.4], 'squash'),
  zoodles: green('zucchini noodles', 'fideos de calabacín', [0.4, 3.7, 1.4], 'squash'),
  squash: green('spaghetti squash', 'calabaza espagueti', [0.4, 7, 0.7], 'squash'),
  cauliflower: green('cauliflower florets', 'ramitos de coliflor', [0.3, 5.3, 2], 'cauliflower'),
  rice: green('riced cauliflower', 'arroz de coliflor', [0.3, 5, 2], 'cauliflower'),
  cabbage: green('shredded cabbage', 'repollo en tiras', [0.1, 4, 0.9], 'cabbage'),
  redCabbage: green('shredded red cabbage', 'repollo morado en tiras', [0.1, 5, 1], 'cabbage'),
  broccoli: green('broccoli florets', 'ramitos de brócoli', [0.3, 6, 2.5], 'broccoli'),
  eggplant: green('sliced eggplant', 'berenjena en rodajas', [0.2, 4.8, 0.8], 'eggplant'),
  peppers: green('bell peppers', 'pimientos', [0.3, 5.5, 0.9], 'peppers'),
  tomatoes: green('cherry tomatoes', 'tomates cherry', [0.3, 5.8, 1.3], 'tomatoes'),
  crushedTomatoes: green('crushed tomatoes', 'tomate triturado', [0.5, 10, 2.5], 'tomatoes'),
  cucumber: green('sliced cucumber', 'pepino en rodajas', [0.1, 3.8, 0.7], 'cucumbers'),
  greenBeans: green('trimmed green beans', 'ejotes limpios', [0.2, 7, 1.8], 'green beans'),
  asparagus: green('asparagus spears', 'espárragos', [0.2, 5.2, 2.9]),
  radishes: green('sliced radishes', 'rábanos en rodajas', [0.1, 3.9, 0.8]),
  celery: green('sliced celery', 'apio en rodajas', [0.2, 3, 0.7]),

  oil: fat('olive oil', 'aceite de oliva', [13.5, 0, 0]),
  sesameOil: fat('sesame oil', 'aceite de sésamo', [13.6, 0, 0]),
  butter: fat('butter', 'mantequilla', [11.5, 0, 0.1], 'all dairy'),
  pesto: fat('pesto', 'pesto', [7, 1, 1.5], 'all dairy', 'all tree nuts'),
  almonds: fat('sliced almonds', 'almendras laminadas', [3, 1.2, 1.2], 'all tree nuts'),
  peanuts: fat('chopped peanuts', 'cacahuates picados', [4.5, 1.5, 2.3], 'peanuts'),
  sesame: fat('sesame seeds', 'semillas de sésamo', [4.5, 2, 1.6]),
  olives: fat('sliced olives', 'aceitunas en rodajas', [1, 0.5, 0.1]),
  avocado: fatCup('sliced avocado', 'aguacate en láminas', [21, 12, 3]),
  coconutMilk: fatCup('light coconut milk', 'leche de coco ligera', [14, 4, 1]),

  broth: liquid('vegetable broth', 'caldo de verduras', [0, 1, 0.5]),
  soySauce: condiment('soy sauce', 'salsa de soya', [0, 0.8, 1.3], 'soy', 'all gluten'),
  yogurt: condiment('plain Greek yogurt', 'yogur griego natural', [0.1, 0.6, 1.6], 'all dairy'),
  parmesan: condiment('grated Parmesan', 'parmesano rallado', [1.4, 0.2, 2], ...CHEESE),
  lemon: condiment('lemon juice', 'jugo de limón', [0, 1, 0]),
  lime: condiment('lime juice', 'jugo de lima', [0, 1.2, 0]),
  vinegar: condiment('red wine vinegar', 'vinagre de vino tinto', [0, 0.1, 0]),
  basil: condiment('torn basil', 'albahaca troceada', [0, 0.1, 0.1]),
  cilantro: condiment('chopped cilantro', 'cilantro picado', [0, 0.1, 0]),
  parsley: condiment('chopped parsley', 'perejil picado', [0, 0.2, 0.1]),
  dill: condiment('chopped dill', 'eneldo picado', [0, 0.1, 0]),
  scallions: condiment('sliced scallions', 'cebollín en rodajas', [0, 0.5, 0.1]),
  mustard: spice('Dijon mustard', 'mostaza de Dijon', [0.2, 0.3, 0.2]),
  ginger: spice('grated ginger', 'jengibre rallado', [0, 0.4, 0]),
  cumin: spice('ground cumin', 'comino molido', [0.4, 0.9, 0.4]),
  paprika: spice('smoked paprika', 'pimentón ahumado', [0.3, 1.2, 0.3]),
  curry: spice('curry powder', 'curry en polvo', [0.3, 1.1, 0.3]),
  chili: spice('chili flakes', 'hojuelas de chile', [0.3, 1, 0.2]),
  oregano: spice('dried oregano', 'orégano seco', [0, 0.7, 0.1]),
  garlic: piece('garlic clove{s}, minced', 'diente{s} de ajo picado{s}', [0, 1, 0.2]),
};

/**
 * Makes a recipe with a key that the table lacks fail to compile.
 */
export type IngredientName = keyof typeof INGREDIENTS;

/**
 * The index is the number of eighths left over, and a whole number adds nothing.
 */
const EIGHTHS = ['', '⅛', '¼', '⅜', '½', '⅝', '¾', '⅞'];

/** Returns, for example, "1½ cups baby spinach". Rounds to the nearest eighth, but not down to 0. */
export function describeAmount(amount: number, ingredient: Ingredient, language: Language) {
  // 0.05 makes 0.4 eighths, which would round to 0, and is raised to ⅛.
  const eighths = Math.max(1, Math.round(amount * 8));
  // 1.5 is 12 eighths, thus "1" and "½". Below one whole, the 0 is falsy and gives way to an empty
  // text, so 0.5 reads "½" and not "0½".
  const figure = `${Math.floor(eighths / 8) || ''}${EIGHTHS[eighths % 8]}`;
  const words = UNITS[ingredient.unit][language] + ingredient[language];
  // The plural starts above one whole: 8 eighths read "1 cup" and 9 read "1⅛ cups". The unit and
  // the name change together, as in "3 dientes de ajo picados".
  return `${figure} ${words.replaceAll('{s}', eighths > 8 ? 's' : '')}`;
}
