/*
 * Breaks off saves, sign-ins and loads at awkward moments and checks that the member is told,
 * keeps what she typed and can go on. Failures are set just before the step that should meet them,
 * because an earlier request could use them up. Some come from the back ends, others from a
 * request that is held or answered in the browser. Each journey then repeats the step or signs in
 * again, to show that nothing of the failure stays behind.
 */
import { FAILED } from './EntryForm';
import { expect, test } from './fixtures';

const SERVICE_DOWN = 'Service is not avaliable. Please try again later.';

test('a weight that the back end fails to save stays in the form', async ({
  app,
  backEnds,
  page,
  weight,
}) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  // Set once the screens have loaded, and for one request, so that the second Save goes through.
  await backEnds.failOnce('POST weight-logs');
  await weight.form.enter('195.8');
  await expect(page.getByText(FAILED)).toBeVisible();
  await app.closeFailure();
  // The form stays open with its value, and Save can be pressed again without typing.
  await expect(weight.form.value).toHaveValue('195.8');

  await app.press('Save');
  await expect(page.getByText('Current weight: 195.8 lbs')).toBeVisible();
});

test('a slow save that the member leaves, and that fails, is told and reaches no goal', async ({
  app,
  page,
  weight,
}) => {
  await app.openSignedIn();
  await weight.openLog();
  // Not awaited here, as the promise waits for a request that the form has yet to send. Awaiting
  // it now would block the test.
  const sent = app.hold('POST weight-logs');
  // This weight is far below her goal, so a successful save would reach it.
  await weight.form.enter('100');
  // After five seconds the save is still under way, which the button has to show.
  await page.clock.fastForward(5000);
  await expect(app.button('Save').getByRole('progressbar')).toBeVisible();
  await app.press('Close');
  await expect(weight.form.value).toBeHidden();

  // The request fails when the form is already closed, so the message has to appear outside of it.
  await (await sent).abort();
  await expect(page.getByText(SERVICE_DOWN)).toBeVisible();
  await expect(page.getByText('Nice job! You hit your goal')).toBeHidden();
});

test('a note that the back end fails to save is there when the next one is begun', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn('new@example.com');
  await backEnds.failOnce('POST journal');
  // Both locators are looked up anew at each use, so they also serve the second form.
  const text = page.getByRole('textbox', { name: 'Entry' });
  const habit = page.getByRole('checkbox', { name: 'Hydration' });
  await app.press('+ New entry');
  await text.fill('Two bottles before noon');
  await habit.click();
  await app.press('Save');
  await app.closeFailure();

  await app.press('+ New entry');
  // The text and the ticked habit both come back, although the form was opened afresh.
  await expect(text).toHaveValue('Two bottles before noon');
  await expect(habit).toBeChecked();
  await app.press('Save');
  await app.press(page.getByRole('link', { name: 'All entries' }));
  // The array holds one pattern, so there has to be exactly one entry. The failed attempt must not
  // have left another.
  await expect(page.getByRole('button', { name: /, 2026/ })).toHaveText([
    /Two bottles before noon/,
  ]);
});

test('a sign-in that ends over an open weight log leads back to the login form', async ({
  app,
  page,
  weight,
}) => {
  // The token lasts fifteen minutes and cannot be refreshed, so the first refresh ends the
  // sign-in.
  await app.openSignedIn('ana@example.com', { expiresInSeconds: 900, refreshable: false });
  await weight.openLog();
  // This text shows below the entries once everything has loaded.
  await expect(page.getByText('Learn more about weight!')).toBeVisible();
  // Ten minutes later, the token has to be refreshed.
  await page.clock.setSystemTime('2026-03-12T14:10:30Z');
  // About 270 of the 900 seconds are left, yet the refresh is due already. Changing the period is
  // what makes the app notice.
  await app.button(/Year/).click();
  await expect(app.element('login-email-input')).toBeVisible();
  // The sign-in must be gone from the phone's storage too, or the next start could take it up
  // again.
  expect(await app.stored('LOGGED_IN')).toEqual([]);

  await app.fillLogin('new@example.com');
  await app.openMyJourney();
  // The next member sees no weight of the one before her.
  await expect(page.getByText('Current weight: -- lbs')).toBeVisible();
});

test('a reload of Today that finds the sign-in ended leaves nothing over the login form', async ({
  app,
  page,
}) => {
  await app.openSignedIn('ana@example.com', { refreshable: false });
  const firstRow = app.text('Add your health conditions');
  await expect(firstRow).toBeVisible();
  // The header lets a page from another origin read the answer. Without it the browser would
  // report a network error instead of the 401.
  const refusal = { status: 401, headers: { 'access-control-allow-origin': '*' } };
  // Set after the first load, so the reload meets it. It holds for one request, which leaves the
  // next sign-in alone, and a route on the page goes before those on the context.
  await page.route(/eapi\/user\?/, (route) => route.fulfill(refusal), { times: 1 });
  await app.pull(firstRow);
  await app.fillLogin('new@example.com');
  // The press reaches the tab, so nothing is left lying over the screen.
  await app.openTab('Profile');
});

test('tiles and a history whose loads fail say so, and load at a press', async ({
  app,
  backEnds,
  page,
  water,
}) => {
  await backEnds.fail('GET meal-profile/dashboard', { times: 4 });
  await backEnds.failOnce('GET water-profile/dashboard');
  await backEnds.failOnce('GET motion-profile/dashboard');
  await app.openSignedIn();
  // Count only the visible ones: My Journey, which is out of sight, may have this text too.
  const notLoaded = app.text("This didn't load.");
  // One for each of the three tiles whose load fails.
  await expect(notLoaded).toHaveCount(3);
  await app.closeFailure();
  await app.press(app.button('Try again').last());
  await expect(page.getByText('64 oz remaining')).toBeVisible();
  // A single press takes the count from three to one, so by then more than one load has succeeded.
  await expect(notLoaded).toHaveCount(1);

  await backEnds.failOnce('GET water-log');
  await water.openTracker();
  await app.press(page.getByRole('link', { name: 'View Hydration history' }));
  await app.closeFailure();
  // A load that failed must not look like a history without entries.
  await expect(page.getByText('You have no entries at this time')).toBeHidden();
  await app.press(app.button('Try again').last());
  await expect(page.getByText('Mar 11, 2026')).toBeVisible();
});
