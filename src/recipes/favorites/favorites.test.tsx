import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useSelector } from 'react-redux';
import { sendPendingDeletions } from '@/app/session/signOut/pendingDeletions';
import { verdaloAPI } from '@/core/http/clients';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeResponse, pendingAnswer } from '@/core/http/fakeServer';
import { i18nService } from '@/core/i18n/i18nService';
import type { Answers } from '@/core/store/fakeStore';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { leaveApp } from '@/platform/appState/memberAway';
import { FETCH_REMOTE_REMOVE_FROM_FAVORITES as FLUSH } from '@/recipes/actions';
import {
  fakeRecipes,
  GET_CATALOGUE,
  GET_FAVORITES,
  inPages,
  recipeRecord,
  recipeRecords,
} from '@/recipes/fakeRecipes';
import { recipeActions } from '@/recipes/recipeActions';
import type { RecipeSlices } from '@/recipes/reducer';
import { getToBeDeletedState, recipeSelectors } from '@/recipes/selectors';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { FavoriteButton } from './FavoriteButton';
import { Favorites } from './Favorites';

const { addToFavorites, getFavorites, removeFromFavorites, undoRecipeFavorite } = recipeActions;

const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

/** A member with recipes 1 to `count` as favourites, of which the first page is loaded. */
async function withFavorites(count: number) {
  const kept = new Set(recipeRecords(count).map(({ id }) => id));
  const answers: Answers = {
    [GET_FAVORITES]: (request) => inPages([...kept].map((id) => recipeRecord(id)))(request),
  };
  const obey = (change: () => unknown) => () => {
    change();
    return { status: 204 };
  };
  for (const id of kept) {
    answers[`DELETE recipes/${id}/links/`] = obey(() => kept.delete(id));
    answers[`POST recipes/${id}/links/`] = obey(() => kept.add(id));
  }
  const app = fakeRecipes({ answers });
  await app.dispatch(getFavorites());
  app.requests.length = 0;

  const favorites = () => recipeSelectors.getFavoriteRecipes(app.store.getState());
  return {
    ...app,
    answers,
    kept,
    favorites,
    shown: () => favorites().recipes.map(({ id }) => id),
    pending: () => getToBeDeletedState(app.store.getState()),
    async flush() {
      app.store.dispatch(FLUSH.TRIGGER());
      await sendPendingDeletions();
      // Wait for the reload that follows the removals.
      await nextTurn();
    },
  };
}

afterEach(() => jest.useRealTimers());

test('an undo puts the recipe back in its place, once, and nothing is sent', async () => {
  const { dispatch, flush, shown, sent, favorites } = await withFavorites(3);

  const undo = await dispatch(removeFromFavorites(2));
  expect(shown()).toEqual([1, 3]);
  await dispatch(undoRecipeFavorite(undo));
  expect(await dispatch(undoRecipeFavorite(undo))).toBeNull();
  await flush();

  expect([shown(), favorites().count, sent()]).toEqual([[1, 2, 3], 3, []]);
});

test('no load brings a recipe back while its removal is pending', async () => {
  const { dispatch, answers, store, shown, pending, favorites } = await withFavorites(3);
  const liked = recipeRecord(2, { favorite: true });
  answers[GET_CATALOGUE] = inPages([liked]);
  answers['GET recipes/2/'] = { data: liked };

  await dispatch(removeFromFavorites(2));
  await dispatch(recipeActions.fetchExploreResults());
  await dispatch(recipeActions.fetchRecipeDetails(2));
  await dispatch(getFavorites());

  const { all, recipeDetails } = store.getState().recipe;
  expect([all[2]?.favorite, recipeDetails[2]?.favorite]).toEqual([false, false]);
  expect([shown(), favorites().count, pending()]).toEqual([[1, 3], 2, [2]]);
});

test('removals are sent in their order and once, however often they are asked for; then the list is loaded', async () => {
  const { dispatch, flush, sent, pending, requests } = await withFavorites(3);
  await dispatch(removeFromFavorites(3));
  await dispatch(removeFromFavorites(1));

  dispatch(FLUSH.TRIGGER());
  await flush();

  expect(sent()).toEqual(['DELETE recipes/3/links/', 'DELETE recipes/1/links/', GET_FAVORITES]);
  expect([requests[2]?.query, pending()]).toEqual([{ offset: '0' }, []]);
});

test.each([
  { status: 500, left: [3, 1], told: [ERROR_NETWORK] },
  { status: 404, left: [3], told: [] },
])('a removal that is answered with $status leaves $left', async ({ status, left, told }) => {
  const { dispatch, answers, flush, shown, pending, banners } = await withFavorites(3);
  answers['DELETE recipes/1/links/'] = { status };
  answers[GET_FAVORITES] = 'no answer';

  await dispatch(removeFromFavorites(1));
  await dispatch(removeFromFavorites(2));
  await flush();

  expect([shown(), pending(), banners]).toEqual([left, [], told]);
});

