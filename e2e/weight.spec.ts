/*
 * Logs, changes and deletes weights in a browser and compares three views of them: the figures on
 * My Journey, the rows of the log and the weekly averages of the chart. `weight.form` enters a
 * weight, for today if no date is given. `weight.entries()` reads the rows as they are at that
 * moment, so the tests poll it where rows may still be loading. Failures and delays are set up in
 * `backEnds` before the step they concern. Some tests move the clock and the time zone, since an
 * entry belongs to the member's local day.
 */
import { TAKEN } from './EntryForm';
import { expect, test } from './fixtures';

const CHART = /^Weight, /;

test('two weights show on My Journey, in the list and in the chart', async ({
  app,
  page,
  weight,
}) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  await weight.form.log('200.4', 'Thursday, March 5, 2026');
  await weight.form.log('195.8');
  await expect(page.getByText('Current weight: 195.8 lbs')).toBeVisible();
  await expect(app.element('net-weight-loss')).toHaveText('- 4.6 lbs');

  await page.getByText('Current weight').click();
  // Newest first. A row's change is taken from the next older one, 195.8 - 200.4 = -4.6, so the
  // oldest has none.
  await expect
    .poll(() => weight.entries())
    .toEqual(['195.8 lbs -4.6 lbs Mar 12, 2026', '200.4 lbs Mar 5, 2026']);

  // Weeks run from Sunday to Saturday, and averages are whole pounds. Until a week is tapped, the
  // latest one is described, here with 195.8 rounded to 196.
  const chart = page.getByRole('img', { name: CHART });
  await expect(chart).toContainText('3/8 - 3/14avg 196 lbs');
  // x: the 35 days from Feb 28 to Apr 4 take 300 px, from the left edge at 20. Mar 7 is at 20 + 60.
  // y: 205 to 190 lbs take 320 px, from the upper edge at 30. 200 lbs is at 30 + 320 * 5 / 15.
  await chart.click({ position: { x: 80, y: 137 } });
  await expect(chart).toContainText('3/1 - 3/7avg 200 lbs');
});

test('a day that has an entry takes no second one, also where only the back end knows of the first', async ({
  app,
  backEnds,
  page,
  weight,
}) => {
  const warning = page.getByText(TAKEN);
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  // The new member's log is empty, so the form has no objection of its own to today. The refusal
  // with status 400 has to bring the same warning.
  await backEnds.failOnce('POST weight-logs', { status: 400 });
  await weight.form.enter('199');
  await expect(warning).toBeVisible();
  await expect(weight.form.value).toHaveValue('199');
  await app.pickDate('Wednesday, March 11, 2026');
  await expect(warning).toBeHidden();
  await app.press('Save');
  await expect(weight.form.value).toBeHidden();

  await weight.form.enter('200.4', 'Wednesday, March 11, 2026');
  await expect(warning).toBeVisible();
  // The second try for Mar 11 is not in this list: by then the form knows of that entry and
  // refuses without a request. The refused one for Mar 12 is listed, because it was sent.
  expect(await backEnds.sent('POST weight-logs')).toEqual([
    expect.objectContaining({ entryDateandTime: expect.stringMatching(/^2026-03-12 /) }),
    expect.objectContaining({
      entryDateandTime: expect.stringMatching(/^2026-03-11 /),
      weight: { weightInPounds: 199 },
    }),
  ]);
});

test('the note stays in its place while a weight is typed', async ({ app, page, weight }) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  await app.press('Log weight');
  // Measured from the weight to the note, because the page may still be sliding in.
  const distance = () =>
    weight.form.note.evaluate((note) => {
      // This runs in the browser, where the test's locators don't exist. Were the field missing,
      // the result would be NaN, which fails the comparison below.
      const value = document.querySelector('[data-testid=weight-entry-weight-value]');
      return Math.round(note.getBoundingClientRect().y - Number(value?.getBoundingClientRect().y));
    });
  const before = await distance();
  await weight.form.value.fill('1');
  // Wait for the message, since before it appears nothing could have pushed the note away.
  await expect(page.getByText('Weight should be from')).toBeVisible();
  expect(await distance()).toBeCloseTo(before);
});

test('a member sets a goal and reaches it', async ({ app, backEnds, page, weight }) => {
  await app.openSignedIn('new@example.com');
  await weight.openLog();
  await weight.form.log('190', 'Wednesday, March 11, 2026');

  await app.press('Set a goal weight');
  const enable = page.getByRole('switch', { name: 'Enable weight goal' });
  const sheet = page.getByRole('dialog');
  // Without a goal, the switch turns off again.
  await enable.click();
  await app.press(sheet.getByRole('button', { name: 'Close' }));
  await expect(sheet).toBeHidden();
  await enable.click();
  const field = sheet.getByRole('textbox');
  // If the placeholder is "kg", a field with less height cuts off the tail of the "g".
  expect((await field.boundingBox())?.height).toBeGreaterThanOrEqual(32);
  await field.fill('185.5');
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(app.element('enter-goal-weight')).toHaveText('185.5 lbs');
  // In ounces: 185.5 * 16.
  const [goal] = await backEnds.requests('POST weight-goal');
  expect(goal?.body).toEqual({ value: 2968, type: 'loss' });

  await app.press('Back');
  await expect(page.getByRole('img', { name: CHART })).toHaveAccessibleName(
    'Weight, Goal weight: 185.5 lbs, 3/8 - 3/14: avg 190 lbs',
  );
  await expect(app.button('Set a goal weight')).toBeHidden();

  const praise = page.getByText('Nice job! You hit your goal');
  await expect(praise).toBeHidden();
  // A weight equal to the goal counts as reaching it.
  await weight.form.log('185.5');
  await expect(praise).toBeVisible();
});

