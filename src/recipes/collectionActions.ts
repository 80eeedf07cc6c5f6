import type { Identifier } from '@/core/http/shapes';
import { type CollectionPage, collectionTypes } from './actions';
import { type CollectionRecord, getSearchQuery, type RecipeQuery, recipeAPI } from './api';
import { normalizeCollections } from './entities';
import { toPage } from './pages';
import type { RecipeSlices } from './reducer';
import { type Load, unlessOutdated } from './unlessOutdated';

export const COLLECTIONS_A_PAGE = 5;
const NO_COLLECTIONS = "COULDN'T FETCH COLLECTIONS";

function toCollectionPage(
  { count, results }: { count: number; results: CollectionRecord[] },
  page = 1,
): CollectionPage {
  const isLast = results.length === 0 || page * COLLECTIONS_A_PAGE >= count;
  return { count, isLast, ...normalizeCollections(results) };
}

function fetchCollections(isFurtherPage = false, page = 1, language?: string): Load {
  const stored = isFurtherPage
    ? collectionTypes.FETCH_MORE_COLLECTIONS
    : collectionTypes.FETCH_COLLECTIONS;
  return (dispatch) =>
    unlessOutdated({
      subject: 'collections',
      isFurtherPage,
      ask: () => recipeAPI.getCollections(page, language),
      keep: (answer) => dispatch(stored(toCollectionPage(answer, page))),
      onFailure: () => dispatch(collectionTypes.PAGE_FAILED()),
      errorText: NO_COLLECTIONS,
    });
}

function fetchFeaturedCollections(): Load {
  return (dispatch) =>
    unlessOutdated({
      subject: 'featured collections',
      ask: () => recipeAPI.getCollections(1),
      keep: (answer) =>
        dispatch(collectionTypes.FETCH_FEATURED_COLLECTIONS(toCollectionPage(answer))),
      errorText: NO_COLLECTIONS,
    });
}

/** Refetches all loaded pages of the list, as only these contain a collection's name. The client reports a failure. */
function renameCollections(language: string): Load {
  return async (dispatch, getState) => {
    const held = Object.keys((getState() as RecipeSlices).collection.all).length;
    const pages = Array.from({ length: Math.ceil(held / COLLECTIONS_A_PAGE) }, (_, index) =>
      unlessOutdated({
        subject: `collection names ${index}`,
        ask: () => recipeAPI.getCollections(index + 1, language),
        keep: (answer) => dispatch(collectionTypes.RENAME_COLLECTIONS(toCollectionPage(answer))),
      }).catch(() => undefined),
    );
    await Promise.all(pages);
  };
}

function fetchCollectionRecipes(
  { collectionId, ...query }: RecipeQuery & { collectionId: Identifier },
  isFurtherPage = false,
  language?: string,
): Load {
  const stored = isFurtherPage ? collectionTypes.FETCH_MORE_RECIPES : collectionTypes.FETCH_RECIPES;
  return (dispatch) =>
    unlessOutdated({
      subject: `collection ${collectionId}`,
      isFurtherPage,
      ask: () => recipeAPI.getCollectionRecipes(collectionId, getSearchQuery(query), language),
      keep: (answer) => dispatch(stored({ collectionId, ...toPage(answer, query) })),
    });
}

/** Thunk functions for screens that wait for their outcome. */
export const collectionActions = {
  fetchCollections,
  fetchFeaturedCollections,
  renameCollections,
  fetchCollectionRecipes,
  clearCollectionRecipes: collectionTypes.CLEAR_COLLECTION_RESULTS,
  setLoadingPagination: collectionTypes.SET_LOADING_PAGINATION,
};
