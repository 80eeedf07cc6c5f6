/*
 * Defines the actions that carry recipes, collections and catalogues to the store, with the types
 * of their payloads. Despite their names, the `FETCH` actions made with `createAction` start no
 * request by themselves: their payload is the data already loaded. The removal of favourites at
 * sign-out is different: it is an action family with a trigger and a completion, both without
 * payload.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Identifier } from '@/core/http/shapes';
import { actionFamily, none } from '@/core/store/actionFamily';
import type { ById, CollectionEntity, Recipe } from './entities';
import type { RecipePage } from './pages';

/**
 * The same two page actions serve all three lists, so a reducer must look at `collectionName` to
 * know which one a page belongs to.
 */
export type ListName = 'exploreResults' | 'searchResults' | 'favorites';
export interface NamedPage extends RecipePage {
  collectionName: ListName;
  /** New favourites that had no response yet when this page was requested: the back end may have left them out. */
  beingAdded: Identifier[];
}

/**
 * Holds what is needed to put a removed favourite back where it was. Compare `index` with -1 and
 * don't test whether it is truthy: 0 is the first place in the list.
 */
export interface UndoRecord {
  recipeId: Identifier;
  /** The recipe's place among the favourites; -1 if its page wasn't loaded. */
  index: number;
}

/**
 * Match on these creators, not on the prefix of their type strings: some entries here start with
 * `CATEGORY::`. Keys such as `FETCH_RECIPES` also occur in `collectionTypes`, where the type
 * string differs.
 */
export const recipeTypes = {
  FETCH_RECIPES: createAction<NamedPage>('RECIPES::FETCH'),
  FETCH_MORE_RECIPES: createAction<NamedPage>('RECIPES::FETCH_MORE'),
  FETCH_RECIPE_DETAILS: createAction<{ recipeId: Identifier; recipe: Recipe }>(
    'RECIPES::FETCH_DETAILS',
  ),
  FAVORITE_RECIPE: createAction<{ recipeId: Identifier }>('RECIPES::FAVORITE'),
  UNFAVORITE_RECIPE: createAction<{ recipeId: Identifier }>('RECIPES::UNFAVORITE'),
  UNDO_RECIPE_FAVORITE: createAction<UndoRecord>('RECIPES::UNDO_FAVORITE'),
  FAVORITE_SENT: createAction<{ recipeId: Identifier }>('RECIPES::FAVORITE_SENT'),
  FAVORITE_ANSWERED: createAction<{ recipeId: Identifier }>('RECIPES::FAVORITE_ANSWERED'),
  CLEAR_EXPLORE_RESULTS: createAction('RECIPES::CLEAR_EXPLORE_RESULTS'),
  CLEAR_SEARCH_RESULTS: createAction('RECIPES::CLEAR_SEARCH'),
  SET_CATEGORY_LOADING_PAGINATION: createAction('CATEGORY::SET_LOADING_PAGINATION'),
  CATEGORY_PAGE_FAILED: createAction('CATEGORY::PAGE_FAILED'),
};

/**
 * One page of collections, with the recipes keyed by their own IDs beside them.
 */
export interface CollectionPage {
  count: number;
  isLast: boolean;
  map: ById<CollectionEntity>;
  /**
   * Keeps the order, which `map` can't: a plain object with the keys 7 and 3 is iterated as 3, 7.
   */
  list: Identifier[];
  recipes: ById<Recipe>;
}

/**
 * The action type is the same for every collection, so the page has to name its own.
 */
type CollectionRecipePage = RecipePage & { collectionId: Identifier };

export const collectionTypes = {
  FETCH_COLLECTIONS: createAction<CollectionPage>('COLLECTION::FETCH'),
  FETCH_MORE_COLLECTIONS: createAction<CollectionPage>('COLLECTION::FETCH_MORE_COLLECTIONS'),
  FETCH_FEATURED_COLLECTIONS: createAction<CollectionPage>('COLLECTIONS::FETCH_FEATURED'),
  RENAME_COLLECTIONS: createAction<CollectionPage>('COLLECTIONS::RENAME'),
  FETCH_RECIPES: createAction<CollectionRecipePage>('COLLECTIONS::FETCH_RECIPES'),
  FETCH_MORE_RECIPES: createAction<CollectionRecipePage>('COLLECTIONS::FETCH_MORE_RECIPES'),
  CLEAR_COLLECTION_RESULTS: createAction('COLLECTIONS::CLEAR_RESULTS'),
  SET_LOADING_PAGINATION: createAction('COLLECTIONS::SET_LOADING_PAGINATION'),
  PAGE_FAILED: createAction('COLLECTIONS::PAGE_FAILED'),
};

/** Sends the removals of favourites that are still pending. */
export const FETCH_REMOTE_REMOVE_FROM_FAVORITES = actionFamily(
  'Fetch Remote Remove From Favorites',
  { TRIGGER: none, COMPLETED: none },
);

/**
 * The entries are typed only as `object`, so code that reads a field from one must narrow it
 * first.
 */
export interface Catalogue {
  map: ById<object>;
  list: Identifier[];
}

/**
 * Shares its payload type with the next action, so the compiler doesn't notice if the two are
 * mixed up.
 */
export const FETCH_CUISINES = createAction<Catalogue>('CUISINES::FETCH');
export const FETCH_DIETARY_RESTRICTIONS = createAction<Catalogue>('DIETARY_RESTRICTIONS::FETCH');
