import type { Identifier } from '@/core/http/shapes';
import type { Thunk } from '@/core/store/storeAccess';
import { type ListName, recipeTypes, type UndoRecord } from './actions';
import { getSearchQuery, type RecipePageRecord, type RecipeQuery, recipeAPI } from './api';
import { processRecipe } from './entities';
import { toPage } from './pages';
import type { RecipeSlices } from './reducer';
import { type Load, unlessOutdated } from './unlessOutdated';

const sliceOf = (getState: () => unknown) => (getState() as RecipeSlices).recipe;

function fetchPage(
  collectionName: ListName,
  query: RecipeQuery,
  isFurtherPage: boolean,
  ask: () => Promise<{ data?: RecipePageRecord }>,
): Load {
  const stored = isFurtherPage ? recipeTypes.FETCH_MORE_RECIPES : recipeTypes.FETCH_RECIPES;
  return (dispatch, getState) => {
    const { beingAdded } = sliceOf(getState);
    return unlessOutdated({
      subject: collectionName,
      isFurtherPage,
      ask,
      keep: (answer) => dispatch(stored({ collectionName, beingAdded, ...toPage(answer, query) })),
      onFailure: () =>
        collectionName === 'exploreResults' && dispatch(recipeTypes.CATEGORY_PAGE_FAILED()),
    });
  };
}

function fetchExploreResults(query: RecipeQuery = {}, isFurtherPage = false, language?: string) {
  return fetchPage('exploreResults', query, isFurtherPage, () =>
    recipeAPI.getCatalogue(getSearchQuery(query), language),
  );
}

function fetchSearchResults(query: RecipeQuery, isFurtherPage = false, language?: string) {
  return fetchPage('searchResults', query, isFurtherPage, () =>
    recipeAPI.getCatalogue(getSearchQuery(query), language),
  );
}

function getFavorites(query: RecipeQuery = {}, isFurtherPage = false) {
  return fetchPage('favorites', query, isFurtherPage, () =>
    recipeAPI.getFavorites(getSearchQuery(query)),
  );
}

/** Refetches the favourites after removals were sent. Ignores a failure, which the client has reported. */
function reloadFavorites(): Load {
  const reload = fetchPage('favorites', {}, false, () => recipeAPI.getFavorites({ offset: 0 }));
  return (dispatch) => dispatch(reload).catch(() => undefined);
}

function fetchRecipeDetails(
  recipeId: Identifier,
  numberOfServings?: number | null,
  language?: string,
): Load {
  return (dispatch, getState) => {
    const { beingAdded, toBeDeleted } = sliceOf(getState);
    const isHeartAhead = [...beingAdded, ...toBeDeleted].includes(recipeId);
    return unlessOutdated({
      subject: `recipe ${recipeId}`,
      ask: () => recipeAPI.getRecipe(recipeId, numberOfServings, language),
      keep: (answer) => {
        const recipe = processRecipe(answer);
        const shown = sliceOf(getState).recipeDetails[recipeId];
        // Keep the heart as it is shown: the back end may not have processed its last press yet. The member can also
        // press it during a rescale.
        if (shown && (isHeartAhead || numberOfServings)) recipe.favorite = shown.favorite;
        return dispatch(recipeTypes.FETCH_RECIPE_DETAILS({ recipeId: recipe.id, recipe }));
      },
    });
  };
}

/** Adds the favourite as an optimistic update, taken back after a failure. Resolves to true if it was accepted. */
function addToFavorites(recipeId: Identifier): Thunk<Promise<boolean>> {
  return (dispatch) => {
    dispatch(recipeTypes.FAVORITE_RECIPE({ recipeId }));
    return dispatch(sendFavorite(recipeId));
  };
}

function sendFavorite(recipeId: Identifier): Thunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    dispatch(recipeTypes.FAVORITE_SENT({ recipeId }));
    const { error } = await recipeAPI.addFavorite(recipeId);
    // If two requests to add the same recipe overlap, the first response decides.
    const isRefused = error && sliceOf(getState).beingAdded.includes(recipeId);
    // Take it back with a pending removal, which is sent later: the back end may have processed the request; only the
    // response was lost.
    if (isRefused) await dispatch(recipeTypes.UNFAVORITE_RECIPE({ recipeId }));
    await dispatch(recipeTypes.FAVORITE_ANSWERED({ recipeId }));
    return !error;
  };
}

/** Sends nothing: the removal is pending, so that it can be undone. */
function removeFromFavorites(recipeId: Identifier): Thunk<UndoRecord> {
  return (dispatch, getState) => {
    const index = sliceOf(getState).favorites.recipeIds.indexOf(recipeId);
    dispatch(recipeTypes.UNFAVORITE_RECIPE({ recipeId }));
    return { recipeId, index };
  };
}

function undoRecipeFavorite(undo: UndoRecord): Thunk {
  return (dispatch, getState) => {
    const { favorites, toBeDeleted } = sliceOf(getState);
    if (favorites.recipeIds.includes(undo.recipeId)) return null;
    const undone = dispatch(recipeTypes.UNDO_RECIPE_FAVORITE(undo));
    // If the removal is no longer pending or in flight, add the recipe again. Closing the screen sends the removal, but
    // the snackbar with "Undo" outlasts the screen.
    return toBeDeleted.includes(undo.recipeId) ? undone : dispatch(sendFavorite(undo.recipeId));
  };
}

/** Thunk functions for screens that wait for their outcome. */
export const recipeActions = {
  fetchExploreResults,
  fetchSearchResults,
  fetchRecipeDetails,
  getFavorites,
  reloadFavorites,
  addToFavorites,
  sendFavorite,
  removeFromFavorites,
  undoRecipeFavorite,
  clearExploreResults: recipeTypes.CLEAR_EXPLORE_RESULTS,
  clearSearchResults: recipeTypes.CLEAR_SEARCH_RESULTS,
  setCategoryLoadingPagination: recipeTypes.SET_CATEGORY_LOADING_PAGINATION,
};
