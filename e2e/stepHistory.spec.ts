/*
 * Follows step entries through the history: logging, reading by week, month and year, changing,
 * deleting, and failures on the way. The chart is read through its accessible name, which lists
 * the goal and each dot in order, and the cards through their dates. After each save or deletion
 * the tests wait for the form to close before they read the list. What a refused entry must not do
 * is checked on the requests the back end received.
 */
import { FAILED, TAKEN } from './EntryForm';
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';
import type { Steps } from './Steps';

const cards = (app: MemberApp) => app.element('motion-log-card-touchable');
/** The card of a day: "Mar 11". */
const card = (app: MemberApp, day: string) => cards(app).filter({ hasText: `${day}, 2026` });
/**
 * Looks inside a single card, so the same element on other days doesn't count.
 */
const stepsOf = (app: MemberApp, day: string) =>
  card(app, day).getByTestId('motion-entry-motion-value');

/** Waits until the chart shows Ana's goal and these dots. */
const expectDots = (steps: Steps, ...dots: string[]) =>
  expect(steps.chart).toHaveAccessibleName(['Steps', 'Step Goal: 6,000', ...dots].join(', '));

/**
 * The days that have an entry before a test logs one. The following day, Thursday, March 12, is
 * still free.
 */
const thisWeek = [
  'Sunday 3/8: 2,800',
  'Monday 3/9: 9,100',
  'Tuesday 3/10: 4,300',
  'Wednesday 3/11: 7,200',
];

test('a member logs steps and reads the week, the month and the year', async ({
  app,
  page,
  steps,
}) => {
  await app.openSignedIn();
  const form = await steps.openHistory();
  await form.log('12345');

  await expectDots(steps, ...thisWeek, 'Thursday 3/12: 12,345');
  await expect(steps.chart.getByText('Thursday 3/12')).toBeVisible();
  // The cards run from the newest day to the oldest, the reverse of the dots.
  await expect(page.getByTestId('motion-entry-motion-value')).toHaveText(
    ['12,345', '7,200', '4,300', '9,100', '2,800'].map((count) => `${count} steps`),
  );

  await app.press('Previous period');
  await expect(app.text('Mar 1 - Mar 7, 2026')).toBeVisible();
  await expect(stepsOf(app, 'Mar 6')).toHaveText('11,400 steps');
  // Six cards for seven days: a day without an entry gets none.
  await expect(cards(app)).toHaveCount(6);

  // Pull to refresh returns to the current week.
  await app.pull(steps.chart);
  await expect(cards(app)).toHaveCount(5);

  // 36,900 steps on six days, and 35,745 on five.
  await app.press(app.text('Month'));
  await expectDots(steps, '3/1 - 3/7: 6,150 avg', '3/8 - 3/14: 7,149 avg');
  await expect(steps.chart.getByText('7,149 avg')).toBeVisible();
  // The six cards of the first week and the five of the second.
  await expect(cards(app)).toHaveCount(11);

  // 181,800 on 27 days, 167,400 on 26, and 72,645 on 11.
  await app.press(app.text('Year'));
  await expectDots(steps, 'January: 6,733 avg', 'February: 6,438 avg', 'March: 6,604 avg');
  // January 2 is on the third page. January 1 has no entry.
  await app.scrollTo(card(app, 'Jan 2'), app.element('motionEntries-list'));
  await expect(stepsOf(app, 'Jan 2')).toHaveText('11,200 steps');

  await app.press('Back');
  // 12,345 of 6,000 is 205.75 percent, which is shown as 205: the fraction is cut off, not
  // rounded.
  await steps.shows('12,345 /6,000 steps 205% of goal');
});

test.describe('on a Saturday evening in New York', () => {
  // In UTC it is already Sunday, and so another week.
  test.use({ startTime: '2026-03-15T00:30:00Z', timezoneId: 'America/New_York' });

  test('the steps just logged stand in the week that ends', async ({ app, steps }) => {
    await app.openSignedIn();
    const form = await steps.openHistory();
    await expect(app.text('Mar 8 - Mar 14, 2026')).toBeVisible();
    await form.log('5000');
    await expect(stepsOf(app, 'Mar 14')).toHaveText('5,000 steps');
    // The pattern ends with Saturday's figure, so no dot of a later day may follow it.
    await expect(steps.chart).toHaveAccessibleName(/Saturday 3\/14: 5,000$/);
    // The week on show is the current one, so there is no later one to go to.
    await expect(app.button('Next period')).toBeHidden();
  });
});

