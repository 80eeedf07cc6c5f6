/*
 * Drives the motion tracker in a browser, from the tile on Today through the tracker to its
 * settings, and checks what the member then reads. The tests act through the `app` and `steps`
 * fixtures, while `backEnds` makes chosen requests fail and lists what was sent. A typical test
 * changes something, waits with `shows` until the screen has caught up, and then makes the next
 * change. Those waits matter: a failure armed or a request counted too early would concern another
 * step. Calling `app.open()` again shows what outlasts a new start.
 */
import { expect, test } from './fixtures';
import { MemberApp } from './MemberApp';
import { Steps } from './Steps';

/**
 * A newcomer's day, whose goal is 4,000 steps until she sets another.
 */
const EMPTY_DAY = '0 /4,000 steps 0% of goal';
const MINUTE_MS = 60_000;
/** A URL pasted from another app. Its last part is too long for one line. */
const LINK = `https://example.com/${'k7Qx'.repeat(12)}`;

test('a newcomer walks past her goal, and finds it at the next start', async ({ app, steps }) => {
  await app.openSignedIn('new@example.com');
  await steps.shows(EMPTY_DAY);

  await steps.setTotal('2320');
  // 2,320 of 4,000 is exactly 58%. The next total, 3,999, is 99.975% and must read 99%: the share
  // is rounded down, so that 100% doesn't appear before the goal is reached. In the same way,
  // 4,500 gives 112.5% and reads 112%.
  await steps.shows('2,320 /4,000 steps 58% of goal');
  await steps.setTotal('3999');
  await steps.shows('3,999 /4,000 steps 99% of goal');
  // `count()` looks once, without waiting. `toBeHidden()` would also pass if a banner came and
  // went again. The look makes sense here because `shows` has already waited for the new total.
  expect(await steps.banner.count()).toBe(0);

  await steps.setTotal('4500');
  await expect(steps.banner).toBeVisible();
  // Moves the page's clock on by three seconds and fires the timers due in them, so the banner
  // goes without a real wait.
  await app.page.clock.runFor(3000);
  await expect(steps.banner).toBeHidden();
  await steps.shows('4,500 /4,000 steps 112% of goal');

  // The goal was already passed at 4,500, so a still higher total must not bring the banner back.
  await steps.setTotal('12000');
  await steps.shows('12,000 /4,000 steps 300% of goal');
  expect(await steps.banner.count()).toBe(0);

  await app.open();
  await steps.shows('12,000 /4,000 steps 300% of goal');
});

test('a higher step goal can be reached anew, and the note outlasts it all', async ({
  app,
  steps,
}) => {
  await app.openSignedIn('new@example.com');
  // 5,000 passes the first goal of 4,000, so the goal of 7,500 set below puts the member short of
  // her goal again: 5,000 / 7,500 is 66.67%, shown as 66%.
  await steps.setTotal('5000');
  await steps.openTracker();
  await app.fillSheet('+ Add a note', 'Note', 'Along the river');

  await app.press('Set a daily step goal');
  await steps.setStepGoal('7500');
  await expect(app.button('Step Goal 7500 steps')).toBeVisible();
  await steps.closeSettings();
  await expect(app.button('Set a daily step goal')).toBeHidden();
  await steps.shows('5,000 /7,500 steps 66% of goal');

  // The banner for the first goal has to be gone by now. Otherwise the check after the next total
  // could see the old banner and prove nothing about the new goal.
  await expect(steps.banner).toBeHidden();
  await steps.setTotal('7500');
  await expect(steps.banner).toBeVisible();

  await app.open();
  await steps.openTracker();
  await steps.shows('7,500 /7,500 steps 100% of goal');
  await expect(app.text('Along the river')).toBeVisible();
});