test('a member changes the date, the value and the note of a weight', async ({
  app,
  page,
  weight,
}) => {
  await app.openSignedIn('new@example.com');
  await weight.openLog();
  await weight.form.log('200.4', 'Thursday, March 5, 2026');
  await weight.form.log('198', 'Wednesday, March 11, 2026');
  const chart = page.getByRole('img', { name: CHART });
  await expect(chart).toHaveAccessibleName(
    'Weight, 3/1 - 3/7: avg 200 lbs, 3/8 - 3/14: avg 198 lbs',
  );

  await app.press(page.getByText('Mar 5, 2026'));
  // The move takes the entry into the next week, so the chart loses the week from 3/1 and averages
  // both weights in one. The change in the other row is worked out anew: 198 - 199 instead of 198
  // - 200.4.
  await app.pickDate('Monday, March 9, 2026');
  await weight.form.retype('199');
  await weight.form.note.fill('On the new scale');
  await app.press('Save');

  await expect
    .poll(() => weight.entries())
    .toEqual(['198 lbs -1 lbs Mar 11, 2026', '199 lbs Mar 9, 2026']);
  // (198 + 199) / 2, and a half is rounded up.
  await expect(chart).toHaveAccessibleName('Weight, 3/8 - 3/14: avg 199 lbs');

  await app.press(page.getByText('Mar 9, 2026'));
  await expect(weight.form.note).toHaveValue('On the new scale');
});

test('an entry that cannot be deleted stays, with all others', async ({
  app,
  backEnds,
  page,
  weight,
}) => {
  await app.openSignedIn();
  await weight.openLog();
  // One entry for each day of this month before today.
  await expect.poll(async () => (await weight.entries()).length).toBe(11);
  const entries = await weight.entries();
  const lost = await app.element('net-weight-loss').innerText();

  await backEnds.failOnce('DELETE weight-logs');
  await app.press(page.getByText('Mar 11, 2026'));
  await app.press('Delete entry');
  await app.closeFailure();
  await app.press('Close');
  expect(await weight.entries()).toEqual(entries);
  await expect(app.element('net-weight-loss')).toHaveText(lost);

  await app.press(page.getByText('Mar 11, 2026'));
  await app.press('Delete entry');
  await expect(page.getByText('Entry Deleted', { exact: true })).toBeVisible();
  await expect(page.getByText('Mar 11, 2026')).toHaveCount(0);
  // Only the newest row goes. A row's change depends on the next older one, so the others keep
  // theirs. Deleting a day further down would alter the row above it.
  expect(await weight.entries()).toEqual(entries.slice(1));
});

test.describe('in Singapore', () => {
  // 07:30 on Mar 13, when it is still Mar 12 in UTC.
  test.use({ startTime: '2026-03-12T23:30:00Z', timezoneId: 'Asia/Singapore' });

  test('a member weighs herself in kilograms', async ({ app, backEnds, page, weight }) => {
    await app.openSignedIn('mei@example.com');
    await app.openMyJourney();
    // A decimal comma is accepted, and the weight is shown and sent as 61.2.
    await weight.form.log('61,2');
    await expect(page.getByText('Current weight: 61.2 kg')).toBeVisible();
    // A body mass index of 18.5 and of 25 at 1.6 m: 18.5 * 2.56 and 25 * 2.56.
    await expect(page.getByText('47.4 - 64 kg')).toBeVisible();
    // She began with 68.3 kg.
    await expect(app.element('net-weight-loss')).toHaveText('- 7.1 kg');
    // The back end gets kilograms under a key of their own, and the local time. In UTC the day
    // would be Mar 12. The pattern stops at "07:3" because some minutes may pass during the test.
    const [saved] = await backEnds.requests('POST weight-logs');
    expect(saved?.body).toMatchObject({
      weight: { weightInKilos: 61.2 },
      entryDateandTime: expect.stringMatching(/^2026-03-13 07:3/),
    });

    await page.getByText('Current weight').click();
    // These rows are the chart's week so far, Mar 8 to 13, so 374.4 / 6 = 62.4 is shown as 62. The
    // sixth row's change refers to an older entry beyond the slice.
    await expect
      .poll(async () => (await weight.entries()).slice(0, 6))
      .toEqual([
        '61.2 kg -1.7 kg Mar 13, 2026',
        '62.9 kg +0.5 kg Mar 12, 2026',
        '62.4 kg +0.2 kg Mar 11, 2026',
        '62.2 kg -0.6 kg Mar 10, 2026',
        '62.8 kg -0.1 kg Mar 9, 2026',
        '62.9 kg +0.6 kg Mar 8, 2026',
      ]);
    // These six add up to 374.4.
    await expect(page.getByRole('img', { name: CHART })).toContainText('3/8 - 3/14avg 62 kg');
  });
});

