import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const SALMON = ['Lemon Dill Salmon', 'Salmon Poke Bowl', 'Mustard Glazed Salmon'];

const field = (app: MemberApp) => app.page.getByPlaceholder('What do you want to eat?');
const recentSearches = (app: MemberApp) => app.element('recipe-recent-search-item');

async function search(app: MemberApp, query: string) {
  await field(app).fill(query);
  await field(app).press('Enter');
}

test.beforeEach(async ({ app, recipes }) => {
  await recipes.open();
  await app.press('Search recipes');
  await expect(field(app)).toBeFocused();
});

for (const phone of ['ios', 'android'] as const) {
  test.describe(phone, () => {
    test.use({ phone });

    test('a search finds three recipes; one opens, and the way back leads through the search', async ({
      app,
      recipes,
    }) => {
      await search(app, 'salmon');
      await expect(app.heading('salmon')).toBeVisible();
      await expect(app.element('recipe-search-results-count')).toHaveText('3 matching recipes');
      expect(await recipes.namesToTheEnd()).toEqual(SALMON);

      await app.press(recipes.card('Lemon Dill Salmon'));
      await expect(app.button('Remove from favorites - Lemon Dill Salmon')).toBeVisible();
      await recipes.goBack();
      await expect(app.heading('salmon')).toBeVisible();
      await recipes.goBack();
      await expect(field(app)).toHaveValue('salmon');
      await recipes.goBack();
      await expect(field(app)).toHaveCount(0);
      await expect(app.element('explore-list')).toBeVisible();
    });
  });
}

test('many results scroll, and their second page waits for that', async ({
  app,
  recipes,
  backEnds,
}) => {
  await search(app, 'e');
  await recipes.card('Zucchini Lasagna', recipes.list).hover();
  await app.page.mouse.wheel(0, 600);
  await expect.poll(() => recipes.list.evaluate((list) => list.scrollTop)).toBeGreaterThan(0);
  await app.page.clock.runFor(2000);
  expect(await backEnds.requests('GET users/1/recipes')).toHaveLength(1);
});

test('a search without results says so, also when the answer to the one before comes last', async ({
  app,
  recipes,
}) => {
  const salmon = app.hold('GET users/1/recipes');
  await search(app, 'salmon');
  await expect(app.heading('salmon')).toBeVisible();
  await recipes.goBack();
  await expect(app.heading('salmon')).toBeHidden();

  await search(app, 'chocolate');
  const apology = app.element('recipe-search-result-not-found-msg');
  await expect(apology).toHaveText("Sorry, we couldn't find any recipes matching your criteria.");

  await app.answerLate(await salmon);
  await expect(apology).toBeVisible();
  await expect(app.element('recipe-search-results-count')).toHaveCount(0);
});

test('recent searches outlast the app, search again, and are cleared after a question', async ({
  app,
  recipes,
}) => {
  for (const query of ['salmon', 'tofu']) {
    await search(app, query);
    await expect(app.heading(query)).toBeVisible();
    await recipes.goBack();
    await expect(app.heading(query)).toBeHidden();
  }
  await recipes.open();
  await app.press('Search recipes');
  await expect(recentSearches(app)).toHaveText([/tofu/, /salmon/]);

  await app.press('salmon');
  await expect(app.element('recipe-search-results-count')).toHaveText('3 matching recipes');
  await recipes.goBack();
  await expect(recentSearches(app)).toHaveText([/salmon/, /tofu/]);
  await expect(field(app)).toHaveValue('');

  await app.press('Clear all');
  await app.press('Cancel');
  await expect(recentSearches(app)).toHaveCount(2);
  await app.press('Clear all');
  await app.press('Clear History');
  await expect(app.heading('Recent Search')).toBeHidden();
  expect(await app.stored('SEARCH_RESULTS')).toEqual([]);
});
