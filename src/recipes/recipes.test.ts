/*
 * Drives the recipe and collection actions against a fake back end and checks the requests sent,
 * the outcome of the promises, or the state as the selectors show it. Each case calls `start` with
 * its responses, keyed by request, and then dispatches through the app it gets back. Cases about
 * order use `slowServer`, which holds a request open until the test answers it by number, so that
 * responses can arrive in another order than their requests. The paging cases rest on the
 * difference between the total that a page reports and the rows it really brings.
 */
import type { FakeResponse } from '@/core/http/fakeServer';
import type { Identifier } from '@/core/http/shapes';
import type { Answers } from '@/core/store/fakeStore';
import type { RecipeQuery } from './api';
import { collectionActions } from './collectionActions';
import {
  collectionRecord,
  fakeRecipes,
  GET_CATALOGUE,
  inPages,
  recipeRecord,
  recipeRecords,
} from './fakeRecipes';
import { recipeActions } from './recipeActions';
import { collectionSelectors, recipeSelectors } from './selectors';

const { fetchExploreResults, fetchSearchResults, fetchRecipeDetails } = recipeActions;
const ids = (rows: { id: Identifier }[]) => rows.map(({ id }) => id);
/**
 * `count` is the total that the back end reports, not the number of rows given: `page(61)` is an
 * empty page of a list said to hold 61.
 */
const page = (count: number, ...recipeIds: Identifier[]) => ({
  data: { count, results: recipeIds.map((id) => recipeRecord(id)) },
});

/** A back end whose responses the test gives, in any order. */
function slowServer() {
  // Resolvers in the order in which the requests came in. Index 0 belongs to the first request,
  // whichever route it used.
  const waiting: ((answer: FakeResponse) => void)[] = [];
  return {
    ask: () => new Promise<FakeResponse>((resolve) => waiting.push(resolve)),
    async answer(request: number, answer: FakeResponse) {
      // Lets a macrotask pass, so that a request dispatched just before can reach `ask`. Without
      // the wait, `waiting[request]` could still be undefined, and the optional call would drop
      // the answer silently.
      await new Promise((resolve) => setTimeout(resolve));
      waiting[request]?.(answer);
    },
  };
}

function start(answers: Answers) {
  const app = fakeRecipes({ answers });
  // A function and not a value, because each call has to read the state as it is after the latest
  // dispatch.
  return { ...app, found: () => recipeSelectors.getSearchResults(app.store.getState()) };
}

// An offset becomes a page number through the page size: 40 / 20 + 1 gives page 3, and 25 with a
// limit of 10 falls in page 3 as well. A limit of 0 counts as the usual 20, so offset 20 is page
// 2. A time of 45 also sends a lower bound of 30, but 15 has none. A null time is sent as an empty
// `max_time`. The item with a comma must arrive as it is.
test.each<{ query: RecipeQuery; sent: object }>([
  { query: { query: 'fish & dill', offset: 40 }, sent: { q: 'fish & dill', page: '3' } },
  { query: { offset: 25, limit: 10 }, sent: { page: '3' } },
  { query: { offset: 20, limit: 0 }, sent: { page: '2' } },
  { query: { time: [45], page: 2 }, sent: { page: '2', max_time: '45', min_time: '30' } },
  { query: { time: [15] }, sent: { max_time: '15' } },
  { query: { time: null, diets: ['soy', 'eggs'] }, sent: { max_time: '', avoidances: 'soy,eggs' } },
  { query: { signatureItems: ['fish, shellfish'] }, sent: { sig_items: 'fish, shellfish' } },
])('the catalogue is asked for $query', async ({ query, sent }) => {
  const { dispatch, requests } = start({ [GET_CATALOGUE]: page(0) });

  await dispatch(fetchExploreResults(query, false, 'es-es'));

  // The row's own values replace the defaults for `q` and `page`. As the whole query is compared,
  // a surplus parameter such as a `min_time` for 15 minutes fails the case too.
  expect(requests[0]?.query).toEqual({ q: '', page: '1', ...sent });
  expect(requests[0]?.headers['Accept-Language']).toBe('es-es');
});

test('pages that overlap show each recipe once, and the list ends with the last page', async () => {
  const pages = [page(45, 1, 'r2'), page(44, 'r2', 3), page(44, 4)];
  // Gives the pages in the order of the requests, whatever page number they ask for.
  const { dispatch, found } = start({ [GET_CATALOGUE]: () => pages.shift() ?? 'no answer' });

  await dispatch(fetchSearchResults({}));
  await dispatch(fetchSearchResults({ offset: 20 }, true));
  // Two of three pages are in: the list holds 1, r2 and 3 but must still expect more, so the count
  // stays above its length. The third page then brings it down to the 4 recipes held.
  expect(found()).toMatchObject({ count: 45, offset: 20 });
  await dispatch(fetchSearchResults({ offset: 40 }, true));

  expect([ids(found().recipes), found().count]).toEqual([[1, 'r2', 3, 4], 4]);
});

