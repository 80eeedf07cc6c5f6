/*
 * Reads recipes and collections from the store for the screens. The lists in the store hold ids,
 * and the entities are kept apart in maps by id; the selectors made with createSelector join the
 * two. They hand back the same object until an input changes, which spares components a re-render.
 * The plain ones return a stored value as it is.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { Identifier } from '@/core/http/shapes';
import { type CardRecipe, toCardRecipe } from '@/recipes/cards/CardRecipe';
import { type ById, type CollectionEntity, entitiesOf, type Recipe } from './entities';
import { emptyPagedList, type PagedList } from './pages';
import type { RecipeSlices } from './reducer';

/** How many collections the explore screen has room for. */
const RESTRICTED_COUNT = 5;

const getAllRecipes = ({ recipe }: RecipeSlices) => recipe.all;
const getAllCollections = ({ collection }: RecipeSlices) => collection.all;

/**
 * The count is the list's own, not the number of recipes joined here.
 */
function withRecipes({ count, offset, recipeIds }: PagedList, all: ById<Recipe>) {
  return { count, offset, recipes: entitiesOf(recipeIds, all) };
}

/**
 * Each call makes a selector with its own cache, so the lists below don't displace one another's
 * results. A change of `recipe.all` still recomputes each of them.
 */
const resultsOf = (getList: (state: RecipeSlices) => PagedList) =>
  createSelector([getList, getAllRecipes], withRecipes);

export const recipeSelectors = {
  getExploreResults: resultsOf(({ recipe }) => recipe.exploreResults),
  getSearchResults: resultsOf(({ recipe }) => recipe.searchResults),
  getFavoriteRecipes: resultsOf(({ recipe }) => recipe.favorites),
  getCategoryLoadingPagination: ({ recipe }: RecipeSlices) => recipe.category.loadingPagination,
  getRecipeDetails: ({ recipe }: RecipeSlices, recipeId: Identifier) =>
    recipe.recipeDetails[recipeId],
};

export const getToBeDeletedState = ({ recipe }: RecipeSlices) => recipe.toBeDeleted;
export const getBeingAdded = ({ recipe }: RecipeSlices) => recipe.beingAdded;

export type CollectionWithRecipes = Omit<CollectionEntity, 'recipes'> & { recipes: CardRecipe[] };

/**
 * Compares the JSON texts, so the order of keys matters, and a property that is undefined counts
 * as absent: { a: undefined } is like {}.
 */
export const areAlike = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

const getCollections = createSelector(
  [({ collection }: RecipeSlices) => collection.list, getAllCollections, getAllRecipes],
  (list, collections, recipes): CollectionWithRecipes[] =>
    entitiesOf(list, collections).map((collection) => ({
      ...collection,
      recipes: entitiesOf(collection.recipes ?? [], recipes).map(toCardRecipe),
    })),
  // Each page of recipes changes `recipe.all`. It must not re-render unchanged collections on the screen beneath.
  { memoizeOptions: { resultEqualityCheck: areAlike } },
);

/**
 * The restricted list is cut from getCollections, so it too keeps its identity while the
 * collections stay alike. For a collection without a stored list, getCollectionRecipes falls back
 * to the one shared emptyPagedList; a new object on each call would defeat the memoization.
 */
export const collectionSelectors = {
  getCollection: ({ collection }: RecipeSlices) => collection,
  getCollections,
  // Undefined if no collection is held under this id.
  getCollectionName: ({ collection }: RecipeSlices, collectionId: Identifier) =>
    collection.all[collectionId]?.displayName,
  getRestrictedCollections: createSelector([getCollections], (collections) =>
    collections.slice(0, RESTRICTED_COUNT),
  ),
  getFeaturedCollections: createSelector(
    [({ collection }: RecipeSlices) => collection.featured, getAllCollections],
    (featured, collections) => entitiesOf(featured, collections),
  ),
  getCollectionRecipes: createSelector(
    [
      ({ collection }: RecipeSlices, collectionId: Identifier) =>
        collection.recipesByCollection[collectionId] ?? emptyPagedList,
      getAllRecipes,
    ],
    withRecipes,
  ),
  getCount: ({ collection }: RecipeSlices) => collection.count,
  getLoadingPagination: ({ collection }: RecipeSlices) => collection.loadingPagination,
};
