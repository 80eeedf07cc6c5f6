/*
 * Tests the reading of cooking times, the shared text and the recipe screen, with faked servers in
 * place of the network. The sharing tests call shareRecipe directly and look at what reaches the
 * share sheet. The screen tests go through open, which renders the navigation with a table of
 * answers and returns the list of requests sent and a way to leave. The records come from soup, so
 * the expected texts follow from its values.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { type FakeResponse, fakeServer, pendingAnswer } from '@/core/http/fakeServer';
import { appStorage } from '@/core/storage/appStorage';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { share } from '@/platform/share/share';
import type { RecipeRecord } from '@/recipes/api';
import { getRecentlyViewed } from '@/recipes/cards/recentlyViewedRecipes';
import { processRecipe } from '@/recipes/entities';
import { fakeRecipes, recipeRecord } from '@/recipes/fakeRecipes';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { getTotalTime } from './cooking';
import { RecipeDetails } from './RecipeDetails';
import { shareRecipe } from './shareRecipe';

/**
 * The steps are out of order on purpose, and numbered 10 and 2: sorted as text, 10 would come
 * before 2. Fields in `more` replace the defaults, as they are spread last.
 */
const soup = (more: Partial<RecipeRecord> = {}) =>
  recipeRecord(7, {
    displayName: 'Soup',
    greens: 3,
    healthyFats: 1,
    calories: 310,
    fat: 12,
    ingredients: [
      { id: 1, description: '4 leeks' },
      { id: 2, description: 'Salt' },
    ],
    recipeDirections: [
      { step_no: 10, description: 'Serve.' },
      { step_no: 2, description: 'Boil.' },
    ],
    ...more,
  });

/**
 * The answer to a scaling request. The description still says 4 leeks, so a test that finds "6
 * leeks" proves that the adjusted description was preferred.
 */
const soupFor = (servings: number) =>
  soup({
    adjusted_number_of_servings: servings,
    ingredients: [{ description: '4 leeks', adjusted_description: `${servings} leeks` }],
  });

afterEach(() => {
  // The operating system that open stores here would otherwise carry over to the next test.
  sessionStorage.clear();
});

test.each([
  [0, '0 min.'],
  [45, '45 min.'],
  [60, '1 hr.'],
  [75, '1 hr. 15 min.'],
  [135, '2 hrs. 15 min.'],
])('%i minutes read "%s"', (minutes, text) => {
  // 135 minutes are 2 whole hours and a remainder of 15. The plural starts at 2 hours, a remainder
  // of 0 is dropped, and below one hour only the minutes are left.
  expect(getTotalTime(minutes)).toBe(text);
});

describe('sharing', () => {
  // Shares a record with a faked picture download and a faked sheet, and returns the text and the
  // extras of the last call as one flat object. The record goes through processRecipe first, since
  // shareRecipe reads fields such as `thumbnailUrl` that only the processed form has.
  async function shared(record: RecipeRecord, picture: FakeResponse = { data: '' }) {
    fakeServer([{ api: axios }], () => picture);
    const shareText = jest.spyOn(share, 'shareText').mockResolvedValue('shared');
    await shareRecipe(processRecipe(record), 'Favorites');
    // Without a call the text is undefined, so a test fails at its own expectation and not at this
    // destructuring.
    const [text, extras] = shareText.mock.lastCall ?? [];
    return { text, ...extras };
  }

  test('the text holds the whole recipe, its steps in order and counted from 1', async () => {
    const { text } = await shared(soup({ leanType: 'Leaner', adjusted_number_of_servings: 6 }));

    // The adjusted 6 servings are used, the lean portion is in lower case, and a portion that
    // counts 0 is still listed.
    expect(text).toBe(
      'Soup\n\n1 leaner - 3 Green - 1 Healthy fat - 0 Condiment (per serving) \n\n6 servings \n\n' +
        'Ingredients:\n\n• 4 leeks\n• Salt\n\nDirections: \n\n1. Boil.\n2. Serve.',
    );
    expect(trackedData('recipe_shared')).toContainEqual({
      event_name: 'shared_click',
      recipe_name: 'Soup',
      recipe_category: 'Favorites',
      screen_name: 'recipe:Soup',
    });
  });

  // A lean type that is neither "Leaner" nor "Leanest", such as "Meaty", falls back to the plain
  // "lean".
  test.each([
    { leanType: '', start: '3 Green - ' },
    { leanType: 'Leanest', start: '1 leanest - ' },
    { leanType: 'Meaty', start: '1 lean - ' },
  ])('the portions of "$leanType" begin "$start"', async ({ leanType, start }) => {
    expect((await shared(soup({ leanType }))).text).toContain(`Soup\n\n${start}`);
  });

  test.each<FakeResponse>(['no connection', { status: 404, data: 'Not found' }])(
    'the text goes alone where the picture fails with %j',
    async (answer) => {
      // getImageBase64 logs each failed download, which would clutter the test output.
      jest.spyOn(console, 'warn').mockImplementation();
      // toEqual treats an undefined `picture` like an absent one, so this holds although
      // shareRecipe passes the key.
      expect(await shared(soup(), answer)).toEqual({ text: expect.any(String), title: 'Soup' });
    },
  );
});

