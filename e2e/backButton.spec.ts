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
  await app.tab('Profile').click();
  await expect(app.element('profile-logout')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Welcome Ana')).toBeVisible();

  // From the first screen it leaves the app, as on a phone.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});
