import { constants } from '@/core/configuration/constants';
import type { Identifier } from '@/core/http/shapes';
import { getSearchQuery, type RecipePageRecord, type RecipeQuery } from './api';
import { type ById, normalizeRecipes, type Recipe } from './entities';

export interface PagedList {
  count: number;
  /** Of the last page that came. */
  offset: number;
  recipeIds: Identifier[];
}

export const emptyPagedList: PagedList = { count: 0, offset: 0, recipeIds: [] };

export interface RecipePage {
  count: number;
  offset: number;
  /** How many recipes the back end has behind this page. */
  remaining: number;
  map: ById<Recipe>;
  list: Identifier[];
}

export function toPage({ count, results }: RecipePageRecord, query: RecipeQuery): RecipePage {
  const end = getSearchQuery(query).page * constants.PAGE_SIZE;
  return {
    count,
    offset: end - constants.PAGE_SIZE,
    // An empty page is the last, whatever it counts: it leaves the list's end where it is, to ask for no other.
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
  // A list that repeats have left short of its count would wait for a page behind the last.
  const count = page.remaining > 0 ? held.count : recipeIds.length;
  return { count, offset: page.offset, recipeIds };
}
