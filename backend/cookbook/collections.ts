/*
 * Groups the catalogue into bilingual collections, each filled once, when the module loads, by
 * running its predicate over RECIPES. The small functions above the list build those predicates,
 * and a recipe may match several of them.
 */
import { RECIPES } from './catalogue';
import type { Language } from './ingredients';
import { hasAnyTag, type Recipe } from './Recipe';

export interface Collection extends Record<Language, string> {
  id: number;
  /** The recipe whose picture stands for the collection. */
  coverId: number;
  /**
   * Kept in the catalogue's order of id, and may be empty.
   */
  recipes: Recipe[];
}

const collection = (
  id: number,
  en: string,
  es: string,
  coverId: number,
  belongs: (recipe: Recipe) => boolean,
): Collection => ({ id, en, es, coverId, recipes: RECIPES.filter(belongs) });

/**
 * Both ends are included, so 0 to 15 and 16 to 30 don't share a recipe of 15 minutes.
 */
const taking = (from: number, to: number) => (recipe: Recipe) =>
  recipe.minutes >= from && recipe.minutes <= to;
const servedAs = (dish: Recipe['dish']) => (recipe: Recipe) => recipe.dish === dish;
const from = (cuisine: Recipe['cuisine']) => (recipe: Recipe) => recipe.cuisine === cuisine;
const isSeafood = (recipe: Recipe) => hasAnyTag(recipe, ['fish', 'shellfish']);
/**
 * Shellfish is ruled out through its "meat" tag, while eggs, cheese and tofu pass.
 */
const isVegetarian = (recipe: Recipe) => !hasAnyTag(recipe, ['meat', 'fish']);

/** The first five are the featured ones. */
export const COLLECTIONS = [
  collection(1, 'Quick Meals', 'Comidas rápidas', 504, taking(0, 15)),
  collection(2, 'Weeknight Dinners', 'Cenas entre semana', 505, taking(16, 30)),
  collection(3, 'From the Sea', 'Del mar', 502, isSeafood),
  collection(4, 'Meatless Favorites', 'Favoritas sin carne', 507, isVegetarian),
  collection(5, 'Soups and Stews', 'Sopas y guisos', 508, servedAs('soup')),
  collection(6, 'Fresh Salads', 'Ensaladas frescas', 503, servedAs('salad')),
  collection(7, 'Recipe of the Month', 'Receta del mes', 501, ({ id }) => id === 501),
  collection(8, 'Holiday Table', 'Mesa de fiesta', 512, () => false),
  collection(9, 'Mexican Flavors', 'Sabores de México', 510, from('mexican')),
  collection(10, 'Asian Kitchen', 'Cocina asiática', 506, from('asian')),
  collection(11, 'On the Grill', 'A la parrilla', 509, servedAs('skewers')),
];
