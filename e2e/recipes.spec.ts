import type { BackEnds } from './BackEnds';
import { expect, test } from './fixtures';

const CATALOGUE = 'GET users/1/recipes';

async function pagesAsked(backEnds: BackEnds, match: string) {
  return (await backEnds.requests(match)).map(({ query }) => Number(query.page));
}

test('from the carousel to a recipe and back, and to the guides', async ({
  app,
  recipes,
  page,
}) => {
  await recipes.open();
  await expect(recipes.slide('Quick Meals')).toBeVisible();
  await expect(app.button('Scroll to previous')).toBeHidden();
  await expect(app.heading('Recently Viewed')).toBeHidden();

  await app.press('Scroll to next');
  await expect(recipes.slide('Weeknight Dinners')).toBeInViewport({ ratio: 1 });
  await expect(recipes.slide('Weeknight Dinners')).toBeFocused();
  await app.press(recipes.slide('Weeknight Dinners'));
  await app.press(recipes.card('Lemon Dill Salmon', recipes.list));
  await expect(page.getByText('Ingredients', { exact: true })).toBeVisible();

  await recipes.goBack();
  await expect(app.heading('Weeknight Dinners')).toBeVisible();
  await recipes.goBack();
  await expect(recipes.slide('Weeknight Dinners')).toBeInViewport({ ratio: 1 });
  const recent = app.element('recently-viewed-scroll');
  await expect(recipes.card('Lemon Dill Salmon', recent)).toBeVisible();

  const carousel = app.element('collections-scroll');
  // Scroll by two slides, like the momentum of a quick swipe. The carousel must stop at the next slide.
  await carousel.evaluate((element) => element.scrollBy({ left: 2 * element.clientWidth }));
  await expect(recipes.slide('From the Sea')).toBeInViewport({ ratio: 1 });

  // Scroll without the buttons, as a swipe does.
  await carousel.evaluate((element) => {
    element.scrollLeft = element.scrollWidth;
  });
  await expect(recipes.slide('Soups and Stews')).toBeVisible();
  await expect(app.button('Scroll to next')).toBeHidden();

  for (const [guide, document] of [
    [/^What is/, 'KELVORA-Verdalo'],
    [/^Need condiments/, 'KELVORA_CondimentSheet'],
  ] as const) {
    await app.press(guide);
    await expect(page.getByTitle(new RegExp(`/${document}\\.pdf$`))).toBeVisible();
    await recipes.goBack();
  }
});

test('all collections and their pages', async ({ app, recipes, backEnds }) => {
  await recipes.open();
  await app.press(app.element('collections-view-all'));
  // "Holiday Table" has no recipes, and so no row.
  expect(await recipes.collectionsToTheEnd()).toEqual([
    'Quick Meals',
    'Weeknight Dinners',
    'From the Sea',
    'Meatless Favorites',
    'Soups and Stews',
    'Fresh Salads',
    'Recipe of the Month',
    'Mexican Flavors',
    'Asian Kitchen',
    'On the Grill',
  ]);
  expect(await pagesAsked(backEnds, 'GET v4/groups')).toEqual([1, 2, 3]);

  await app.element('collections-list').evaluate((list) => {
    list.scrollTop = 0;
  });
  for (const { id, row, count, pages } of [
    { id: 1, row: 'quick-meals', count: 20, pages: [1] },
    { id: 2, row: 'weeknight-dinners', count: 21, pages: [1, 2] },
  ]) {
    await app.press(app.element(`${row}-view-all`));
    const names = await recipes.namesToTheEnd(count);
    expect([names.length, new Set(names).size]).toEqual([count, count]);
    expect(await pagesAsked(backEnds, `GET groups/${id}/recipes`)).toEqual(pages);
    await recipes.goBack();
    await recipes.list.waitFor({ state: 'hidden' });
  }
});