test('a member changes an entry, ticks its goals and deletes it', async ({ app, steps }) => {
  await app.openSignedIn();
  const form = await steps.openHistory();

  await app.press(card(app, 'Mar 10'));
  await expect(form.note).toHaveValue('Rain all day');
  await steps.showsGoals('[ ] Take the stairs', '[x] Walk after dinner');
  await form.retype('10500');
  await expect(form.value).toHaveValue('10,500');
  await steps.tick('Take the stairs');
  // This goal was ticked before, so the same call takes the tick away.
  await steps.tick('Walk after dinner');
  await app.press('Save');
  await expect(form.value).toBeHidden();
  // The method with() returns a copy, so the shared list stays as it is for the other tests. Index
  // 2 is Tuesday.
  await expectDots(steps, ...thisWeek.with(2, 'Tuesday 3/10: 10,500'));

  await app.press(card(app, 'Mar 10'));
  // Only the steps and the goals were changed; the note must come through the save untouched.
  await expect(form.note).toHaveValue('Rain all day');
  await steps.showsGoals('[x] Take the stairs', '[ ] Walk after dinner');
  await app.press('Delete entry');
  await expect(form.value).toBeHidden();
  await expect(card(app, 'Mar 10')).toBeHidden();
  // The day leaves the chart altogether; it doesn't stay as a dot at zero.
  await expectDots(steps, ...thisWeek.toSpliced(2, 1));
});

test('a day that has an entry takes no second one', async ({ app, backEnds, page, steps }) => {
  await app.openSignedIn();
  const form = await steps.openHistory();
  await expect(stepsOf(app, 'Mar 11')).toHaveText('7,200 steps');

  // This day is in another week than the one that is listed.
  await form.enter('1', 'Tuesday, March 3, 2026');
  await expect(page.getByText(TAKEN)).toBeVisible();
  // The refusal comes before anything is sent. The form stays open with its value, so another date
  // is all it needs.
  expect(await backEnds.requests('POST motion-log')).toEqual([]);

  await app.pickDate('Thursday, March 12, 2026');
  await steps.tick('Walk after dinner');
  await app.press('Save');
  await expect(form.value).toBeHidden();
  await expect(stepsOf(app, 'Mar 12')).toHaveText('1 step');

  await app.press(card(app, 'Mar 12'));
  await expect(form.value).toHaveValue('1');
  await steps.showsGoals('[ ] Take the stairs', '[x] Walk after dinner');
  // Moving an entry onto a day that is taken is refused in the same way, again without a request.
  await app.pickDate('Wednesday, March 11, 2026');
  await app.press('Save');
  await expect(page.getByText(TAKEN)).toBeVisible();
  expect(await backEnds.requests('PATCH motion-log')).toEqual([]);
});

test('when the back end fails in the middle, nothing is lost', async ({
  app,
  backEnds,
  page,
  steps,
}) => {
  await app.openSignedIn();
  const form = await steps.openHistory();

  await backEnds.failOnce('POST motion-log');
  await form.enter('3000');
  await app.closeFailure();
  await expect(page.getByText(FAILED)).toBeVisible();
  // Nothing is typed again: the form must still hold the 3,000 steps after the failure.
  await app.press('Save');
  await expect(form.value).toBeHidden();
  await expect(stepsOf(app, 'Mar 12')).toHaveText('3,000 steps');

  // The back end stores the steps, but not the tick.
  await backEnds.failOnce('PATCH challenge');
  await app.press(card(app, 'Mar 10'));
  await form.retype('5000');
  await steps.tick('Take the stairs');
  await app.press('Save');
  await app.closeFailure();
  await expect(page.getByText(FAILED)).toBeVisible();
  // Saves again although the steps are already stored, so the second save must get through and
  // bring the tick with it.
  await app.press('Save');
  await expect(form.value).toBeHidden();
  await expect(stepsOf(app, 'Mar 10')).toHaveText('5,000 steps');

  await backEnds.failOnce('DELETE motion-log');
  await app.press(card(app, 'Mar 10'));
  // The goal ticked before the failure is stored, and the one that was left alone has kept its
  // tick.
  await steps.showsGoals('[x] Take the stairs', '[x] Walk after dinner');
  await app.press('Delete entry');
  await app.closeFailure();
  await app.press('Close');
  // Four entries from the start and the one of March 12. The deletion failed, so March 10 is still
  // among them.
  await expect(cards(app)).toHaveCount(5);
});
