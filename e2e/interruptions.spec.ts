import { expect, test } from './fixtures';

const SERVICE_DOWN = 'Service is not avaliable. Please try again later.';

test('a weight that the back end fails to save stays in the form', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  await backEnds.fail({ match: 'POST weight-logs', status: 500, times: 1 });
  await app.enterWeight('195.8');
  await expect(page.getByText('Server error, try again later')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(app.weightField).toHaveValue('195.8');

  await app.press('Save');
  await expect(page.getByText('Current weight: 195.8 lbs')).toBeVisible();
});

test('a weight whose failure comes after the form has closed is nowhere shown as saved', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  await backEnds.fail({ match: 'POST weight-logs', status: 500, delayMs: 2500 });
  await app.logWeight('195.8');
  await expect(page.getByText(SERVICE_DOWN)).toBeVisible();
  await expect(page.getByText('Current weight: -- lbs')).toBeVisible();
});

test('a note that the back end fails to save is there when the next one is begun', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn('new@example.com');
  await backEnds.fail({ match: 'POST journal', status: 500, times: 1 });
  const text = page.getByRole('textbox', { name: 'Entry' });
  const habit = page.getByRole('checkbox', { name: 'Hydration' });
  await app.press('+ New entry');
  await text.fill('Two bottles before noon');
  await habit.click();
  await app.press('Save');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

  await app.press('+ New entry');
  await expect(text).toHaveValue('Two bottles before noon');
  await expect(habit).toBeChecked();
  await app.press('Save');
  await app.press(page.getByRole('link', { name: 'All entries' }));
  await expect(page.getByRole('button', { name: /, 2026/ })).toHaveText([
    /Two bottles before noon/,
  ]);
});

test('a sign-in that ends over an open weight log leads back to the login form', async ({
  app,
  page,
}) => {
  await app.openSignedIn('ana@example.com', { expiresInSeconds: 900, refreshable: false });
  await app.openWeightLog();
  // Stands below the entries once everything has come.
  await expect(page.getByText('Learn more about weight!')).toBeVisible();
  // Ten minutes later the sign-in has to be renewed.
  await page.clock.setSystemTime('2026-03-12T14:10:30Z');
  await app.button(/Year/).click();
  await expect(app.element('login-email-input')).toBeVisible();
  expect(await app.stored('LOGGED_IN')).toEqual([]);

  await app.fillLogin('new@example.com');
  await app.openMyJourney();
  await expect(page.getByText('Current weight: -- lbs')).toBeVisible();
});
