/*
 * Opens recipes from their cards and checks what the recipe screen keeps, changes and hands out.
 * The servings are changed differently on each kind of phone, so the main journey runs on both.
 * Checks of the amounts follow one ingredient, whose cups must double from one to two when the
 * servings go from two to four.
 */
import { readFile } from 'node:fs/promises';
import { expect, test } from './fixtures';
import type { MemberApp, Phone } from './MemberApp';
import type { Recipes } from './Recipes';

const RECIPE = 'Greek Chicken Salad';
const OTHER_RECIPE = 'Garlic Shrimp Zoodles';

async function openRecipe(app: MemberApp, recipes: Recipes, name = RECIPE) {
  await app.press(recipes.card(name));
  await app.heading(name).waitFor();
}

const servingsField = (app: MemberApp) => app.button(/^\d+\s+servings?$/);

/** Changes the servings to four, from the two that the recipe is written for. */
async function chooseFourServings(app: MemberApp, phone: Phone) {
  await app.press(servingsField(app));
  if (phone === 'android') return app.press(app.page.getByRole('radio', { name: '4 servings' }));
  const wheel = app.page.getByRole('slider');
  // Each press moves the wheel by one serving, so two presses lead from 2 to 4. Nothing changes
  // until Save.
  await wheel.press('ArrowDown');
  await wheel.press('ArrowDown');
  await app.press('Save');
}

test('the recently viewed are the newest first, each once, and outlast the app', async ({
  app,
  recipes,
}) => {
  const recent = app.element('recently-viewed-scroll');
  const cards = recent.getByRole('button');
  await recipes.open();
  for (const name of [OTHER_RECIPE, RECIPE]) {
    await openRecipe(app, recipes, name);
    await recipes.goBack();
    await expect(cards.first()).toContainText(name);
  }

  // Opening a recipe from the recent row must move its card to the front, not add a second one.
  await app.press(recipes.card(OTHER_RECIPE, recent));
  await app.heading(OTHER_RECIPE).waitFor();
  await recipes.goBack();
  await expect(cards).toContainText([OTHER_RECIPE, RECIPE]);

  await recipes.open();
  await expect(cards).toContainText([OTHER_RECIPE, RECIPE]);
  // An array given to `toContainText` also matches a longer list, so the count is needed to rule
  // out duplicates.
  await expect(cards).toHaveCount(2);
});

for (const phone of ['ios', 'android'] as const) {
  test.describe(phone, () => {
    // Without these permissions the page couldn't read the clipboard below to see what was copied.
    test.use({ phone, permissions: ['clipboard-read', 'clipboard-write'] });

    test('servings are changed, steps ticked and the recipe shared', async ({
      app,
      recipes,
      page,
    }) => {
      const steps = page.getByRole('checkbox');
      await recipes.open();
      await openRecipe(app, recipes);
      await expect(page.getByText('1 cup cherry tomatoes')).toBeVisible();
      // The first step is tapped twice and ends up unticked, while the second is tapped once and
      // stays ticked. Both must be unchanged after the servings are.
      for (const position of [0, 1, 0]) await app.press(steps.nth(position));

      await chooseFourServings(app, phone);
      await expect(page.getByText('2 cups cherry tomatoes')).toBeVisible();
      await expect(servingsField(app)).toHaveAccessibleName('4 servings');
      await expect(steps.nth(0)).not.toBeChecked();
      await expect(steps.nth(1)).toBeChecked();

      await app.press('Share Recipe');
      await app.press('Copy text');
      const text = await page.evaluate(() => navigator.clipboard.readText());
      expect(text).toContain('\n4 servings \n');
      expect(text).toContain('• 2 cups cherry tomatoes\n');

      await app.press('Share Recipe');
      const saved = page.waitForEvent('download');
      await app.press('Save picture');
      const picture = await readFile(await (await saved).path());
      const served = await readFile('backend/cookbook/pictures/greek-chicken-salad.jpg');
      // The saved picture must match the served file byte for byte, so it may not be scaled or
      // encoded anew on the way.
      expect(picture.equals(served)).toBe(true);
    });
  });
}

test('a recipe that did not load is tried again; servings that did not are taken back', async ({
  app,
  recipes,
  backEnds,
  page,
}) => {
  await recipes.open();
  await backEnds.failOnce('GET recipes/503');
  await app.press(recipes.card(RECIPE));
  await app.closeFailure();
  await app.press('Try again');
  await app.heading(RECIPE).waitFor();

  // Without a limit of times this keeps failing, so no repeated request can bring the four
  // servings through. The field has to return to 2, in line with the amounts that are still shown.
  await backEnds.fail('GET recipes/503/scale');
  await chooseFourServings(app, 'ios');
  await app.closeFailure();
  await expect(servingsField(app)).toHaveAccessibleName('2 servings');
  await expect(page.getByText('1 cup cherry tomatoes')).toBeVisible();
});
