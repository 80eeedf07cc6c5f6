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