test.each([
  { odd: 'an empty first page', pages: [page(61)], count: 0 },
  { odd: 'an empty further page', pages: [page(61, 1, 2), page(61)], count: 2 },
  { odd: 'a single page that lacks a row', pages: [page(3, 1, 2)], count: 2 },
])('after $odd the list waits for no more', async ({ pages, count }) => {
  const { dispatch, found } = start({
    // Picks the response by the page number in the request, so a wrong number would bring the
    // wrong rows or none.
    [GET_CATALOGUE]: ({ query }) => pages[Number(query.page) - 1] ?? 'no answer',
  });

  // Index 0 starts the list and later indexes extend it. The expected count equals the rows held,
  // since a higher one, such as the reported 61, would keep the list waiting.
  for (const index of pages.keys()) {
    await dispatch(fetchSearchResults({ page: index + 1 }, index > 0));
  }

  expect([found().recipes.length, found().count]).toEqual([count, count]);
});

test.each([
  { late: 'first page', isFurther: false, answer: page(1, 1) },
  { late: 'further page', isFurther: true, answer: page(21, 1) },
  { late: 'failure', isFurther: false, answer: { status: 500 } },
])('the late $late of an earlier query changes nothing', async ({ isFurther, answer }) => {
  const server = slowServer();
  const { dispatch, found } = start({ [GET_CATALOGUE]: server.ask });

  // Not awaited, because neither load can settle before its answer. "soup" becomes request 0 and
  // "salad" request 1, and they are answered in reverse.
  const earlier = dispatch(fetchSearchResults({ query: 'soup' }, isFurther));
  const later = dispatch(fetchSearchResults({ query: 'salad' }));
  await server.answer(1, page(1, 2));
  await server.answer(0, answer);
  // The earlier load may reject, which is not what this test is about. Both must have settled
  // before the list is read, or a late change would go unnoticed.
  await Promise.allSettled([earlier, later]);

  expect(ids(found().recipes)).toEqual([2]);
});

test('a load that was overtaken is no success while the newer one fails', async () => {
  const server = slowServer();
  const { dispatch } = start({ [GET_CATALOGUE]: server.ask });

  // Wrapping both promises at once gives each a handler before the first answer. The first load
  // gets a good response, yet must reject, because the load that replaced it fails.
  const loads = Promise.allSettled([1, 2].map(() => dispatch(fetchSearchResults({}))));
  await server.answer(0, page(1, 1));
  await server.answer(1, { status: 500 });

  expect(await loads).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
});

test('a page that was asked for during a refresh leaves no gap behind the first one, and counts as failed', async () => {
  const server = slowServer();
  const { dispatch, found } = start({ [GET_CATALOGUE]: server.ask });

  // Still open when the page at offset 40 is requested. Once it starts the list anew at offset 0,
  // adding recipe 41 would leave rows 20 to 39 out, so the further page has to reject.
  dispatch(fetchSearchResults({}));
  const third = dispatch(fetchSearchResults({ offset: 40 }, true));
  await server.answer(0, page(61, 1));
  await server.answer(1, page(61, 41));
  await expect(third).rejects.toThrow();

  expect([ids(found().recipes), found().offset]).toEqual([[1], 0]);
});

test.each<FakeResponse>(['no connection', { status: 500 }, { data: { count: 3 } }])(
  'a page that fails with %j keeps the list and can be asked for again',
  async (failure) => {
    // Kept in a variable because the test swaps the response in this same object after the first
    // page has loaded. Of the 21 recipes, that page brings 20.
    const answers: Answers = { [GET_CATALOGUE]: inPages(recipeRecords(21)) };
    const { dispatch, store } = start(answers);
    await dispatch(fetchExploreResults());

    answers[GET_CATALOGUE] = failure;
    // Raises the flag as a list does before it asks for more. If the failure left it raised, the
    // list would seem to be loading still.
    dispatch(recipeActions.setCategoryLoadingPagination());
    await expect(dispatch(fetchExploreResults({ page: 2 }, true))).rejects.toThrow();

    expect(recipeSelectors.getExploreResults(store.getState()).recipes).toHaveLength(20);
    expect(recipeSelectors.getCategoryLoadingPagination(store.getState())).toBe(false);
  },
);