describe('the screen', () => {
  // Opens recipe 7 from the explore screen. The name in the route, "Sopa", differs from the "Soup"
  // of the server, so that a test can tell which of the two is shown or stored. The recently
  // viewed recipes are removed before rendering, because a test reads them back from the storage.
  async function open(answers: Answers, recipeCategory?: string) {
    sessionStorage.setItem('operatingSystem', 'android');
    await appStorage.removeItem('RecentlyViewedRecipes');
    const { store, sent } = fakeRecipes({ answers });
    const navigation = renderScreens(
      { Explore: () => null, 'Recipe Details': RecipeDetails },
      store,
    );
    const recipe = { id: 7, displayName: 'Sopa', thumbnailUrl: '' };
    await act(async () => navigation.navigate('Recipe Details', { recipe, recipeCategory }));
    return { sent, close: () => act(async () => navigation.goBack()) };
  }

  // Opens the picker by its label, which holds the current number, and presses an option. The
  // space in the pattern keeps a choice of 2 from matching 20.
  async function choose(servings: number) {
    fireEvent.click(screen.getByLabelText(/^\d+ servings$/));
    await act(async () =>
      fireEvent.click(screen.getByRole('radio', { name: new RegExp(`^${servings} `) })),
    );
  }

  test('only a recipe that has loaded counts as viewed, under the name that it came with', async () => {
    const answers: Answers = { 'GET recipes/7/': { status: 503 } };
    await open(answers);
    const retry = await screen.findByText('Try again');
    expect(screen.getByText('Sopa')).toBeTruthy();
    expect(await getRecentlyViewed()).toEqual([]);

    // The fake server got this same object, so changing the entry here changes what the retry
    // receives.
    answers['GET recipes/7/'] = { data: soup() };
    fireEvent.click(retry);
    // The recipe is stored asynchronously after the answer, hence the repeated check.
    await waitFor(async () =>
      expect(await getRecentlyViewed()).toMatchObject([{ displayName: 'Soup' }]),
    );
  });

  // Removing a favourite sends nothing at first. The request goes out when the recipe is left,
  // unless it was opened from "Favorites".
  test.each([
    { from: 'Quick Meals', deletions: 1 },
    // The "Favorites" screen sends its removals itself when it closes.
    { from: 'Favorites', deletions: 0 },
  ])(
    'after the removal of a favourite, leaving a recipe of "$from" sends $deletions requests',
    async ({ from, deletions }) => {
      const { sent, close } = await open(
        { 'GET recipes/7/': { data: soup({ favorite: true }) } },
        from,
      );
      const heart = await screen.findByLabelText('Remove from favorites - Soup');
      await act(async () => fireEvent.click(heart));
      const removals = () => sent().filter((request) => request === 'DELETE recipes/7/links/');
      expect(removals()).toEqual([]);

      await close();
      // Lets work that was queued by the closing run before the count. Otherwise the case that
      // expects 0 could pass too early.
      await act(() => new Promise((resolve) => setTimeout(resolve)));
      expect(removals()).toHaveLength(deletions);
    },
  );

  test('locked servings are a text; ticks outlast the folding of their section', async () => {
    await open({ 'GET recipes/7/': { data: soup({ isLocked: true }) } });
    await screen.findByText('4 servings');
    expect(screen.queryByRole('button', { name: /servings/ })).toBeNull();
    // The record has no carbs, and a missing value reads as a dash, not as 0.
    for (const label of ['310 Cal', '12 g Fat', '– Carbs']) screen.getByLabelText(label);

    fireEvent.click(screen.getByText('Serve.'));
    fireEvent.click(screen.getByLabelText('Hide Directions'));
    expect(screen.queryByText('Serve.')).toBeNull();
    fireEvent.click(screen.getByLabelText('Show Directions'));
    expect(screen.getByRole('checkbox', { checked: true, name: 'Serve.' })).toBeTruthy();
  });

  test('the picker shows a choice at once, and after a failure the servings of the amounts', async () => {
    // This answer is held back until `give` is called, so the test can look at the picker while
    // the request is still running.
    const forTwo = pendingAnswer();
    await open({
      'GET recipes/7/': { data: soup() },
      'GET recipes/7/scale/6/': { data: soupFor(6) },
      'GET recipes/7/scale/2/': forTwo.answer,
    });
    await screen.findByText('4 leeks');
    await choose(6);
    await screen.findByText('6 leeks');
    await choose(2);
    expect(screen.getByLabelText('2 servings')).toBeTruthy();

    // After the failure the picker returns to 6, the servings that the shown amounts are for, and
    // not to the 4 that the recipe came with.
    await act(async () => forTwo.give({ status: 503 }));
    await screen.findByLabelText('6 servings');
    expect(screen.getByText('6 leeks')).toBeTruthy();
    // The second change starts from 6, the result of the first, and is tracked although its
    // request failed. The values are strings.
    expect(trackedData()).toMatchObject([
      { original_value: '4', set_value: '6', adjustment_type: 'increase', recipe_name: 'Soup' },
      { original_value: '6', set_value: '2', adjustment_type: 'decrease' },
    ]);
  });
});
