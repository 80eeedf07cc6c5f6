import { expect, test } from './fixtures';

for (const phone of ['ios', 'android'] as const) {
  test.describe(phone, () => {
    test.use({ phone });

    test('a member signs in with e-mail and password', async ({ app, page }) => {
      await app.signIn('ana@example.com');
      await expect(page.getByText('Welcome Ana')).toBeVisible();
    });
  });
}

test('a session that is about to end is renewed at the start', async ({ app, page, backEnds }) => {
  await app.openSignedIn('ana@example.com', { expiresInSeconds: 240 });
  await expect(page.getByText('Welcome Ana')).toBeVisible();
  expect(await backEnds.requests('GET eapi/token')).toHaveLength(1);
});

test('a session that cannot be renewed ends at the login form', async ({ app, page }) => {
  await app.openSignedIn('ana@example.com', { expiresInSeconds: 240, refreshable: false });
  await expect(page.getByText('Forgot password?')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Forgot password?')).toBeVisible();
});
