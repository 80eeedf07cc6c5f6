/*
 * Follows the list of first tasks on Today, from the full list of a new member to the heading that
 * says she is caught up. A row goes when its task is done, when its screen was visited or when its
 * cross is pressed, depending on the row. The tests compare the whole list of titles each time, so
 * a row that is missing, left over or out of place fails them. Time, language, a failed save and a
 * slow answer are varied to see which rows stay.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const HEIGHT = 'Set height';
const COACH = 'Contact your Coach';
const ORDER = 'Place your first KELVORA order';
const START_DATE = 'Set-up your start date';
const PLAN = 'Select your plan';
const MEDICATION = 'Are you taking a prescribed weight loss medication?';
const SURVEY = 'Tell us more about your experience with medical weight loss';
const CONDITIONS = 'Add your health conditions';
const WEIGHT = 'Set your starting weight';
const DIET = 'Add your dietary preferences';
const HEALTH_APPS = 'Sync with your health apps';
const MEASUREMENTS = 'Add your body measurements';
const COMPOSITION = 'Track your body composition';
/**
 * These stand apart because the survey may take the place of the medication question right before
 * them.
 */
const LAST_ROWS = [CONDITIONS, WEIGHT, DIET, HEALTH_APPS, MEASUREMENTS, COMPOSITION];
/**
 * The order counts, as toHaveText compares the twelve titles one by one.
 */
const FIRST_DAY = [HEIGHT, COACH, ORDER, START_DATE, PLAN, MEDICATION, ...LAST_ROWS];
const CAUGHT_UP = 'You’re caught up!';
const DAY_MS = 86_400_000;

/** The titles of the rows. Each one stands before the cross that closes its row. */
const rows = (app: MemberApp) =>
  app.button(/^(Close|Cerrar): /).locator('xpath=preceding-sibling::*');

/**
 * For the last six rows such a visit is enough to finish them. The heading is awaited both ways,
 * so that the next press does not meet a screen that is still sliding.
 */
async function visit(app: MemberApp, row: string, title: string) {
  await app.press(row);
  await expect(app.heading(title)).toBeInViewport();
  await app.press('Back');
  await expect(app.heading(title)).toBeHidden();
}

test('a new member works through the rows from the top until she is caught up', async ({
  app,
  page,
}) => {
  // Triples the time limit, as this journey passes through every row.
  test.slow();
  await app.signIn('new@example.com');
  await expect(rows(app)).toHaveText(FIRST_DAY);

  await app.press(HEIGHT);
  await app.press('Height Add');
  // No height is picked, so the form saves the value it starts with, 1'0".
  await app.press('Save');
  await expect(app.button(`Height 1'0" feet`).first()).toBeVisible();
  await app.press('Back');

  await visit(app, COACH, 'Carla Reyes');
  // A visit does not finish this row: its cross is still there to be pressed.
  await app.press(`Close: ${COACH}`);

  // The shop opens in a page of its own, so the route is set on the context. A route on the first
  // page would not cover it.
  await page.context().route('**/shop', (route) => route.fulfill({ body: 'The shop' }));
  // Has to be listening before the press, or the new page could be missed.
  const opened = page.context().waitForEvent('page');
  await app.press(ORDER);
  const shop = await opened;
  await expect(shop).toHaveURL(/\/us\/en\/shop$/);
  await shop.close();
  // She has bought nothing yet, so the row stays.
  await app.press(`Close: ${ORDER}`);

  await app.press(START_DATE);
  // The date is left as offered, which is the day the journey begins.
  await page.getByText('Confirm').click();
  await expect(app.button('Program start date: Mar 12, 2026')).toBeInViewport();
  await app.openToday();

  await app.press(PLAN);
  await page.getByRole('radio', { name: /^4 & 2 & 1 Plan/ }).click();
  await app.press('Back');
  // The first five rows are finished, in whichever way each one asks for.
  await expect(rows(app)).toHaveText([MEDICATION, ...LAST_ROWS]);

  await app.press(MEDICATION);
  await page.getByRole('radio', { name: 'Yes' }).click();
  await app.press('Close');
  await expect(app.button('Weight loss medication Yes')).toBeInViewport();
  await app.openToday();
  // "Yes" puts the survey where the question was. After "No", as another test shows, the question
  // goes and nothing follows it.
  await expect(rows(app)).toHaveText([SURVEY, ...LAST_ROWS]);
  await app.press(SURVEY);

  await visit(app, CONDITIONS, 'Health conditions');
  await visit(app, WEIGHT, 'Weight tracker settings');
  await visit(app, DIET, 'Dietary preferences');
  await visit(app, HEALTH_APPS, 'Apps & Devices');
  await visit(app, MEASUREMENTS, 'Measurements');
  await visit(app, COMPOSITION, 'Body composition');
  await expect(app.heading(CAUGHT_UP)).toBeVisible();

  // A fresh start must not bring finished rows back.
  await app.open();
  await expect(app.heading(CAUGHT_UP)).toBeVisible();
});

