/*
 * Filters recipes by name, ingredient, tags, cuisine and time, all of which must agree. Query
 * texts are split into words or tags first and then tested against each recipe.
 */
import type { Language } from './ingredients';
import { hasAnyTag, ingredientsOf, type Recipe } from './Recipe';

/**
 * NFD splits an accented letter into letter and mark, so "Limón" becomes "limon".
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

const tagsIn = (list = '') =>
  list
    .split(',')
    .map((tag) => tag.trim())
    .filter(Boolean);

function mentions(recipe: Recipe, words: string[], language: Language) {
  const names = [recipe[language][0], ...ingredientsOf(recipe).map((item) => item[language])];
  // Words match inside other words too, so "egg" also finds eggplant.
  const text = plain(names.join(' ').replaceAll('{s}', 's'));
  return words.every((word) => text.includes(word));
}

/** A filter that is absent or empty lets everything through. */
export function search(recipes: Recipe[], query: Record<string, string>, language: Language) {
  // An empty query gives one empty word, which every text includes.
  const words = plain(query.q ?? '').split(/\s+/);
  const wanted = tagsIn(query.sig_items);
  const avoided = tagsIn(query.avoidances);
  const cuisines = tagsIn(query.vdocs);
  // A recipe of just 15 minutes belongs to "up to 15" and not also to "15 to 30".
  const longerThan = Number(query.min_time) || 0;
  // 0 counts as no limit, like an absent or unreadable number.
  const atMost = Number(query.max_time) || Number.POSITIVE_INFINITY;
  return recipes.filter(
    (recipe) =>
      recipe.minutes > longerThan &&
      recipe.minutes <= atMost &&
      (wanted.length === 0 || hasAnyTag(recipe, wanted)) &&
      !hasAnyTag(recipe, avoided) &&
      (cuisines.length === 0 || cuisines.includes(recipe.cuisine)) &&
      mentions(recipe, words, language),
  );
}
