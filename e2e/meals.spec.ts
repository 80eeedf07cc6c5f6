/*
 * Checks how today's meals are logged, changed and deleted, on Today's tile and on the tracker's
 * own screen, and how the history, My Journey and a link connect to them. The `meals` fixture
 * works the rows and the editor, and `app` the rest. Where times matter, the tests move the clock
 * themselves, so each time in a row follows from the steps before it. Failures are armed ahead of
 * the request they are to meet.
 */
import { expect, test } from './fixtures';
import { NOT_SAVED } from './Meals';

const ZESTLET = { kinds: ['Zestlet'] };

test('six meals are logged on Today, changed, deleted and found in the history', async ({
  app,
  meals,
}) => {
  // Triples the time limit, as six meals are logged one after another and then changed.
  test.slow();
  const praise = app.text('Nice job! You ate all your meals today!');
  await app.openSignedIn();
  await expect.poll(() => meals.rowTexts()).toEqual(['First meal: 7:00 AM']);

  // One meal an hour, from 10:00. `next` follows two and a half hours after each, which is Ana's interval.
  const day = [
    { meal: ZESTLET, next: '12:30 PM' },
    { meal: { kinds: ['Snack', 'Zestlet'], note: 'On the train to the office' }, next: '1:30 PM' },
    { meal: { kinds: ['Verdalo™'], greens: 3 }, next: '2:30 PM' },
    { meal: { kinds: ['Zestlet', 'Essential Amino Acids'] }, next: '3:30 PM' },
    { meal: { kinds: ['Zestlet', 'Whey Protein'] }, next: '4:30 PM' },
  ];
  for (const { meal, next } of day) {
    await meals.log(meal);
    await expect(meals.rows.last()).toContainText(`Next meal: ${next}`);
    // Check this at once, because the message would hide by itself.
    expect(await praise.count()).toBe(0);
    // The clock moves only after the checks, so the meals fall on 10:00, 11:00 and so on, and the
    // sixth, after the loop, on 3:00 PM.
    await meals.passMinutes(60);
  }
  // This meal reaches the goal of six, so praise is expected instead of a next meal.
  await meals.log({ kinds: ['Zestlet', 'Other'] });
  await expect(praise).toBeVisible();
  await expect(meals.headerOnToday).toContainText('6/6');
  // A snack logged together with a Zestlet is part of that meal, not a row of its own. The note
  // has 26 characters and is cut after 25. The row also shortens the names of two kinds, to EAA
  // and Whey.
  await expect
    .poll(() => meals.rowTexts())
    .toEqual([
      '10:00 AM Zestlet',
      '11:00 AM Zestlet + Snack On the train to the offic...',
      '12:00 PM Verdalo™ 3',
      '1:00 PM Zestlet + EAA',
      '2:00 PM Zestlet + Whey',
      '3:00 PM Zestlet + Other',
    ]);
  // Zestlet was ticked in five of the six logs, and each other kind in one. The texts of the
  // single counts run together without a space.
  await expect(app.text('5 Zestlet1 Verdalo1 Snack1 EAA1 Whey1 Other')).toBeVisible();

  await app.press(meals.headerOnToday);
  await expect(app.button('Track additional +')).toBeVisible();
  // Zestlet is ticked already, so clicking it clears it, and the row ends up with Verdalo™ alone.
  await meals.change(0, { kinds: ['Zestlet', 'Verdalo™'], greens: 1 });
  await expect(meals.rows.first()).toContainText('Verdalo');
  await meals.delete(5);
  await expect(app.text('Entry deleted').last()).toBeVisible();
  // The sixth row is open again and counts from the fifth meal: 2:00 PM + 2:30 = 4:30 PM.
  const rows = [
    '10:00 AM Verdalo™ 1',
    '11:00 AM Zestlet + Snack On the train to the offic...',
    '12:00 PM Verdalo™ 3',
    '1:00 PM Zestlet + EAA',
    '2:00 PM Zestlet + Whey',
    '4:30 PM',
  ];
  await expect.poll(() => meals.rowTexts()).toEqual(rows);

  await app.press('View meal tracking history');
  await expect(app.button(/^Mar 12, 2026/)).toContainText('5/6');
  await app.press(/March 12, 2026$/);
  await expect(app.heading('March 12')).toBeVisible();
  await expect.poll(() => meals.rowTexts()).toEqual(rows);

  await app.open();
  await expect(meals.headerOnToday).toContainText('5/6');
});