test('an undo after the removal was sent makes the recipe a favourite again', async () => {
  const { dispatch, flush, kept, shown } = await withFavorites(2);
  const undo = await dispatch(removeFromFavorites(1));
  await flush();

  await dispatch(undoRecipeFavorite(undo));

  expect([shown(), kept.has(1)]).toEqual([[1, 2], true]);
});

test('so does an undo while the removal is on its way, and a removal that joins is sent too', async () => {
  const { dispatch, answers, flush, kept, shown } = await withFavorites(3);
  const undo = await dispatch(removeFromFavorites(1));
  answers['DELETE recipes/1/links/'] = async (): Promise<FakeResponse> => {
    await dispatch(removeFromFavorites(3));
    await dispatch(undoRecipeFavorite(undo));
    kept.delete(1);
    return { data: {} };
  };

  await flush();

  expect([shown(), [...kept]]).toEqual([
    [2, 1],
    [2, 1],
  ]);
});

test('liked and removed once more while its removal is on its way, a recipe stays removed', async () => {
  const { dispatch, answers, flush, kept, shown } = await withFavorites(2);
  const remove = answers['DELETE recipes/1/links/'];
  answers['DELETE recipes/1/links/'] = async (): Promise<FakeResponse> => {
    answers['DELETE recipes/1/links/'] = remove;
    await dispatch(addToFavorites(1));
    await dispatch(removeFromFavorites(1));
    return { status: 204 };
  };

  await dispatch(removeFromFavorites(1));
  await flush();

  expect([shown(), [...kept]]).toEqual([[2], [2]]);
});

test.each(['pending', 'sent, with a reload that failed'])(
  'further pages leave no gap behind removals that are %s',
  async (removals) => {
    const { dispatch, answers, flush, shown, favorites } = await withFavorites(25);
    for (const id of [1, 2, 3, 4, 5, 6]) await dispatch(removeFromFavorites(id));
    if (removals !== 'pending') {
      const pages = answers[GET_FAVORITES];
      answers[GET_FAVORITES] = { status: 500 };
      await flush();
      answers[GET_FAVORITES] = pages;
    }

    await dispatch(getFavorites({ offset: favorites().offset + 20 }, true));

    expect(shown()).toEqual(Array.from({ length: 19 }, (_, index) => index + 7));
    expect(favorites().count).toBe(19);
  },
);

test('with all of the first page removed, the list goes on to the next', async () => {
  const { store, dispatch, flush, shown } = await withFavorites(21);
  renderScreens({ Favorites }, store);
  await screen.findByText('Recipe 1');

  await act(() => Promise.all(shown().map((id) => dispatch(removeFromFavorites(id)))));

  expect(screen.queryByText("You don't have any favorites yet")).toBeNull();
  expect(screen.getByTestId('next-page')).toBeTruthy();
  await act(flush);
  expect(await screen.findByText('Recipe 21')).toBeTruthy();
});

test('removals are sent as the member leaves the app, which may not come back', async () => {
  const { store, dispatch, sent } = await withFavorites(2);
  renderScreens({ Favorites }, store);
  await screen.findByText('Recipe 1');
  await act(() => dispatch(removeFromFavorites(1)));
  expect(sent()).not.toContain('DELETE recipes/1/links/');

  leaveApp();
  await waitFor(() => expect(sent()).toContain('DELETE recipes/1/links/'));
});

test('a new favourite shows at once, and is taken back when the back end fails', async () => {
  const { dispatch, answers, shown } = await withFavorites(1);
  answers['GET recipes/9/'] = { data: recipeRecord(9) };
  answers['POST recipes/9/links/'] = 'no connection';
  await dispatch(recipeActions.fetchRecipeDetails(9));

  const adding = dispatch(addToFavorites(9));
  expect(shown()).toEqual([1, 9]);

  expect([await adding, shown()]).toEqual([false, [1]]);
});

