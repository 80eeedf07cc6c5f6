/*
 * Counts drinks on the water tile and in the tracker, in ounces and in millilitres, and compares
 * what the member reads with what was sent to the logs. A drink adds to the day's total, and the
 * total is what gets written: the day's first drink creates a log with POST, later changes go out
 * as PATCH. `writes` turns the requests into short texts, so that a test can check their order and
 * totals at once. Several tests wait for the first total to be shown, because a log must exist
 * before a PATCH can be held or refused.
 */
import type { BackEnds } from './BackEnds';
import { expect, test } from './fixtures';

const EMPTY_DAY = '0 oz, 64 oz remaining, 0% of goal';
const MINUTE_MS = 60_000;

/** What was written to the logs, such as "PATCH 24". */
async function writes(backEnds: BackEnds) {
  // The space stands between method and path, so requests of every method match. A body without a
  // total leaves just the method, while a total of 0 is kept, as in "PATCH 0".
  const requests = await backEnds.requests(' water-log');
  return requests
    .filter(({ method }) => method !== 'GET')
    .map(({ method, body }) =>
      `${method} ${(body as { total_logged?: number } | undefined)?.total_logged ?? ''}`.trim(),
    );
}

test('a newcomer drinks past her goal in ounces, and finds it at the next start', async ({
  app,
  water,
}) => {
  await app.openSignedIn('new@example.com');
  await expect(app.text('Drink 64 ounces daily!')).toBeVisible();
  await water.shows(EMPTY_DAY);

  await water.drink('24 oz');
  // Shares are rounded to the nearest percent, unlike those of steps: 24 of 64 ounces are 37.5%
  // and read 38%.
  await water.shows('24 oz, 40 oz remaining, 38% of goal');
  await water.drinkOther('32');
  await water.shows('56 oz, 8 oz remaining, 88% of goal');
  expect(await water.banner.count()).toBe(0);

  // 56 + 8 is exactly 64: reaching the goal is enough for the banner, and the disclaimer stays
  // away until the goal is exceeded.
  await water.drink('8 oz');
  await expect(water.banner).toBeVisible();
  await water.shows('64 oz, 0 oz remaining, 100% of goal');
  await app.page.clock.runFor(3000);
  await expect(water.banner).toBeHidden();
  const disclaimer = app.text(/^We recommend drinking 64 ounces .* prov\.\.\.$/);
  await expect(disclaimer).toBeHidden();

  // The next drink brings up the disclaimer. The buttons must not move when it appears, or a
  // second quick press would hit another amount.
  const underTheFinger = await app.boxOf(app.button('16 oz'));
  await water.drink('16 oz');
  await water.shows('80 oz, 0 oz remaining, 125% of goal');
  expect(await water.banner.count()).toBe(0);
  await expect(disclaimer).toBeVisible();
  expect(await app.boxOf(app.button('16 oz'))).toEqual(underTheFinger);

  await app.open();
  await water.shows('80 oz, 0 oz remaining, 125% of goal');
});

test('Mei comes from My Journey and drinks past her goal in millilitres', async ({
  app,
  backEnds,
  water,
}) => {
  await app.openSignedIn('mei@example.com');
  await app.openMyJourney();
  await app.press(app.text('Drink 2.01 L of water a day for better hydration.'));
  await app.text('Drinking water helps to...').waitFor();

  // Her goal is 2011 mL.
  await water.drink('750 mL');
  // 2011 - 750 leaves 1261 mL, shown as 1.26 L. Amounts from 1000 mL on read in litres, smaller
  // ones in millilitres, such as the 511 mL that remain two drinks later.
  await water.shows('750 mL, 1.26 L remaining, 37% of goal');
  await water.drink('250 mL');
  await water.shows('1.00 L, 1.01 L remaining, 50% of goal');
  await water.drink('500 mL');
  await water.shows('1.50 L, 511 mL remaining, 75% of goal');
  await water.drinkOther('600');
  await expect(water.banner).toBeVisible();
  await water.shows('2.10 L, 0 mL remaining, 104% of goal');
  expect(await writes(backEnds)).toEqual(['POST 750', 'PATCH 1000', 'PATCH 1500', 'PATCH 2100']);

  await app.press('Back');
  await app.openToday();
  await water.shows('2.10 L, 0 mL remaining, 104% of goal');
});

test('quick presses on a slow line lose nothing', async ({ app, backEnds, water }) => {
  await app.openSignedIn();
  await water.drink('8 oz');
  await water.shows('8 oz, 56 oz remaining, 13% of goal');

  // Holds the first PATCH, so that the other three presses come while it's still unanswered.
  const first = app.hold('PATCH water-log');
  await water.drink('8 oz', '8 oz', '16 oz', '8 oz');
  await (await first).fallback();
  // 8 + 8 + 8 + 16 + 8 is 48. The writes below show a new total for each press, in the order of
  // the presses.
  await water.shows('48 oz, 16 oz remaining, 75% of goal');
  expect(await writes(backEnds)).toEqual([
    'POST 8',
    'PATCH 16',
    'PATCH 24',
    'PATCH 40',
    'PATCH 48',
  ]);
});