test.describe('in Singapore, early on the first of a month', () => {
  // 07:10, when it is still March in UTC.
  test.use({ startTime: '2026-03-31T23:10:00Z', timezoneId: 'Asia/Singapore' });

  test('a weight stands in the month that begins', async ({ app, weight }) => {
    await app.openSignedIn('mei@example.com');
    await weight.openLog();
    await expect(app.text('April 2026')).toBeVisible();
    await weight.form.log('61.2');
    // The row has no change, although there is a weight on Mar 31: changes are reckoned within the
    // period shown.
    await expect.poll(() => weight.entries()).toEqual(['61.2 kg Apr 1, 2026']);
    await app.press('Previous period');
    await expect(app.text('March 2026')).toBeVisible();
    await expect.poll(async () => (await weight.entries())[0]).toContain('Mar 31, 2026');
  });
});

test('the rows keep their place while the log reloads after a save', async ({
  app,
  backEnds,
  page,
  weight,
}) => {
  await app.openSignedIn();
  await weight.openLog();
  const place = () =>
    app.heading('Weight entries').evaluate((heading) => heading.getBoundingClientRect().y);
  // `/avg/` instead of `CHART`, because the name has averages in it only once there are weights to
  // draw.
  await app.rest(page.getByRole('img', { name: /avg/ }));
  const before = await place();

  // Set up after the first load. The reload that follows the save is held for five seconds, so the
  // second measurement falls into it.
  await backEnds.fail('GET weight', { delayMs: 5000 });
  await weight.form.log('180');
  expect(await place()).toBeCloseTo(before, 0);
});

test('My Journey loads the present month again after a log that was left at a year', async ({
  app,
  backEnds,
  page,
  weight,
}) => {
  await app.openSignedIn();
  await weight.openLog();
  const loads = async () =>
    (await backEnds.requests('GET weight-logs/graph')).map(({ query }) => query.days_from);
  // Opening the screens may ask more than once, and `further` takes in whatever follows the first
  // request. The first one's start date must come again after the way back, or My Journey would be
  // left with the year's data.
  const [ofMonth, ...further] = await loads();
  await app.press(app.text('Year'));
  await expect.poll(loads).toEqual([ofMonth, ...further, '01-12-2025']);

  await page.goBack();
  await expect.poll(loads).toEqual([ofMonth, ...further, '01-12-2025', ofMonth]);
});

test('a jump to the end of a year stays where it led, and does not run on to its first day', async ({
  app,
  page,
  weight,
}) => {
  // After a scroll, Chromium runs no idle callbacks for two seconds. Playwright's fake clock doesn't simulate that.
  await page.addInitScript('window.requestIdleCallback = () => 0');
  // An init script works only on pages loaded after it was added, so it has to stand before this.
  await app.openSignedIn();
  await weight.openLog();
  await app.press(app.text('Year'));
  const list = app.element('weightEntries-list');
  await expect(page.getByText('Feb 27, 2026')).toBeAttached();
  // The last row of the first page is rendered only once it is near the screen.
  const lastRow = page.getByText('Feb 10, 2026');
  await expect(lastRow).not.toBeAttached();

  const place = () => list.evaluate(({ scrollTop }) => scrollTop);
  // Pause the clock, so that the new rows come late, as on a slow computer. Until they come, only the list's footer is
  // in view, and the browser's scroll anchoring would keep it in place.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 500);
  // The distance is more than the list can scroll, so the browser stops at the end. `jumpedTo` is
  // read while the clock stands, before new rows make the list longer.
  await list.evaluate((element) => element.scrollBy(0, element.scrollHeight));
  const jumpedTo = await place();
  await page.clock.resume();
  await expect(lastRow).toBeAttached();
  await page.clock.runFor(2000);
  // Some rows turn out higher than estimated, which may move the list. A further page is twice as long as this limit.
  expect((await place()) - jumpedTo).toBeLessThan(1000);
});

test.describe('on a folded phone', () => {
  test.use({ viewport: { width: 280, height: 653 } });

  test('a weight shares its card with its change and its day', async ({ app, page, weight }) => {
    await app.openSignedIn();
    await weight.openLog();
    const card = page.getByTestId('weight-log-record').first();
    await expect(card).toContainText('181.7 lbs+1.1 lbsMar 11, 2026');
    // Playwright sends this function to the browser as text, so it must not use variables from
    // outside.
    const rightEdge = (element: Element) => element.getBoundingClientRect().right;
    const chevron = card.getByTestId('weight-log-chevron');
    expect(await chevron.evaluate(rightEdge)).toBeLessThan(await card.evaluate(rightEdge));
  });
});
