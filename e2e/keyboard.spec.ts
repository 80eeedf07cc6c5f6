/*
 * Checks that the app can be used from the keyboard: where the focus may go while something covers
 * the screen, where it returns afterwards, and that typing, Space and Enter do their work. The
 * tests of a covering sheet and window share `expectOutOfReach`. Those of forms and screens are
 * made from small tables, one test for each row.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';

/** Moves the focus with the Tab key, in both directions, and fails if it reaches the covered element. */
async function expectOutOfReach(page: Page, covered: Locator) {
  for (const key of ['Shift+Tab', 'Tab']) {
    for (let stop = 0; stop < 12; stop++) {
      await page.keyboard.press(key);
      // Asked after each of the 2 × 12 presses and without a retry. The focus could touch the
      // element and move on, which a single check at the end would miss.
      expect(await covered.evaluate((element) => element.matches(':focus'))).toBe(false);
    }
  }
}

test('a sheet that is a screen keeps the keyboard, and gives it back', async ({ app, page }) => {
  await app.open();
  const opener = app.element('login-terms-and-conditions');
  await opener.click();
  // The sheet has to be there first, or Tab would still walk through the login form.
  await expect(page.getByRole('radio').first()).toBeVisible();
  await expectOutOfReach(page, app.element('login-email-input'));

  await page.goBack();
  await expect(opener).toBeFocused();
});

test('a window keeps the keyboard from its first moment, and gives it back', async ({
  app,
  page,
}) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  const opener = app.button('Add start date');
  await opener.press('Enter');
  // The keys start right after Enter, without waiting for the dialog. With the visibility check
  // moved above this line, the window's first moment would go untested.
  await expectOutOfReach(page, opener);

  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});

for (const { from, button, field, text } of [
  { from: 'Today', button: /New entry$/, field: 'Entry', text: 'Dreamt of the sea.' },
  { from: 'My Journey', button: 'Log weight', field: 'Weight:', text: '177.3' },
]) {
  test(`a form opened from ${from} keeps what the keyboard types`, async ({ app, page }) => {
    await app.openSignedIn();
    if (from === 'My Journey') await app.openMyJourney();
    await app.press(button);
    const input = page.getByRole('textbox', { name: field, exact: true });
    await input.focus();

    // The first two characters, "17" of "177.3", are typed while the form may still be moving, and
    // the rest once it is at rest. The focus is set only once, so if the slide took it away, the
    // rest would be missing from the value.
    await page.keyboard.type(text.slice(0, 2));
    // Once the form has slid in, the screen beneath it is hidden.
    await expect(app.tab('Today')).toBeHidden();
    await app.rest(input);
    await page.keyboard.type(text.slice(2));

    await expect(input).toHaveValue(text);
    await expect(input).toBeFocused();
  });
}

for (const { opener, screen, close } of [
  { opener: 'Track meal', screen: 'New Meal', close: 'Close' },
  { opener: 'Hydration tracking', screen: 'Hydration tracking', close: 'Back' },
]) {
  test(`the Tab key leads from "${opener}" into its screen, and closing that leads back`, async ({
    app,
    page,
  }) => {
    await app.openSignedIn();
    const pressed = app.button(opener);
    await pressed.press('Enter');
    await expect(pressed).toBeHidden();
    await expect(app.heading(screen)).toBeVisible();
    // One press of Tab must reach the Close or Back button, so the screen has to be at rest before
    // it.
    await app.rest(app.heading(screen));
    await page.keyboard.press('Tab');
    await expect(app.button(close)).toBeFocused();

    await page.keyboard.press('Enter');
    await expect(pressed).toBeFocused();
  });
}

test('the keyboard ticks a box and follows a link', async ({ app, page }) => {
  await app.openSignedIn();
  await page.getByRole('link', { name: 'All entries' }).press('Enter');
  await app.press(/Habits/);

  const habit = page.getByRole('checkbox', { name: 'Sleep' });
  await habit.press('Space');
  await expect(habit).toBeChecked();
});
