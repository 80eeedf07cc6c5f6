/*
 * Presses the browser's Back button over lists, windows and tabs, and checks what is left on the
 * screen. Each test opens things in layers and goes back one layer at a time, so a history entry
 * too many or too few shows up at the next step.
 */
import { expect, test } from './fixtures';

test("the browser's Back button closes what is open, and stays in the app", async ({
  app,
  page,
}) => {
  await app.open();
  await app.element('login-terms-and-conditions').click();
  const countries = page.getByRole('radio');
  await expect(countries.first()).toBeVisible();
  await page.goBack();
  await expect(countries).toHaveCount(0);

  await app.fillLogin();
  await app.openTab('Profile');
  await expect(app.element('profile-logout')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Welcome Ana')).toBeVisible();

  // On the first screen, Back leaves the app, as on a phone.
  await page.goBack();
  // A Playwright page starts at about:blank. One step back from the welcome reaches it, so the
  // login screen has left no entry behind.
  await expect(page).toHaveURL('about:blank');
});

test('Back closes an open window alone, and the form beneath it stays', async ({
  app,
  page,
  weight,
}) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  await app.press('Log weight');
  await weight.form.value.fill('195.8');
  await app.element('date-value').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(app.button('Confirm')).toBeHidden();
  // The typed weight shows that the form was kept, not opened afresh.
  await expect(weight.form.value).toHaveValue('195.8');

  await page.goBack();
  await expect(weight.form.value).toBeHidden();
});

test('Back closes the question about medication for good', async ({ app, page }) => {
  const question = page.getByRole('radiogroup');
  await app.openSignedIn('new@example.com');
  await app.press('Are you taking a prescribed weight loss medication?');
  await expect(question).toBeVisible();
  await page.goBack();
  await expect(question).toBeHidden();

  // A question that was merely hidden could come up again here. This Back must lead on to the
  // welcome.
  await page.goBack();
  await expect(page.getByText('Welcome')).toBeVisible();
});
