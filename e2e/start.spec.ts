/*
 * Checks how the app starts when something it needs is late, broken or refused: the token, the
 * back end, the connection, or the scripts loaded after the first. Routes on the page cut requests
 * off, and removing a route lets them through again. The usual path is to make the start fail,
 * close the message, lift the obstacle, and see that the member gets in. Routes and waits are set
 * up before the step that sends the request, or it would slip past them.
 */
import { expect, test } from './fixtures';

const HOUR_SECONDS = 60 * 60;

test('a token that ends soon, or ended overnight, is renewed once', async ({
  app,
  page,
  backEnds,
}) => {
  // The index serves as the number of renewals before this pass. The requests add up: one after
  // the token with 240 seconds left, and two after the one that ended 32,400 seconds ago.
  for (const [renewals, expiresInSeconds] of [240, -9 * HOUR_SECONDS].entries()) {
    await app.openSignedIn('ana@example.com', { expiresInSeconds });
    await expect(page.getByText('Welcome Ana')).toBeVisible();
    expect(await backEnds.requests('GET eapi/token')).toHaveLength(renewals + 1);
  }
});

test('a sign-in that cannot be renewed ends at the login form', async ({ app, page }) => {
  await app.openSignedIn('ana@example.com', { expiresInSeconds: 240, refreshable: false });
  await expect(app.element('login-email-input')).toBeVisible();
  expect(await app.stored('LOGGED_IN')).toEqual([]);
  // Opening the page again must not revive the sign-in that was given up.
  await page.reload();
  await expect(app.element('login-email-input')).toBeVisible();
});

test('while the back end is under maintenance the app is closed', async ({ app, backEnds }) => {
  const errorDetails = 'We are back at noon.';
  await backEnds.fail('GET eapi/user', { status: 503, body: { errorCode: 505, errorDetails } });
  await app.openSignedIn();
  await expect(app.element('maintenance-message-content')).toHaveText(errorDetails);
});

test('without a connection the sign-in waits for the next start', async ({ app, page }) => {
  const backEnds = '**/eapi/**';
  await page.route(backEnds, (route) => route.abort());
  await app.openSignedIn();
  await app.closeFailure();
  await app.fillLogin();
  await expect(app.failure).toBeVisible();
  // The password didn't reach the back end, so the app must not call it wrong.
  await expect(app.element('login-sign-in-button')).toHaveText('Login');
  await expect(page.getByText('Email or password is incorrect')).toBeHidden();

  // No password is typed after this. The sign-in from before the failures was kept, and the reload
  // is enough to take it up.
  await page.unroute(backEnds);
  await page.reload();
  await expect(page.getByText('Welcome Ana')).toBeVisible();
});

test('a start without a connection is taken up again, with the link that began it', async ({
  app,
  page,
}) => {
  const backEnds = '**/eapi/**';
  await page.route(backEnds, (route) => route.abort());
  await app.openSignedIn('ana@example.com', { expiresInSeconds: -9 * HOUR_SECONDS });
  await page.goto('/?link=kelvora://kapp/meal');
  // The first attempt fails on opening and the second on "Try again"; the link must outlast both.
  await app.closeFailure();
  await app.press('Try again');
  await app.closeFailure();

  await page.unroute(backEnds);
  // Holds the answer back, so that the button can be seen disabled and busy. Without this the
  // start could be over before the checks.
  const member = app.hold('GET eapi/user');
  await app.press('Try again');
  const held = await member;
  await expect(app.button('Try again')).toBeDisabled();
  await expect(app.button('Try again').getByRole('progressbar')).toBeVisible();
  // Lets the held request go on its way. The meal screen named in the link must then open, not
  // just Today.
  await held.fallback();
  await expect(app.button('View meal tracking history')).toBeVisible();
});

/**
 * The star at the end also takes in an address with something added after ".js".
 */
const second = '**/second-*.js*';

