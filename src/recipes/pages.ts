import { constants } from '@/core/configuration/constants';
import type { Identifier } from '@/core/http/shapes';
import { getSearchQuery, type RecipePageRecord, type RecipeQuery } from './api';
import { type ById, normalizeRecipes, type Recipe } from './entities';

export interface PagedList {
  count: number;
  /** The offset of the page that was loaded last. */
  offset: number;
  recipeIds: Identifier[];
}

export const emptyPagedList: PagedList = { count: 0, offset: 0, recipeIds: [] };

export interface RecipePage {
  count: number;
  offset: number;
  /** How many recipes the back end has after this page. */
  remaining: number;
  map: ById<Recipe>;
  list: Identifier[];
}

export function toPage({ count, results }: RecipePageRecord, query: RecipeQuery): RecipePage {
  const end = getSearchQuery(query).page * constants.PAGE_SIZE;
  return {
    count,
    offset: end - constants.PAGE_SIZE,
    // Treat an empty page as the last, whatever its `count`: it adds no rows, so the list may not report its end again,
    // and would wait for ever.
    remaining: results.length > 0 ? Math.max(count - end, 0) : 0,
    ...normalizeRecipes(results),
  };
}

export const withoutRepeats = (...lists: Identifier[][]) => [...new Set(lists.flat())];

export function startPaginatedList(page: RecipePage): PagedList {
  return updatePaginatedList({ ...emptyPagedList, count: page.count }, page);
}

export function updatePaginatedList(held: PagedList, page: RecipePage): PagedList {
  const recipeIds = withoutRepeats(held.recipeIds, page.list);
  // After the last page, count the recipes that are there. Without the duplicates they may be fewer than `count`, and
  // the list would wait for another page.
  const count = page.remaining > 0 ? held.count : recipeIds.length;
  return { count, offset: page.offset, recipeIds };
}
