/*
 * Merges the three recipe lists into one catalogue in ascending order of id.
 */
import { QUICK_RECIPES } from './recipes/quick';
import { SLOW_RECIPES } from './recipes/slow';
import { WEEKNIGHT_RECIPES } from './recipes/weeknight';

export const RECIPES = [...QUICK_RECIPES, ...WEEKNIGHT_RECIPES, ...SLOW_RECIPES].sort(
  (one, other) => one.id - other.id,
);
