/*
 * Tests the recipe search: its stored history through Storage, and the rest through rendered
 * screens with a fake store. openSearch opens the search from the explore screen and returns a
 * submit helper that types a value and presses Enter. The tests then check what is shown, spoken,
 * stored or tracked. The history outlives a test, so it is emptied before each one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { Answers } from '@/core/store/fakeStore';
import { trackedEvents, trackedNames } from '@/core/telemetry/trackedEvents';
import { Alert } from '@/platform/alert/Alert';
import { announcements } from '@/platform/announcements/announcements';
import { fakeRecipes, GET_CATALOGUE, inPages, recipeRecords } from '@/recipes/fakeRecipes';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { Search } from './Search';
import { SearchResults } from './SearchResults';
import { Storage } from './Storage';

const twenty = Array.from({ length: 20 }, (_, index) => `soup ${index}`);

beforeEach(() => Storage.clearSearch());

// Queries are compared exactly, so 'Soup' and ' soup' are entries of their own. With twenty kept,
// a new 'salad' pushes out the oldest, 'soup 0', while a repeated 'soup 19' pushes out nothing.
test.each([
  { searched: ['soup', 'salad', 'soup'], kept: ['soup', 'salad'] },
  { searched: ['soup', 'Soup', ' soup'], kept: [' soup', 'Soup', 'soup'] },
  { searched: [...twenty, 'salad'], kept: ['salad', ...twenty.slice(1).reverse()] },
  { searched: [...twenty, 'soup 19'], kept: [...twenty].reverse() },
])('the recent searches are the newest twenty, each once (%#)', async ({ searched, kept }) => {
  // One at a time: each call reads the list that the one before has written, so parallel calls
  // could lose entries.
  for (const query of searched) await Storage.setSearch(query);

  expect(await Storage.getSearch()).toEqual(kept);
});

async function openSearch(answers: Answers = {}) {
  const { store } = fakeRecipes({ answers });
  const navigation = renderScreens(
    { Explore: () => null, Search, 'Search Results': SearchResults },
    store,
  );
  await act(async () => navigation.navigate('Search'));
  const field = screen.getByPlaceholderText('What do you want to eat?');
  const submit = (value: string) =>
    act(async () => {
      // The change gets an act of its own, so that the field has re-rendered with the new value
      // before Enter is pressed.
      await act(async () => fireEvent.change(field, { target: { value } }));
      fireEvent.keyDown(field, { key: 'Enter' });
    });
  return { navigation, submit };
}

test('a search is reported and its count spoken; an empty field searches nothing', async () => {
  const announce = jest.spyOn(announcements, 'announce');
  const { submit } = await openSearch({ [GET_CATALOGUE]: inPages(recipeRecords(1)) });

  fireEvent.click(screen.getByText('Clear'));
  // If the empty field did search, a second 'search' event would turn up in the exact list below.
  await submit('');
  await submit('soup');

  await waitFor(() => expect(announce.mock.calls).toEqual([['1 matching recipe']]));
  expect(trackedEvents()).toEqual([
    ['open_search', { event_name: 'recipe_search_open', screen_name: 'Search' }],
    ['clear_click', { event_name: 'clear', screen_name: 'Search' }],
    ['search', { event_name: 'recipe_search', search_value: 'soup', screen_name: 'Search' }],
  ]);
});

test('a search that fails says so, not that nothing matches, and can be tried again', async () => {
  const answers: Answers = { [GET_CATALOGUE]: { status: 500 } };
  const { submit } = await openSearch(answers);
  await submit('soup');
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(/^Sorry/)).toBeNull();

  // openSearch was given this same object, so the retry gets the new answer.
  answers[GET_CATALOGUE] = inPages(recipeRecords(2));
  fireEvent.click(retry);

  expect(await screen.findByText('2 matching recipes')).toBeTruthy();
});

test('the history is cleared only once the member has confirmed it', async () => {
  await Storage.setSearch('soup');
  // The mock opens no dialog. The test takes the buttons from the third argument of the call and
  // presses the confirming one itself.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await openSearch();

  fireEvent.click(await screen.findByText('Clear all'));
  expect(await Storage.getSearch()).toEqual(['soup']);
  const buttons = alert.mock.lastCall?.[2];
  await act(async () => buttons?.find(({ text }) => text === 'Clear History')?.onPress?.());

  expect([await Storage.getSearch(), screen.queryByText('Recent Search')]).toEqual([[], null]);
  expect(trackedNames().at(-1)).toBe('clear_recent_search');
});

test('a press beside the chevron closes the search, and reports it', async () => {
  const { navigation } = await openSearch();

  fireEvent.click(screen.getByTestId('recipe-search-back-button'));

  expect(navigation.getCurrentRoute()?.name).toBe('Explore');
  expect(trackedNames().at(-1)).toBe('close_search');
});