const chips = [
  {
    en: 'Seafood',
    es: 'Pescados y mariscos',
    query: { sig_items: 'fish, shellfish' },
    first: { en: 'Lemon Dill Salmon', es: 'Salmón al limón y eneldo' },
  },
  {
    en: 'Broccoli',
    es: 'Brócoli',
    query: { sig_items: 'broccoli' },
    first: { en: 'Beef and Broccoli', es: 'Res con brócoli' },
  },
  {
    en: 'Soy free',
    es: 'Sin soya',
    query: { avoidances: 'soy' },
    first: { en: 'Zucchini Lasagna', es: 'Lasaña de calabacín' },
  },
  {
    en: '30 min',
    es: '30 min',
    query: { min_time: '15', max_time: '30' },
    first: { en: 'Lemon Dill Salmon', es: 'Salmón al limón y eneldo' },
  },
];

for (const language of ['en', 'es'] as const) {
  test(`every category filters by one of its chips, in "${language}"`, async ({
    app,
    recipes,
    backEnds,
  }) => {
    await app.preferLanguage(language);
    await recipes.open();
    for (const chip of chips) {
      await app.press(chip[language]);
      await expect(app.heading(chip[language])).toBeVisible();
      await expect(recipes.list.getByRole('button').first()).toContainText(chip.first[language]);
      const request = (await backEnds.requests(CATALOGUE)).at(-1);
      expect(request?.query).toEqual({ q: '', page: '1', max_time: '', ...chip.query });
      await recipes.goBack();
      await recipes.list.waitFor({ state: 'hidden' });
    }
  });
}

test('a slow answer for one chip stays out of the next', async ({ app, recipes, page }) => {
  const apology = page.getByText('Sorry, no results found');
  await recipes.open();
  const beef = app.hold(CATALOGUE);
  await app.press('Beef');
  await recipes.list.waitFor();
  await recipes.goBack();
  await app.press('Pork');
  await expect(apology).toBeVisible();

  await app.answerLate(await beef);
  await expect(apology).toBeVisible();
});

test('all recipes of "Anytime" to the end', async ({ app, recipes, backEnds }) => {
  await recipes.open();
  await app.press('Anytime');
  await recipes.card('Zucchini Lasagna', recipes.list).waitFor();
  // The cards far below, and their pictures, are rendered only once the member scrolls near them.
  expect(await recipes.list.getByTestId('I0').count()).toBeLessThan(15);

  const names = await recipes.namesToTheEnd();
  expect([names.length, new Set(names).size, names.at(-1)]).toEqual([61, 61, 'Sunday Pot Roast']);
  expect(await pagesAsked(backEnds, CATALOGUE)).toEqual([1, 2, 3, 4]);
});

test('a placeholder of My Journey rests beneath the recipes', async ({ recipes, page }) => {
  await recipes.open();
  // The weight tile keeps its placeholder until the first visit to My Journey.
  const band = page.getByTestId('skeleton-loader-block').locator('> div');
  await expect(band).toHaveCount(1);
  const movements = await band.evaluate((element) =>
    element.getAnimations().map(({ playState }) => playState),
  );
  expect(movements).toEqual(['paused']);
});

test('no connection, and the same screen after it came back', async ({ app, recipes, page }) => {
  await recipes.open();
  await app.press('Beef');
  await recipes.card('Beef and Broccoli', recipes.list).waitFor();
  await recipes.goBack();
  await recipes.list.waitFor({ state: 'hidden' });

  await page.context().setOffline(true);
  await app.press('Seafood');
  await expect(page.getByRole('dialog')).toContainText("You're offline");
  await app.press('Close');
  await expect(recipes.list).toHaveText(/^This didn't load\.?Try again$/);

  await page.context().setOffline(false);
  await app.press(recipes.list.getByRole('button', { name: 'Try again' }));
  await expect(recipes.card('Lemon Dill Salmon', recipes.list)).toBeVisible();
});

test('the tab tells of a first load that failed, and tries again', async ({
  app,
  recipes,
  backEnds,
}) => {
  await backEnds.failOnce('GET groups');
  await app.openSignedIn();
  await app.openTab('Verdalo');
  await app.closeFailure();
  await app.press('Try again');
  await expect(recipes.slide('Quick Meals')).toBeVisible();
});
