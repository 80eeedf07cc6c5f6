/*
 * Checks that a sheet or window keeps the Tab key off what it covers, and that closing it gives
 * the focus back to the button that opened it.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';

/** Walks round with the Tab key, both ways, and fails where it gets to the covered element. */
async function expectOutOfReach(page: Page, covered: Locator) {
  // Twelve presses each way, with a look after every one, so that passing briefly over the covered
  // element fails too.
  for (const key of ['Shift+Tab', 'Tab']) {
    for (let stop = 0; stop < 12; stop++) {
      await page.keyboard.press(key);
      expect(await covered.evaluate((element) => element.matches(':focus'))).toBe(false);
    }
  }
}

test('a sheet that is a screen keeps the keyboard, and gives it back', async ({ app, page }) => {
  await app.open();
  const opener = app.element('login-terms-and-conditions');
  await opener.click();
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
  // Starts before the dialog is awaited, because the focus must be held while it is still opening.
  await expectOutOfReach(page, opener);

  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});
