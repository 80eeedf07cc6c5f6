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

/** After removals were sent. Nobody waits for it, and the client has reported its failure. */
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
        // The back end may not have heard of the last press on the heart, which can also come during a rescale.
        if (shown && (isHeartAhead || numberOfServings)) recipe.favorite = shown.favorite;
        return dispatch(recipeTypes.FETCH_RECIPE_DETAILS({ recipeId: recipe.id, recipe }));
      },
    });
  };
}

/** Shown at once, and taken back after a failure. Answers whether the back end took it. */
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
    // Of two tries that overlap, the one that is answered first decides.
    const isRefused = error && sliceOf(getState).beingAdded.includes(recipeId);
    // As a pending removal, which also undoes a request that was obeyed but not answered.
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
    // The snackbar outlives the screen whose closing sends the removal.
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