test('daily goals are added, ticked, changed and deleted', async ({ app, steps }) => {
  await app.openSignedIn('new@example.com');
  await steps.openTracker();
  await app.press('Add a daily motion goal');
  await expect(app.text('Start tracking an additional goal')).toBeVisible();
  for (const goal of ['Walk', 'Swim', 'Stretch']) await steps.addGoal(goal);
  // Three goals are the limit: with the third one the button for adding goals is disabled, and
  // it's enabled again once a goal is deleted.
  await expect(app.text('3/3')).toBeVisible();
  await expect(app.button('Add a daily motion goal')).toBeDisabled();
  await steps.closeSettings();

  await steps.tick('Swim');
  await steps.tick('Stretch');
  await steps.showsGoals('[ ] Walk', '[x] Swim', '[x] Stretch');
  // A second tick takes the first one back. The goals keep the order in which they were added,
  // ticked or not.
  await steps.tick('Stretch');
  await steps.showsGoals('[ ] Walk', '[x] Swim', '[ ] Stretch');

  await steps.openSettings();
  await steps.changeGoal('Swim', LINK);
  // A ratio of 1 demands that the whole button is inside the viewport. The link offers no space to
  // break at, so a row that grew with it would push the button out at the side.
  await expect(app.button(`Delete goal: ${LINK}`)).toBeInViewport({ ratio: 1 });
  await steps.deleteGoal('Walk');
  await expect(app.text('2/3')).toBeVisible();
  await expect(app.button('Add a daily motion goal')).toBeEnabled();
  await steps.closeSettings();
  await app.press('Back');
  // Changing the words of a goal keeps its tick: Swim was ticked before it became the link. Walk
  // is gone, and Stretch stays unticked.
  await steps.showsGoals(`[x] ${LINK}`, '[ ] Stretch');
  await expect(app.text(LINK).first()).toBeInViewport({ ratio: 1 });
});

test('two quick ticks on a slow line begin one log for the day', async ({
  app,
  backEnds,
  steps,
}) => {
  await app.openSignedIn();
  await steps.showsGoals('[ ] Take the stairs', '[ ] Walk after dinner');
  // Not awaited yet, because the promise waits for a request that the tick below causes. Awaiting
  // it here would block the test before that tick.
  const log = app.hold('POST motion-log');
  await steps.tick('Walk after dinner');
  await steps.tick('Take the stairs');
  // Both ticks are made by now, so the second came while the log was still being created.
  // `fallback()` lets the held request go on its way.
  await (await log).fallback();

  await steps.showsGoals('[x] Take the stairs', '[x] Walk after dinner');
  // The second tick must not create a log of its own, though no answer to the first had arrived
  // when it was made.
  expect(await backEnds.requests('POST motion-log')).toHaveLength(1);
});

test('what the back end refuses stays as it was, and works at the next try', async ({
  app,
  backEnds,
  steps,
}) => {
  await app.openSignedIn('new@example.com');
  await steps.setTotal('1000');
  await steps.shows('1,000 /4,000 steps 25% of goal');

  // The total of 1,000 has created the day's log, so the next total is sent as a PATCH. Armed
  // before that total was shown, the failure would still wait for this request, but the test
  // couldn't tell which total the screen had kept.
  await backEnds.failOnce('PATCH motion-log');
  await steps.setTotal('3000');
  await app.closeFailure();
  await steps.shows('1,000 /4,000 steps 25% of goal');
  // The same total once more: the failure was good for one request, so this one gets through.
  await steps.setTotal('3000');
  await steps.shows('3,000 /4,000 steps 75% of goal');

  await steps.openTracker();
  await steps.openSettings();
  await backEnds.failOnce('PATCH motion-profile');
  await steps.setStepGoal('6000');
  await app.closeFailure();
  // The refused 6,000 must not stay on the settings page as if it were saved.
  await expect(app.button('Step Goal 4000 steps')).toBeVisible();

  await steps.addGoal('Walk');
  await backEnds.failOnce('DELETE motion-profile/challenge');
  await steps.deleteGoal('Walk');
  await app.closeFailure();
  // The goal still counts, since its deletion was refused. The steps below need it, as they tick
  // it on the tracker.
  await expect(app.text('1/3')).toBeVisible();
  await steps.closeSettings();

  // Ticks are saved in the same log as the total, which is why the last check of this test looks
  // at the 3,000 steps again.
  await backEnds.failOnce('PATCH motion-log');
  await steps.tick('Walk');
  await app.closeFailure();
  await steps.showsGoals('[ ] Walk');
  await steps.tick('Walk');
  await steps.showsGoals('[x] Walk');
  await steps.shows('3,000 /4,000 steps 75% of goal');
});