test('the amounts are those of the servings chosen last, and the heart stays as it was pressed', async () => {
  const server = slowServer();
  const scaled = (servings: number) => ({
    data: recipeRecord(1, { adjusted_number_of_servings: servings, favorite: false }),
  });
  const { dispatch, store } = start({
    'GET recipes/1/': { data: recipeRecord(1) },
    'GET recipes/1/scale/2/': server.ask,
    'GET recipes/1/scale/6/': server.ask,
  });
  await dispatch(fetchRecipeDetails(1, null));

  // Both scale routes share one server, so the numbers follow the order of asking: 0 is for two
  // servings, 1 for six. The answer for two comes last and must not replace the amounts for six.
  // Both answers say `favorite: false`, although the heart was pressed in between.
  const forTwo = dispatch(fetchRecipeDetails(1, 2));
  dispatch(fetchRecipeDetails(1, 6));
  await dispatch(recipeActions.addToFavorites(1));
  await server.answer(1, scaled(6));
  await server.answer(0, scaled(2));
  await forTwo;

  expect(recipeSelectors.getRecipeDetails(store.getState(), 1)).toMatchObject({
    adjusted_number_of_servings: 6,
    favorite: true,
  });
});

describe('collections', () => {
  const { fetchCollections, fetchFeaturedCollections, fetchCollectionRecipes } = collectionActions;
  // Collection n holds the single recipe n * 10, so the recipe ids show which collections arrived
  // and in what order.
  const seven = [1, 2, 3, 4, 5, 6, 7].map((id) => collectionRecord(id, [recipeRecord(id * 10)]));

  test('come page by page with their recipes, and a repeated page adds nothing', async () => {
    const { dispatch, store } = start({ 'GET groups/': inPages(seven, 5) });

    await Promise.all([dispatch(fetchCollections()), dispatch(fetchFeaturedCollections())]);
    await dispatch(fetchCollections(true, 2));
    // Page 1 brings collections 1 to 5 a second time. They must neither be added again nor move.
    await dispatch(fetchCollections(true, 1));

    const state = store.getState();
    const all = collectionSelectors.getCollections(state);
    expect(all.flatMap(({ recipes }) => ids(recipes))).toEqual([10, 20, 30, 40, 50, 60, 70]);
    expect(ids(collectionSelectors.getRestrictedCollections(state))).toEqual([1, 2, 3, 4, 5]);
    expect(ids(collectionSelectors.getFeaturedCollections(state))).toEqual([1, 2, 3, 4, 5]);
    expect(collectionSelectors.getCount(state)).toBe(7);
  });

  // Recipe 99 is in no collection, and recipe 10 is in the first one. Each case changes the stored
  // recipes, but only the new name alters what a collection shows.
  test.each([
    { brings: 'other recipes', recipe: recipeRecord(99), isRedrawn: false },
    { brings: 'more of theirs', recipe: recipeRecord(10, { calories: 300 }), isRedrawn: false },
    { brings: 'a new name', recipe: recipeRecord(10, { displayName: 'Sopa' }), isRedrawn: true },
  ])('are redrawn for a list that brings $brings: $isRedrawn', async ({ recipe, isRedrawn }) => {
    const { dispatch, store } = start({
      'GET groups/': inPages(seven, 5),
      [GET_CATALOGUE]: inPages([recipe]),
    });
    const shown = () => collectionSelectors.getRestrictedCollections(store.getState());
    await dispatch(fetchCollections());
    const before = shown();

    await dispatch(fetchExploreResults());

    // Compares references: the selector has to return the same array as long as nothing visible
    // has changed, since a new one causes a redraw.
    expect(shown() !== before).toBe(isRedrawn);
  });

  test('end with their last page, also when a row could not be read', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    // The row with only an id can't be read, so 7 of 8 collections are held after the second and
    // last page.
    const { dispatch, store } = start({ 'GET groups/': inPages([...seven, { id: 8 }], 5) });

    await dispatch(fetchCollections());
    await dispatch(fetchCollections(true, 2));

    expect(collectionSelectors.getCount(store.getState())).toBe(7);
  });

  test('stop waiting for a page that has failed', async () => {
    const { dispatch, store } = start({ 'GET groups/': { status: 503 } });

    // Set by hand, so that the final check proves that the failure clears it.
    dispatch(collectionActions.setLoadingPagination());
    await expect(dispatch(fetchCollections(true, 2))).rejects.toThrow("COULDN'T FETCH COLLECTIONS");

    expect(collectionSelectors.getLoadingPagination(store.getState())).toBe(false);
  });

  test('begin their recipes anew with a first page', async () => {
    const { dispatch, store } = start({ 'GET groups/3/recipes/': inPages(recipeRecords(45)) });
    const held = () => collectionSelectors.getCollectionRecipes(store.getState(), 3);

    await dispatch(fetchCollectionRecipes({ collectionId: 3 }));
    await dispatch(fetchCollectionRecipes({ collectionId: 3, offset: 20 }, true));
    expect([held().recipes.length, held().offset]).toEqual([40, 20]);
    // Two pages of 20 are held by now. A new first page must drop both, not merge with them: 20
    // recipes at offset 0, out of 45.
    await dispatch(fetchCollectionRecipes({ collectionId: 3 }));

    expect([held().recipes.length, held().offset, held().count]).toEqual([20, 0, 45]);
  });
});