test('the total and the note are corrected; a total of 0 keeps the note', async ({
  app,
  water,
}) => {
  await app.openSignedIn();
  await water.drink('24 oz');
  await water.shows('24 oz, 40 oz remaining, 38% of goal');
  await water.openTracker();

  await water.writeNote('Long wlak');
  await expect(app.text('Long wlak')).toBeVisible();
  // Replaces the total where a drink would add to it: 24 becomes 20, not 44.
  await water.setTotal('20');
  await water.shows('20 oz, 44 oz remaining, 31% of goal');
  await water.writeNote('Long walk');
  await expect(app.text('Long walk')).toBeVisible();
  // The day now looks like one without a log, but its log still holds the note, which has to be
  // there after the new start below.
  await water.setTotal('0');
  await water.shows(EMPTY_DAY);

  await app.open();
  await water.openTracker();
  await water.shows(EMPTY_DAY);
  await expect(app.text('Long walk')).toBeVisible();
});

test('"Set water goal" leads to the settings, once', async ({ app, water }) => {
  await app.openSignedIn();
  await water.openTracker();
  await app.press('Set water goal');
  await expect(app.text('Show on Today screen')).toBeVisible();

  await app.open();
  await water.openTracker();
  await expect(app.button('Set water goal')).toBeHidden();
});

test('what the back end fails to take is not counted, and a note waits to be saved again', async ({
  app,
  backEnds,
  page,
  water,
}) => {
  await app.openSignedIn();
  await water.drink('16 oz');
  await water.shows('16 oz, 48 oz remaining, 25% of goal');

  await backEnds.failOnce('PATCH water-log');
  await water.drink('24 oz');
  await app.closeFailure();
  await water.shows('16 oz, 48 oz remaining, 25% of goal');
  // The refused 24 must not come back with the next drink: 16 + 8 is 24, not 48.
  await water.drink('8 oz');
  await water.shows('24 oz, 40 oz remaining, 38% of goal');

  await backEnds.failOnce('PATCH water-log');
  // The held request is the one that will be refused, as `fallback()` passes it on to the armed
  // failure. The 8 oz pressed meanwhile must survive that: 24 + 8 is 32, without the refused 24.
  const first = app.hold('PATCH water-log');
  await water.drink('24 oz', '8 oz');
  await (await first).fallback();
  await app.closeFailure();
  await water.shows('32 oz, 32 oz remaining, 50% of goal');

  await water.openTracker();
  await backEnds.failOnce('PATCH water-log');
  await water.writeNote('Hot day');
  await app.closeFailure();
  await app.press('Back');
  await water.openTracker();
  // The button still offers to add a note, since none was saved, yet the form opens with the words
  // that were refused.
  await app.press('+ Add a note');
  await expect(page.getByRole('textbox', { name: 'Note' })).toHaveValue('Hot day');
  await app.press('Save');
  await expect(app.button('Edit')).toBeVisible();

  await app.open();
  await water.openTracker();
  await water.shows('32 oz, 32 oz remaining, 50% of goal');
  await expect(app.text('Hot day')).toBeVisible();
});

test.describe('ten minutes before midnight in New York', () => {
  test.use({ startTime: '2026-03-13T03:50:00Z' });

  for (const reload of ['arrives', 'fails']) {
    test(`the next drink begins a new day when its dashboard ${reload}`, async ({
      app,
      backEnds,
      water,
    }) => {
      await app.openSignedIn('new@example.com');
      await water.drink('24 oz');
      await water.shows('24 oz, 40 oz remaining, 38% of goal');

      if (reload === 'fails') {
        // Armed after the first drink is shown, so that it hits the reload after midnight and not
        // the first load.
        await backEnds.failOnce('GET water-profile/dashboard');
      }
      await app.passTime(15 * MINUTE_MS);
      if (reload === 'fails') await app.closeFailure();
      // The count starts at zero even if the new day's dashboard couldn't be loaded: yesterday's
      // 24 oz must not stay on the tile.
      await water.shows(EMPTY_DAY);

      await water.drink('8 oz');
      await water.shows('8 oz, 56 oz remaining, 13% of goal');
      // The second drink is a POST of 8, not a PATCH of 32, which would have added it to
      // yesterday's log.
      expect(await writes(backEnds)).toEqual(['POST 24', 'POST 8']);
    });
  }
});
