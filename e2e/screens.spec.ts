import { expect, test } from './fixtures';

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

    // Slowly enough for the screen beneath to be hidden in the meantime.
    await page.keyboard.type(text, { delay: 1500 / text.length });

    await expect(input).toHaveValue(text);
    await expect(input).toBeFocused();
  });
}

test("a screen whose code doesn't come has a way back, and opens once it does", async ({
  app,
  page,
}) => {
  const code = '**/WeightLog-*.js';
  await page.route(code, (request) => request.abort());
  await app.openSignedIn();
  await app.openMyJourney();

  await app.press(page.getByText('Current weight'));
  await app.press('Go back');
  await app.press(page.getByText('Current weight'));
  await expect(app.button('Try again')).toBeVisible();

  await page.unroute(code);
  await app.press('Try again');
  await expect(app.button('Add new entry')).toBeVisible();
});
