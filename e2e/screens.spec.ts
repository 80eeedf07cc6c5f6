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

    await page.keyboard.type(text.slice(0, 2));
    // Once the form has slid in, the screen beneath it is hidden.
    await expect(app.tab('Today')).toBeHidden();
    await app.rest(input);
    await page.keyboard.type(text.slice(2));

    await expect(input).toHaveValue(text);
    await expect(input).toBeFocused();
  });
}
