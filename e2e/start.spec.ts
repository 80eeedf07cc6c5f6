import { expect, test } from './fixtures';

const HOUR_SECONDS = 60 * 60;

for (const phone of ['ios', 'android'] as const) {
  test.describe(phone, () => {
    test.use({ phone });

    test('the first screen shows', async ({ app }) => {
      await app.open();
      await expect(app.element('login-email-input')).toBeVisible();
    });
  });
}

for (const { token, expiresInSeconds } of [
  { token: 'that ends in four minutes', expiresInSeconds: 240 },
  { token: 'that ended overnight', expiresInSeconds: -9 * HOUR_SECONDS },
]) {
  test(`a token ${token} is renewed once`, async ({ app, page, backEnds }) => {
    await app.openSignedIn('ana@example.com', { expiresInSeconds });
    await expect(app.tab('Today')).toBeVisible();
    await expect(page.getByText('Welcome Ana')).toBeVisible();
    expect(await backEnds.requests('GET eapi/token')).toHaveLength(1);
  });
}

test('a sign-in that cannot be renewed ends at the login form', async ({ app, page }) => {
  await app.openSignedIn('ana@example.com', { expiresInSeconds: 240, refreshable: false });
  await expect(app.element('login-email-input')).toBeVisible();
  expect(await app.stored('LOGGED_IN')).toEqual([]);
  await page.reload();
  await expect(app.element('login-email-input')).toBeVisible();
});

test('while the back end is under maintenance the app is closed', async ({ app, backEnds }) => {
  const errorDetails = 'We are back at noon.';
  await backEnds.fail({
    match: 'GET eapi/user',
    status: 503,
    body: { errorCode: 505, errorDetails },
  });
  await app.openSignedIn();
  await expect(app.element('maintenance-message-content')).toHaveText(errorDetails);
});

test('without a connection the sign-in waits for the next start', async ({ app, page }) => {
  const backEnds = '**/eapi/**';
  await page.route(backEnds, (route) => route.abort());
  await app.openSignedIn();
  const alert = page.getByRole('dialog');
  await expect(alert).toContainText('Please try again later');
  await alert.getByRole('button', { name: 'Close' }).click();
  await expect(alert).toBeHidden();
  await app.fillLogin();
  await expect(alert).toContainText('Please try again later');
  // Nobody is told that a password was wrong which nobody has read.
  await expect(app.element('login-sign-in-button')).toHaveText('Login');
  await expect(page.getByText('Email or password is incorrect')).toBeHidden();

  await page.unroute(backEnds);
  await page.reload();
  await expect(page.getByText('Welcome Ana')).toBeVisible();
});

test('a screen that is opened without a connection comes with it', async ({ app, page }) => {
  await app.open();
  await expect(app.element('login-email-input')).toBeVisible();
  await page.context().setOffline(true);
  const request = page.waitForEvent('requestfailed');
  await app.element('login-terms-and-conditions').click();
  await request;
  await expect(page.getByText('No connection')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByRole('radio').first()).toBeVisible();
});
