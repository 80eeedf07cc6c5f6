import { INGREDIENTS, type IngredientName, type Language } from './ingredients';

export interface Recipe extends Record<Language, [name: string, ...directions: string[]]> {
  id: number;
  cuisine: 'american' | 'asian' | 'indian' | 'italian' | 'mediterranean' | 'mexican';
  /** How the recipe is served. Its picture is drawn accordingly. */
  dish:
    | 'bake'
    | 'bowl'
    | 'frittata'
    | 'plate'
    | 'salad'
    | 'skewers'
    | 'skillet'
    | 'soup'
    | 'stuffed'
    | 'wraps';
  minutes: number;
  servings: number;
  /** Written for one size of pan, so that its servings can't be changed. */
  isLocked?: true;
  /** For all servings together, each in its ingredient's unit. */
  amounts: Partial<Record<IngredientName, number>>;
}

export function ingredientsOf({ amounts }: Recipe) {
  const entries = Object.entries(amounts) as [IngredientName, number][];
  return entries.map(([name, amount]) => ({ ...INGREDIENTS[name], name, amount }));
}

export const hasAnyTag = (recipe: Recipe, tags: string[]) =>
  ingredientsOf(recipe).some((ingredient) => ingredient.tags.some((tag) => tags.includes(tag)));

export const pictureName = ({ en: [name] }: Recipe) =>
  `${name.toLowerCase().replace(/[^a-z]+/g, '-')}.jpg`;