test.describe("while a browser's second script doesn't come", () => {
  test.beforeEach(({ page }) => page.route(second, (request) => request.abort()));

  test('a screen has a way back, and opens once it does', async ({ app, page }) => {
    await app.open();
    await app.press(app.element('login-terms-and-conditions'));
    await app.press('Go back');
    // The second try still finds the script cut off, so the screen must offer to try again instead
    // of staying empty.
    await app.press(app.element('login-terms-and-conditions'));
    await expect(app.button('Try again')).toBeVisible();

    await page.unroute(second);
    await app.press('Try again');
    await expect(page.getByRole('radio').first()).toBeVisible();
  });

  test('a screen that is opened without a connection comes with it', async ({ app, page }) => {
    await app.open();
    await expect(app.element('login-email-input')).toBeVisible();
    await page.context().setOffline(true);
    await app.element('login-terms-and-conditions').click();
    await expect(page.getByText('No connection')).toBeVisible();

    // The route goes before the connection returns. The app fetches the script by itself once it
    // is online, with no press, and that request must not be cut off.
    await page.unroute(second);
    await page.context().setOffline(false);
    await expect(page.getByRole('radio').first()).toBeVisible();
  });

  test('a member is told, and gets in once it does', async ({ app, page }) => {
    await app.openSignedIn();
    await app.closeFailure();

    await page.unroute(second);
    await app.fillLogin();
    await expect(page.getByText('Welcome Ana')).toBeVisible();
  });
});

test('a second script that came without its code is fetched again', async ({ app, page }) => {
  // Only the first request gets an empty script. It arrives as a success, so the app has to see
  // for itself that the code isn't in it.
  await page.route(second, (request) => request.fulfill({ body: '' }), { times: 1 });
  const spoilt = page.waitForResponse(second);
  await app.open();
  // Waits for the whole empty answer, so that the login begins with the spoilt script already
  // received.
  await (await spoilt).finished();
  await app.fillLogin();
  await expect(page.getByText('Welcome Ana')).toBeVisible();
});

test('a sign-in gives up on a second script that hangs, and the next one gets in', async ({
  app,
  page,
}) => {
  // A handler that does nothing leaves the request without an answer or an error. Only a time
  // limit in the app can end the wait.
  await page.route(second, () => {}, { times: 1 });
  const hanging = page.waitForRequest(second);
  const passwordChecked = page.waitForResponse('**/login/r1*');
  await app.signIn();
  await hanging;
  // Time moves on only when the password check is over, so that the script is the one thing still
  // awaited.
  await (await passwordChecked).finished();
  await app.passTime(62_000);
  await app.closeFailure();
  await app.fillLogin();
  await expect(page.getByText('Welcome Ana')).toBeVisible();
});

test("the login screen's script leaves out what only a member needs", async ({ page }) => {
  const first = page.waitForResponse('**/first-*.js');
  const later = page.waitForResponse(second);
  await page.goto('/');

  // Strings from the code for phone numbers, for a tracker, and for the orders.
  for (const mark of ['country_calling_codes', 'Get Water Entries', 'user/orderHistory']) {
    expect((await (await first).text()).includes(mark), mark).toBe(false);
    // The second check keeps the first one honest: if a string were renamed in the code, it would
    // be absent from both scripts, and the first check alone would still pass.
    expect((await (await later).text()).includes(mark), mark).toBe(true);
  }
});

test('Today shows without the third script, and a screen opens from it once that comes', async ({
  app,
  page,
}) => {
  const third = '**/third-*.js*';
  await page.route(third, (request) => request.abort());
  await app.openSignedIn();
  await expect(page.getByText('Welcome Ana')).toBeVisible();
  // Profile needs the third script, so it offers to try again, while Today has already shown
  // without it.
  await app.openTab('Profile');
  await expect(app.button('Try again')).toBeVisible();

  await page.unroute(third);
  await app.press('Try again');
  await expect(page.getByText('Hi, Ana Lee!')).toBeVisible();
});
