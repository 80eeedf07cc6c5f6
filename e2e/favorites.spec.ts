/*
 * Plays a member who marks recipes as favourites and takes them back, and compares what the screen
 * shows with the requests that reach the back ends. The heart changes at once, while the request
 * may come later, so most steps wait for one or the other before they go on. A removal made within
 * "Favorites" is held back until the member leaves that list or signs out. The helpers at the top
 * leave a recipe open or closed in a known state, so they have to be called in turn.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';
import type { Recipes } from './Recipes';

const SALMON = 'Lemon Dill Salmon';
const BEEF = 'Beef and Broccoli';
const SOUP = 'Chicken Lime Soup';
const SALAD = 'Greek Chicken Salad';

const emptyHeart = (app: MemberApp, name: string) => app.button(`Add to favorites - ${name}`);
const fullHeart = (app: MemberApp, name: string) => app.button(`Remove from favorites - ${name}`);

/**
 * Given an array, toHaveText wants the same number of cards in the same order. The names become
 * patterns because a card may hold more text than its name.
 */
const expectListed = (recipes: Recipes, names: string[]) =>
  expect(recipes.list.getByTestId('TC0')).toHaveText(names.map((name) => new RegExp(name)));

/**
 * The recipe has to be a favourite already and its card on show. Afterwards the recipe is still
 * open, with the snackbar over it, so call leaveRecipe before the next card.
 */
async function remove(app: MemberApp, recipes: Recipes, name: string) {
  await app.press(recipes.card(name));
  await app.press(fullHeart(app, name));
  await expect(app.page.getByText('Removed from Favorites')).toBeVisible();
}

async function leaveRecipe(app: MemberApp, recipes: Recipes) {
  await recipes.goBack();
  // Waits until the details are gone, so that the next press meets the list.
  await expect(app.element('recipe details screen')).toHaveCount(0);
}

test('a first favourite is set, and looked up under "Favorites"', async ({ app, recipes }) => {
  await recipes.open('new@example.com');
  await app.press('Saved Recipes');
  await expect(app.heading("You don't have any favorites yet")).toBeVisible();
  await recipes.goBack();

  await app.press(recipes.card(SALAD));
  // The wait starts before the press, since an answer that came earlier would be missed. It is
  // awaited before "Saved Recipes" is opened, so that the new link is stored by then.
  const sent = app.page.waitForResponse(/503\/links/);
  await app.press(emptyHeart(app, SALAD));
  await expect(fullHeart(app, SALAD)).toBeVisible();
  await sent;
  await leaveRecipe(app, recipes);

  await app.press('Saved Recipes');
  await expectListed(recipes, [SALAD]);
});

test('a favourite that the back end refuses is taken back', async ({ app, recipes, backEnds }) => {
  await backEnds.fail('POST links');
  await recipes.open();
  await app.press(recipes.card(SALAD));

  await app.press(emptyHeart(app, SALAD));
  await app.closeFailure();

  // The heart was filled by the press, and the refusal has to empty it again.
  await expect(emptyHeart(app, SALAD)).toBeVisible();
});

test('one removal is undone, and the other is sent on leaving "Favorites"', async ({
  app,
  recipes,
  backEnds,
}) => {
  const deleted = async () => (await backEnds.requests('DELETE links')).map(({ path }) => path);
  await recipes.open();
  await app.press('Saved Recipes');

  await remove(app, recipes, SALMON);
  await app.press(app.page.getByText('Undo'));
  // Undo also brings the keyboard focus back to the heart.
  await expect(fullHeart(app, SALMON)).toBeFocused();
  await leaveRecipe(app, recipes);
  await remove(app, recipes, BEEF);
  await leaveRecipe(app, recipes);
  await expectListed(recipes, [SALMON, SOUP]);
  // Beef has left the list, yet nothing was sent. This has to be checked before goBack, which
  // sends the removal.
  expect(await deleted()).toEqual([]);

  await recipes.goBack();
  // Exactly one path may arrive, the one for beef. The undone removal of salmon must not add a
  // second.
  await expect.poll(deleted).toEqual([expect.stringContaining('/505/')]);

  await recipes.open();
  await app.press('Saved Recipes');
  await expectListed(recipes, [SALMON, SOUP]);
});

test('a favourite removed outside of "Favorites" is none at the next start either', async ({
  app,
  recipes,
  backEnds,
}) => {
  await recipes.open();
  await remove(app, recipes, SALMON);
  await leaveRecipe(app, recipes);
  // Without this wait, the next start could begin before the removal was sent.
  await expect.poll(() => backEnds.requests('DELETE links')).toHaveLength(1);

  await recipes.open();
  await app.press(recipes.card(SALMON));
  await expect(emptyHeart(app, SALMON)).toBeVisible();
});

test('removals that are pending at the sign-out reach a slow back end', async ({
  app,
  recipes,
  backEnds,
}) => {
  // With a delay the request still succeeds, half a second late, as the last list of this test
  // shows.
  await backEnds.fail('DELETE links', { delayMs: 500 });
  await recipes.open();
  await app.press('Saved Recipes');
  for (const name of [SALMON, SOUP]) {
    await remove(app, recipes, name);
    await leaveRecipe(app, recipes);
  }
  // Five seconds is the time of the snackbar's timer.
  await app.page.clock.fastForward(5000);

  await app.signOut();

  await recipes.open();
  await app.press('Saved Recipes');
  await expectListed(recipes, [BEEF]);
});

test('the tabs answer below the snackbar, and its undo ends with the sign-out', async ({
  app,
  recipes,
  backEnds,
  page,
}) => {
  await recipes.open();
  await app.press(recipes.card(SALMON));
  // The screen has to be loaded before the timers are changed.
  await fullHeart(app, SALMON).waitFor();
  // Keeps the snackbar open however slow the computer is.
  await page.evaluate(() => {
    // Keeps the real function, as the replacement would otherwise call itself.
    const wait = window.setTimeout;
    Object.assign(window, {
      setTimeout: (run: () => void, ms: number) => wait(run, ms === 5000 ? 600_000 : ms),
    });
  });
  // The snackbar's timer starts here, so the longer time must be in place by now.
  await app.press(fullHeart(app, SALMON));
  await leaveRecipe(app, recipes);

  await app.openTab('Profile');
  // The event goes straight to the element, without Playwright's checks that nothing covers it.
  await app.element('profile-logout').dispatchEvent('click');
  await app.element('login-email-input').waitFor();
  // The snackbar outlives the sign-out, but its undo must no longer set the favourite, either now
  // or after the next sign-in.
  await app.press(page.getByText('Undo'));
  await app.fillLogin();
  await app.tab('Verdalo').waitFor();

  expect(await backEnds.requests('POST links')).toEqual([]);
});