test.describe('at ten to midnight in New York, when it is tomorrow in Greenwich', () => {
  // New York is four hours behind Greenwich on this date, so the clock there shows 11:50 PM on 12
  // March. A day taken from Greenwich time would be wrong by one.
  test.use({ startTime: '2026-03-13T03:50:00Z' });

  test('a meal stays on its day, even one that is saved after midnight', async ({ app, meals }) => {
    await app.openSignedIn();
    await meals.log(ZESTLET);
    await expect.poll(() => meals.rowTexts()).toEqual(['11:50 PM Zestlet', 'Next meal: 2:20 AM']);

    // The editor is opened at 11:55 PM and saved at 12:10 AM. The meal belongs to the day on which
    // the editor was opened, so Today, which has moved on to the 13th, doesn't list it.
    await meals.passMinutes(5);
    await app.press(meals.rows.last());
    await meals.fill({ kinds: ['Verdalo™'] });
    await meals.passMinutes(15);
    await meals.save();
    await expect.poll(() => meals.rowTexts()).toEqual(['First meal: 7:00 AM']);

    await meals.log(ZESTLET);
    await expect.poll(() => meals.rowTexts()).toEqual(['12:10 AM Zestlet', 'Next meal: 2:40 AM']);
    await app.press(meals.headerOnToday);
    await app.press('View meal tracking history');
    // The 12th has the meal of 11:50 PM and the one saved after midnight, and the 13th only that
    // of 12:10 AM.
    await expect(app.button(/^Mar 1[23], 2026/)).toHaveText([/^Mar 13.*1\/6/, /^Mar 12.*2\/6/]);
  });
});

test('what the back end refuses is told, changes nothing and can be done again', async ({
  app,
  page,
  backEnds,
  meals,
}) => {
  test.slow();
  const failure = app.text(NOT_SAVED);
  const logged = ['10:00 AM Zestlet Late', 'Next meal: 12:30 PM'];
  await app.openSignedIn('new@example.com');

  // The back end creates the day's record, and refuses only the meal.
  await backEnds.failOnce('POST /logs');
  await meals.log({ ...ZESTLET, note: 'Late' });
  await expect(failure).toBeVisible();
  await expect.poll(() => meals.rowTexts()).toEqual(['--']);
  await expect(failure).toBeHidden();
  // The editor has kept the note.
  await meals.log(ZESTLET);
  await expect.poll(() => meals.rowTexts()).toEqual(logged);

  // A refused change is told in a message that has to be closed, unlike the one for a refused meal
  // or deletion, which goes by itself.
  await backEnds.failOnce('PATCH /logs');
  await meals.change(0, { kinds: ['Snack'] });
  await expect(page.getByText(/We could not complete your request/)).toBeVisible();
  await app.press('Close');
  await expect.poll(() => meals.rowTexts()).toEqual(logged);

  await backEnds.failOnce('DELETE /logs');
  await meals.delete(0);
  await expect(failure).toBeVisible();
  // `count` doesn't wait, so this comes after the failure is visible, when the answer is known to
  // have arrived.
  expect(await page.getByText('Entry deleted').count()).toBe(0);
  await expect.poll(() => meals.rowTexts()).toEqual(logged);
  // The message has to be gone before the tracker opens, or the count there would find this one.
  await expect(failure).toBeHidden();

  // The tracker's screen doesn't show the failure a second time.
  await app.press(meals.headerOnToday);
  await meals.headerOnTracker.waitFor();
  // Read at once, with the tracker's header already there. `toBeHidden` would wait until a
  // repeated message had gone, and so miss it.
  expect(await failure.count()).toBe(0);
  await meals.delete(0);
  await expect(meals.headerOnTracker).toContainText('0/6');
});

