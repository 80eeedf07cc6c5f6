/*
 * Checks that keyboard focus follows the screens: a form keeps what is typed while it slides in,
 * and the Tab key leads into an opened screen, whose closing hands the focus back to the opener.
 * Each test is made once per row of a table, and each starts by opening the app signed in.
 */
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

    // The first two characters go in while the form may still be moving, "17" of "177.3", and
    // "7.3" once it rests. Losing the focus in between would cut the value short.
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
    await app.rest(app.heading(screen));
    await page.keyboard.press('Tab');
    await expect(app.button(close)).toBeFocused();

    await page.keyboard.press('Enter');
    await expect(pressed).toBeFocused();
  });
}