describe('while a new favourite is on its way', () => {
  /** Recipe 2 is being added; `arrive` lets the request reach the back end. */
  async function withSlowAddition() {
    const app = await withFavorites(2);
    const { answers, dispatch, kept } = app;
    kept.delete(2);
    answers['GET recipes/2/'] = { data: recipeRecord(2, { favorite: false }) };
    await dispatch(getFavorites());
    await dispatch(recipeActions.fetchRecipeDetails(2));

    const promptly = answers['POST recipes/2/links/'];
    const slow = pendingAnswer();
    answers['POST recipes/2/links/'] = slow.answer;
    const adding = dispatch(addToFavorites(2));
    await nextTurn();
    answers['POST recipes/2/links/'] = promptly;

    const arrive = (status: number) => {
      if (status === 201) kept.add(2);
      slow.give({ status });
      return adding;
    };
    return { ...app, arrive };
  }

  test('no load takes it away', async () => {
    const { dispatch, store, shown } = await withSlowAddition();

    await dispatch(recipeActions.fetchRecipeDetails(2));
    expect(store.getState().recipe.recipeDetails[2]?.favorite).toBe(true);
    await dispatch(getFavorites());
    expect(shown()).toEqual([1, 2]);
  });

  test('nor does one that was read before it arrived, and is answered after it', async () => {
    const { dispatch, answers, arrive, shown } = await withSlowAddition();
    const list = pendingAnswer();
    answers[GET_FAVORITES] = list.answer;
    const loading = dispatch(getFavorites());
    await arrive(201);

    list.give({ data: { count: 1, results: [recipeRecord(1)] } });
    await loading;

    expect(shown()).toEqual([1, 2]);
  });

  test('its removal does not overtake it, nor do others wait for it', async () => {
    const { dispatch, flush, arrive, kept } = await withSlowAddition();
    await dispatch(removeFromFavorites(2));
    await dispatch(removeFromFavorites(1));

    const flushed = flush();
    await nextTurn();
    expect([...kept]).toEqual([]);
    await arrive(201);
    await flushed;

    expect([...kept]).toEqual([]);
  });

  test('a second try that was taken outlasts its failure', async () => {
    const { dispatch, arrive, shown, pending } = await withSlowAddition();
    await dispatch(removeFromFavorites(2));
    await dispatch(addToFavorites(2));

    await arrive(500);

    expect([shown(), pending()]).toEqual([[1, 2], []]);
  });
});

test('details that were read before a removal was sent do not fill the heart again', async () => {
  const { dispatch, answers, flush, store } = await withFavorites(1);
  const liked = { data: recipeRecord(1, { favorite: true }) };
  answers['GET recipes/1/'] = liked;
  await dispatch(recipeActions.fetchRecipeDetails(1));
  await dispatch(removeFromFavorites(1));

  answers['GET recipes/1/'] = () => flush().then(() => liked);
  await dispatch(recipeActions.fetchRecipeDetails(1));

  expect(store.getState().recipe.recipeDetails[1]?.favorite).toBe(false);
});

test("the favourites are asked for in the member's language, whatever was loaded before", async () => {
  const { dispatch, requests } = await withFavorites(1);
  await i18nService.changeLanguage('es');

  await dispatch(getFavorites());
  await i18nService.changeLanguage('en');

  expect(requests[0]?.headers['Accept-Language']).toBe('es-es');
});

test('a load that fails keeps the favourites, and one that has none leaves none', async () => {
  const { dispatch, answers, shown } = await withFavorites(2);
  for (const failure of ['no connection' as const, { data: { count: 2, results: null } }]) {
    answers[GET_FAVORITES] = failure;
    await expect(dispatch(getFavorites())).rejects.toThrow();
    expect(shown()).toEqual([1, 2]);
  }
  answers[GET_FAVORITES] = { data: { count: 0, results: null } };
  await dispatch(getFavorites());
  expect(shown()).toEqual([]);
});

test("the member's id at the recipe back end is fetched if it is still missing", async () => {
  const { dispatch, answers, shown } = await withFavorites(1);
  verdaloAPI.userId = undefined;
  answers['GET user/'] = { data: { id: 12 } };
  answers['GET users/12/recipes/'] = inPages([recipeRecord(5)]);

  await dispatch(getFavorites());

  expect(shown()).toEqual([5]);
});

test('the favourites do not wait for that id for ever', async () => {
  const { dispatch, answers } = await withFavorites(1);
  verdaloAPI.userId = undefined;
  answers['GET user/'] = 'no answer';
  jest.useFakeTimers();
  const fail = jest.fn();

  dispatch(getFavorites()).catch(fail);
  await jest.advanceTimersByTimeAsync(30_000);

  expect(fail).toHaveBeenCalled();
});

function Details() {
  const recipe = useSelector((state: RecipeSlices) => state.recipe.all[1]);
  return recipe && <FavoriteButton recipe={recipe} recipeCategory="Favorites" />;
}

test('the heart reports each press; pressed again, it drops the removal and sends the favourite', async () => {
  const { store, pending, sent } = await withFavorites(1);
  renderScreens({ Details }, store);

  await act(() => fireEvent.click(screen.getByLabelText('Remove from favorites - Recipe 1')));
  fireEvent.click(screen.getByLabelText('Add to favorites - Recipe 1'));

  await waitFor(() => expect([pending(), sent()]).toEqual([[], ['POST recipes/1/links/']]));
  const about = { recipe_name: 'Recipe 1', recipe_category: 'Favorites', screen_name: 'Details' };
  expect(trackedEvents()).toEqual([
    ['recipe_unfavorite', { event_name: 'unfavorite_click', ...about }],
    ['recipe_favorite', { event_name: 'favorite_click', ...about }],
  ]);
});