test('the tile is as high while it loads and saves as when it is done', async ({
  app,
  page,
  backEnds,
  meals,
}) => {
  const topOf = (name: string) =>
    app.heading(name).evaluate((title) => title.getBoundingClientRect().top);
  // Measured from the tiles' title, because the page scrolls.
  const placeOfJournal = async () =>
    Math.round((await topOf('Journal')) - (await topOf('Tracking')));
  // The placeholder stays until a load succeeds.
  const dashboard = /meal-profile\/dashboard/;
  await page.route(dashboard, (route) => route.abort());
  // The refusal takes five seconds to come, which leaves time to measure the tile while it is
  // saving.
  await backEnds.fail('POST /logs', { delayMs: 5000 });
  await page.setViewportSize({ width: 320, height: 568 });
  await app.openSignedIn();
  // The measured distance takes in whatever lies between the two titles, so this button is waited
  // for before both measurements.
  await app.button('8 oz').waitFor();
  const whileLoading = await placeOfJournal();
  await expect(meals.rows).toBeHidden();

  // From here on the dashboard can load, and opening the app again asks for it anew.
  await page.unroute(dashboard);
  await app.open();
  await meals.rows.waitFor();
  await app.button('8 oz').waitFor();
  expect(await placeOfJournal()).toBe(whileLoading);
  await meals.log(ZESTLET);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect.poll(placeOfJournal).toBe(whileLoading);
});

test('My Journey leads to the tracker, whose suggestions go for good, and on to the guides', async ({
  app,
  page,
}) => {
  // Matches all the suggestions at once. A list given to `toHaveText` fixes their number and
  // order, so one that came back would be noticed.
  const suggestions = app.button(/^(New )?Get meal reminder|^Set /);
  const openTracker = async () => {
    await app.openMyJourney();
    await app.press(/^Track your meals!/);
  };
  await app.openSignedIn('new@example.com');
  await openTracker();
  await expect(suggestions).toHaveText([/reminder/, 'Set First Meal', 'Set time between meals']);
  // Closes the reminder. The second suggestion goes by being followed, so after a new start only
  // the third is left.
  await app.press(app.button(/^Close/).first());
  await app.press('Set First Meal');
  await expect(app.heading('Meal settings')).toBeVisible();

  await app.open();
  await openTracker();
  await expect(suggestions).toHaveText(['Set time between meals']);
  await app.press('Meal tracking resources');
  await app.press(page.getByRole('link', { name: 'KELVORA Condiment list' }));
  await expect(app.heading('Condiment List')).toBeVisible();
});

test.describe('the meal link', () => {
  const LINK = '/?link=kelvora://kapp/meal';

  test('waits for the sign-in, and the tile’s header leads on to Today', async ({
    app,
    page,
    meals,
  }) => {
    // Nobody is signed in yet, so the app has to remember the link until the login is done.
    await page.goto(LINK);
    await app.element('login-email-input').waitFor();
    await expect(meals.headerOnTracker).toBeHidden();
    await app.fillLogin();
    await expect(meals.headerOnTracker).toHaveText('March 12, 2026 (today)0/6');
    // Before the first meal only the first row has a time. The others need a meal to count from.
    await expect.poll(() => meals.rowTexts()).toEqual(['7:00 AM', '--', '--', '--', '--', '--']);
    await app.press(meals.headerOnTracker);
    await expect(meals.headerOnToday).toBeVisible();
  });

  test('has a way back even when the meals fail to load', async ({ app, backEnds, page }) => {
    await backEnds.fail('GET meal-profile/dashboard');
    await page.goto(LINK);
    await app.fillLogin();
    // She never came from Today, yet Back has to lead there, even with nothing loaded on the
    // tracker.
    await app.press('Back');
    await expect(app.button('8 oz')).toBeVisible();
  });

  test('opens the tracker of a signed-in member, who logs a meal and lands on Today', async ({
    app,
    page,
    meals,
  }) => {
    await app.openSignedIn();
    // Makes sure that Today has been reached before the link loads the page anew.
    await meals.headerOnToday.waitFor();
    await page.goto(LINK);
    await meals.headerOnTracker.waitFor();
    await meals.log(ZESTLET);
    await expect(meals.headerOnToday).toContainText('1/6');
    await expect(meals.headerOnTracker).toBeHidden();
  });
});
