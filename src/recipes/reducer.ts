/*
 * Keeps the recipes, collections and catalogues that the actions bring. Entities are stored once
 * by id in `all`, while the lists hold only ids, so a change to a recipe shows in every list that
 * names it. Collection actions go through two reducers: `collectionReducer` keeps the collections
 * and the order of ids, and `recipeReducer` takes the recipes that came with them. Favourites
 * change before the back end responds, so `toBeDeleted` and `beingAdded` are laid over whatever it
 * sends in the meantime. The handlers write to Immer drafts, which is why they assign to the
 * state.
 */
import { type ActionCreatorWithPayload, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { constants } from '@/core/configuration/constants';
import type { Identifier } from '@/core/http/shapes';
import {
  type Catalogue,
  collectionTypes,
  FETCH_CUISINES,
  FETCH_DIETARY_RESTRICTIONS,
  FETCH_REMOTE_REMOVE_FROM_FAVORITES,
  type NamedPage,
  recipeTypes,
} from './actions';
import { type ById, type CollectionEntity, mergeEntities, type Recipe } from './entities';
import {
  emptyPagedList,
  type PagedList,
  startPaginatedList,
  updatePaginatedList,
  withoutRepeats,
} from './pages';

interface RecipeState {
  all: ById<Recipe>;
  /**
   * Opened recipes, apart from `all`, so that a list page merged there can't overwrite the amounts
   * for the servings chosen here.
   */
  recipeDetails: ById<Recipe>;
  exploreResults: PagedList;
  searchResults: PagedList;
  favorites: PagedList;
  category: { loadingPagination: boolean };
  /**
   * Removed favourites, in the order in which the member removed them. Emptied when the back end has responded to all
   * the removals.
   */
  toBeDeleted: Identifier[];
  /** New favourites that were sent and have no response yet. */
  beingAdded: Identifier[];
}

interface CollectionState {
  all: ById<CollectionEntity>;
  list: Identifier[];
  featured: Identifier[];
  recipesByCollection: ById<PagedList>;
  /**
   * The total that the back end reports. It becomes the length of `list` once the last page is in.
   */
  count: number;
  loadingPagination: boolean;
}

interface CatalogueState {
  all: ById<object>;
  list: Identifier[];
  /**
   * Tells a catalogue that came back empty from one that hasn't been loaded.
   */
  dataFetched: boolean;
}

export interface RecipeSlices {
  recipe: RecipeState;
  collection: CollectionState;
  cuisine: CatalogueState;
  dietaryRestriction: CatalogueState;
}

function markFavorite(
  { all, recipeDetails }: RecipeState,
  recipeId: Identifier,
  favorite: boolean,
) {
  // A recipe can be in both maps as separate objects, in one or in neither. Both copies need the
  // same heart, and a missing one is skipped.
  for (const recipe of [all[recipeId], recipeDetails[recipeId]]) {
    if (recipe) recipe.favorite = favorite;
  }
}

/** Empties the hearts of recipes whose removal is pending: the back end still has them as favourites. */
function keepRemovals(state: RecipeState) {
  for (const recipeId of state.toBeDeleted) markFavorite(state, recipeId, false);
}

function storeRecipes(state: RecipeState, map: ById<Recipe>) {
  // Merge first: the incoming copy of a recipe whose removal is pending may still say that it is a
  // favourite, and `keepRemovals` has to have the last word.
  mergeEntities(state.all, map);
  keepRemovals(state);
}

function storePage(state: RecipeState, page: NamedPage, list: PagedList) {
  storeRecipes(state, page.map);
  // The state now holds this very object, so the assignments to `list` below still change the
  // state.
  state[page.collectionName] = list;
  if (page.collectionName === 'exploreResults') state.category.loadingPagination = false;
  if (page.collectionName === 'favorites') {
    // The page may have been put together before the back end knew of the newest favourites, so
    // these are joined to it, and pending removals are taken out. For the ids 1, 2, 3 with 9 being
    // added and 2 being removed, the list becomes 1, 3, 9. With 20 remaining, the count is 23.
    const known = withoutRepeats(list.recipeIds, page.beingAdded, state.beingAdded);
    list.recipeIds = known.filter((id) => !state.toBeDeleted.includes(id));
    list.count = list.recipeIds.length + page.remaining;
    for (const recipeId of list.recipeIds) markFavorite(state, recipeId, true);
  }
}

function addFavorite(state: RecipeState, recipeId: Identifier, index: number) {
  const { all, recipeDetails, favorites } = state;
  // Cancels a pending removal. If the id stayed, the next `keepRemovals` would empty the heart
  // again.
  state.toBeDeleted = state.toBeDeleted.filter((id) => id !== recipeId);
  // A recipe that was opened from "Recently viewed" may be missing in `all`, which holds the recipes of loaded lists.
  if (recipeDetails[recipeId]) all[recipeId] ??= { ...recipeDetails[recipeId] };
  markFavorite(state, recipeId, true);
  // A second press, or a page that already brought the recipe, must not list or count it twice.
  // The heart has been filled by then.
  if (favorites.recipeIds.includes(recipeId)) return;
  // An undo gives the place the recipe had: 2 put back at index 1 of 1, 3 gives 1, 2, 3. A new
  // favourite gives the length, which appends it.
  favorites.recipeIds.splice(index, 0, recipeId);
  favorites.count += 1;
}

/**
 * The three lists can share `emptyPagedList`, because Immer copies an object before it changes it.
 */
const noRecipes: RecipeState = {
  all: {},
  recipeDetails: {},
  exploreResults: emptyPagedList,
  searchResults: emptyPagedList,
  favorites: emptyPagedList,
  category: { loadingPagination: false },
  toBeDeleted: [],
  beingAdded: [],
};

/**
 * Redux Toolkit runs the matching case first and the matchers after it, and wants them added in
 * that order.
 */
export const recipeReducer = createReducer(noRecipes, (builder) => {
  builder
    .addCase(recipeTypes.FETCH_RECIPES, (state, { payload: page }) => {
      storePage(state, page, startPaginatedList(page));
    })
    .addCase(recipeTypes.FETCH_MORE_RECIPES, (state, { payload: page }) => {
      storePage(state, page, updatePaginatedList(state[page.collectionName], page));
    })
    .addCase(recipeTypes.FETCH_RECIPE_DETAILS, (state, { payload: { recipeId, recipe } }) => {
      // Replaces the earlier details instead of merging, so no amounts of other servings remain.
      state.recipeDetails[recipeId] = { ...recipe };
      keepRemovals(state);
    })
    .addCase(recipeTypes.FAVORITE_RECIPE, (state, { payload: { recipeId } }) => {
      addFavorite(state, recipeId, state.favorites.recipeIds.length);
    })
    .addCase(recipeTypes.UNDO_RECIPE_FAVORITE, (state, { payload: { recipeId, index } }) => {
      addFavorite(state, recipeId, index);
    })
    .addCase(recipeTypes.UNFAVORITE_RECIPE, (state, { payload: { recipeId } }) => {
      const { favorites, toBeDeleted } = state;
      // Without this, a repeated press would lower the count twice. The count does fall for a
      // recipe missing from `recipeIds`, as it includes favourites on pages that aren't loaded.
      if (toBeDeleted.includes(recipeId)) return;
      toBeDeleted.push(recipeId);
      favorites.recipeIds = favorites.recipeIds.filter((id) => id !== recipeId);
      favorites.count -= 1;
      markFavorite(state, recipeId, false);
    })
    .addCase(recipeTypes.FAVORITE_SENT, (state, { payload: { recipeId } }) => {
      // From here until FAVORITE_ANSWERED, a page of favourites that lacks this recipe can't drop
      // it from the list.
      state.beingAdded.push(recipeId);
    })
    .addCase(recipeTypes.FAVORITE_ANSWERED, (state, { payload: { recipeId } }) => {
      state.beingAdded = state.beingAdded.filter((id) => id !== recipeId);
    })
    .addCase(FETCH_REMOTE_REMOVE_FROM_FAVORITES.COMPLETED, (state) => {
      const { favorites, toBeDeleted } = state;
      // The removals have moved the back end's later favourites up. Correct the offset, or the next page would skip
      // some of them if the reload fails.
      favorites.offset = Math.max(favorites.offset - toBeDeleted.length, -constants.PAGE_SIZE);
      state.toBeDeleted = [];
    })
    .addCase(recipeTypes.CLEAR_EXPLORE_RESULTS, (state) => {
      state.exploreResults = emptyPagedList;
    })
    .addCase(recipeTypes.CLEAR_SEARCH_RESULTS, (state) => {
      state.searchResults = emptyPagedList;
    })
    .addCase(recipeTypes.SET_CATEGORY_LOADING_PAGINATION, (state) => {
      // Stays set until a page of `exploreResults` is stored or CATEGORY_PAGE_FAILED arrives.
      state.category.loadingPagination = true;
    })
    .addCase(recipeTypes.CATEGORY_PAGE_FAILED, (state) => {
      state.category.loadingPagination = false;
    })
    .addMatcher(
      isAnyOf(collectionTypes.FETCH_COLLECTIONS, collectionTypes.FETCH_MORE_COLLECTIONS),
      (state, { payload }) => storeRecipes(state, payload.recipes),
    )
    .addMatcher(
      isAnyOf(collectionTypes.FETCH_RECIPES, collectionTypes.FETCH_MORE_RECIPES),
      (state, { payload }) => storeRecipes(state, payload.map),
    );
});

const noCollections: CollectionState = {
  all: {},
  list: [],
  featured: [],
  recipesByCollection: {},
  count: 0,
  loadingPagination: false,
};

export const collectionReducer = createReducer(noCollections, (builder) => {
  builder
    .addCase(collectionTypes.FETCH_COLLECTIONS, (state, { payload }) => {
      state.list = withoutRepeats(payload.list);
      state.count = payload.count;
    })
    .addCase(collectionTypes.FETCH_MORE_COLLECTIONS, (state, { payload }) => {
      state.list = withoutRepeats(state.list, payload.list);
      // After the last page, count the collections that are there. If a row couldn't be read, they are fewer than
      // `count`, and the list would wait for another page.
      state.count = payload.isLast ? state.list.length : payload.count;
    })
    .addCase(collectionTypes.FETCH_FEATURED_COLLECTIONS, (state, { payload }) => {
      state.featured = payload.list;
      state.count = payload.count;
    })
    .addCase(collectionTypes.RENAME_COLLECTIONS, (state, { payload }) => {
      // Touches no list and leaves `loadingPagination` alone, so it can arrive while a page is
      // loading.
      mergeEntities(state.all, payload.map);
    })
    .addCase(collectionTypes.FETCH_RECIPES, (state, { payload: page }) => {
      state.recipesByCollection[page.collectionId] = startPaginatedList(page);
    })
    .addCase(collectionTypes.FETCH_MORE_RECIPES, ({ recipesByCollection }, { payload: page }) => {
      const held = recipesByCollection[page.collectionId];
      // A further page without a first one, for instance after the results were cleared, is
      // dropped, since its rows would not begin at the start of the list.
      if (held) recipesByCollection[page.collectionId] = updatePaginatedList(held, page);
    })
    .addCase(collectionTypes.CLEAR_COLLECTION_RESULTS, (state) => {
      state.recipesByCollection = {};
    })
    .addCase(collectionTypes.SET_LOADING_PAGINATION, (state) => {
      state.loadingPagination = true;
    })
    .addCase(collectionTypes.PAGE_FAILED, (state) => {
      state.loadingPagination = false;
    })
    .addMatcher(
      isAnyOf(
        collectionTypes.FETCH_COLLECTIONS,
        collectionTypes.FETCH_MORE_COLLECTIONS,
        collectionTypes.FETCH_FEATURED_COLLECTIONS,
      ),
      (state, { payload }) => {
        mergeEntities(state.all, payload.map);
        state.loadingPagination = false;
      },
    );
});

/**
 * Each call makes a reducer with a state of its own. A new response replaces the order in `list`,
 * while its entities are merged into `all`.
 */
function catalogueOf(fetched: ActionCreatorWithPayload<Catalogue>) {
  return createReducer<CatalogueState>({ all: {}, list: [], dataFetched: false }, (builder) => {
    builder.addCase(fetched, (state, { payload }) => {
      mergeEntities(state.all, payload.map);
      state.list = payload.list;
      state.dataFetched = true;
    });
  });
}

export const cuisineReducer = catalogueOf(FETCH_CUISINES);
export const dietaryRestrictionReducer = catalogueOf(FETCH_DIETARY_RESTRICTIONS);