test('steps typed after an absence keep the note that was written on a tablet meanwhile', async ({
  app,
  backEnds,
  page,
  steps,
}) => {
  const turnPage = (state: DocumentVisibilityState) =>
    page.evaluate((value) => {
      // `visibilityState` is a read-only getter that the document inherits, so a property of its
      // own has to cover it. It must be configurable, because the second call redefines it from
      // "hidden" to "visible" and would throw otherwise. The browser knows nothing of this change,
      // hence the event sent by hand.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await app.openSignedIn('new@example.com');
  await steps.setTotal('1000');
  await steps.shows('1,000 /4,000 steps 25% of goal');

  await turnPage('hidden');
  // A second page of the same browser context shares its storage and cookies with the first, so
  // the tablet opens without signing in.
  const tablet = new MemberApp(await page.context().newPage(), backEnds, 'ios', 'none');
  await tablet.open();
  await new Steps(tablet).openTracker();
  await tablet.fillSheet('+ Add a note', 'Note', 'Along the river');
  await expect(tablet.text('Along the river')).toBeVisible();

  await app.passTime(MINUTE_MS);
  await turnPage('visible');
  // This page got its log before the note existed. If it sent that old state back along with the
  // 3,000 steps, the tablet's note would be lost.
  await steps.setTotal('3000');
  await steps.shows('3,000 /4,000 steps 75% of goal');
  await steps.openTracker();
  await expect(app.text('Along the river')).toBeVisible();
});

test('the tile is switched off from Today, and on again from My Journey', async ({
  app,
  steps,
}) => {
  const invitation = app.button(/Start tracking your motion!/);
  await app.openSignedIn('new@example.com');
  await steps.openTracker();
  await steps.openSettings();
  await app.press(app.page.getByRole('switch', { name: 'Disable motion tracking' }));
  await expect(invitation).toBeVisible();

  await app.open();
  await expect(invitation).toBeVisible();
  await app.openMyJourney();
  // The invitation is on Today as well as on My Journey. Waiting until Today's hydration tile is
  // gone makes sure that the press below hits the one on My Journey.
  await expect(app.button('Hydration tracking')).toBeHidden();
  await app.press(invitation);
  await steps.openSettings();
  await app.press(app.page.getByRole('switch', { name: 'Enable motion tracking' }));
  await app.openToday();
  await steps.shows(EMPTY_DAY);
});

test.describe('ten minutes before midnight in New York', () => {
  // New York is four hours behind UTC on this date, so it's 23:50 on March 12 there, although UTC
  // already has March 13.
  test.use({ startTime: '2026-03-13T03:50:00Z' });

  test("the new day begins without yesterday's steps and note", async ({
    app,
    backEnds,
    steps,
  }) => {
    await app.openSignedIn('new@example.com');
    await steps.openTracker();
    await steps.setTotal('3000');
    await app.fillSheet('+ Add a note', 'Note', 'Tired');
    await expect(app.text('Tired')).toBeVisible();

    // 23:50 plus 15 minutes is 00:05 of the next day.
    await app.passTime(15 * MINUTE_MS);
    await steps.shows(EMPTY_DAY);
    await steps.setTotal('200');
    await steps.shows('200 /4,000 steps 5% of goal');
    // A list given to `toMatchObject` must match in length too, so these are exactly two new logs.
    // The dates are day first and follow the member's calendar: the first is the 12th, when UTC
    // was at the 13th. The empty `notes` show that "Tired" isn't carried over.
    expect(await backEnds.requests('POST motion-log')).toMatchObject([
      { body: { log_date: '12-03-2026', total_logged: 3000 } },
      { body: { log_date: '13-03-2026', total_logged: 200, notes: '' } },
    ]);
  });
});