test('closed rows stay away, but the measurements are due again in the next month', async ({
  app,
}) => {
  await app.openSignedIn('new@example.com');
  for (const row of FIRST_DAY) await app.press(`Close: ${row}`);
  await expect(app.heading(CAUGHT_UP)).toBeVisible();

  // From March 12, nineteen days lead to March 31, which is still the same month. One more day
  // makes it April 1, so the calendar month counts and not a span of thirty days.
  await app.passTime(19 * DAY_MS);
  await app.openSignedIn('new@example.com');
  await expect(app.heading(CAUGHT_UP)).toBeVisible();

  await app.passTime(DAY_MS);
  await app.openSignedIn('new@example.com');
  await expect(rows(app)).toHaveText([MEASUREMENTS]);
});

test('the medication question stays on Today until an answer is saved', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn('new@example.com');
  // Fails the first save of the answer and lets the second one through.
  await backEnds.failOnce('PATCH user');
  await app.press(MEDICATION);
  await page.getByRole('radio', { name: 'Yes' }).click();
  await app.closeFailure();
  await app.press('Close');
  await expect(page.getByRole('radiogroup')).toBeHidden();
  await app.openToday();
  // The answer was chosen but not saved, so the question still has its place in the full list.
  await expect(rows(app)).toHaveText(FIRST_DAY);

  await app.press(MEDICATION);
  await page.getByRole('radio', { name: 'No' }).click();
  await app.press('Close');
  await expect(app.button('Weight loss medication No')).toBeVisible();
  await app.openToday();
  await expect(rows(app)).toHaveText(FIRST_DAY.filter((row) => row !== MEDICATION));
});

test('on a slow line no row shows by mistake, and the tiles appear where they stay', async ({
  app,
  backEnds,
  page,
}) => {
  // The profile comes a second late, but it does come: the wait below asks for an answer that is
  // ok.
  await backEnds.fail('GET weight-profile', { delayMs: 1000 });
  // An init script runs before the page's own scripts, so it has to be added before the app is
  // opened.
  await page.addInitScript(() => {
    // Records how many rows there are above the tiles, each time their number changes.
    const counts: number[] = [];
    // Puts the array on the window, where the evaluate at the end can read it.
    Object.assign(window, { counts });
    new MutationObserver(() => {
      const count = document.querySelectorAll('[aria-label^="Close: "]').length;
      // A page that is still blank has neither rows nor logo and is not counted. No rows below a
      // logo are recorded as 0.
      const isDrawn = count > 0 || document.querySelector('[data-testid="dashboard-logo"]');
      // At first counts.at(-1) is undefined, so the first number is recorded whatever it is. If
      // the weight row showed and then went, the result would be [6, 5] instead of [5].
      if (isDrawn && count !== counts.at(-1)) counts.push(count);
    }).observe(document, { childList: true, subtree: true });
  });
  const profile = page.waitForResponse(
    (answer) => answer.url().includes('weight-profile') && answer.ok(),
  );
  await app.openSignedIn();
  await expect(rows(app)).toHaveText([CONDITIONS, DIET, HEALTH_APPS, MEASUREMENTS, COMPOSITION]);
  // The list above may be right before the profile has come. The counts are read after it, when a
  // late change would have been recorded.
  await profile;
  expect(await page.evaluate('counts')).toEqual([5]);
});

test('in Spanish the rows without a title of their own keep the English one', async ({ app }) => {
  const titles = [
    'Establezca su estatura',
    'Comuníquese con su Coach',
    'Haga su primer pedido de KELVORA',
    'Configure su fecha de inicio',
    'Seleccione su plan',
    MEDICATION,
    ...LAST_ROWS.map((row) => (row === WEIGHT ? 'Establezca su peso inicial' : row)),
  ];
  // The language is set before the app opens, so that the rows are in Spanish from the start.
  await app.preferLanguage('es');
  await app.openSignedIn('new@example.com');
  await expect(rows(app)).toHaveText(titles);
  for (const row of titles) await app.press(`Cerrar: ${row}`);
  await expect(app.heading('¡Está al día!')).toBeVisible();
});
