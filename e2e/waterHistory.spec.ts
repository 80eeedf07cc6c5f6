/*
 * Walks through the water history in a browser: a day's amount and note are logged, corrected and
 * deleted, then checked on that day's card or in today's sum. Entries without a date land on March
 * 12, 2026, the day on which these tests take place. Failures are set up in `backEnds` before the
 * step that is to meet them, and its recorded requests show what was sent. The fields are
 * locators, which look their element up at each use, so one `form` serves for several visits.
 */
import { FAILED, TAKEN } from './EntryForm';
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

/** The card of a day: "Mar 11". */
const card = (app: MemberApp, day: string) =>
  app.element('water-log-card-touchable').filter({ hasText: `${day}, 2026` });
/**
 * Because `card` puts a comma after the day, "Mar 1" would not match the card of "Mar 11" as well.
 */
const amountOf = (app: MemberApp, day: string) =>
  card(app, day).getByTestId('water-entry-water-value');

test("a member corrects today's drink and its note in the history", async ({ app, water }) => {
  await app.openSignedIn();
  await water.drink('24 oz');
  await water.shows('24 oz, 40 oz remaining, 38% of goal');
  const form = await water.openHistory();

  await app.press(card(app, 'Mar 12'));
  await expect(form.value).toHaveValue('24');
  await form.retype('16');
  await form.note.fill('It was the small bottle');
  await app.press('Save');
  await expect(amountOf(app, 'Mar 12')).toHaveText('16 oz');

  await app.press('Back');
  await water.shows('16 oz, 48 oz remaining, 25% of goal');
  await expect(app.text('It was the small bottle')).toBeVisible();
  // The drink is added to the corrected entry: 16 + 8 = 24 oz, and 24 / 64 is 37.5 %, shown as 38
  // %. The note must outlive this, as the form shows once the app is opened again.
  await water.drink('8 oz');
  await water.shows('24 oz, 40 oz remaining, 38% of goal');

  await app.open();
  await water.openHistory();
  await app.press(card(app, 'Mar 12'));
  await expect(form.value).toHaveValue('24');
  await expect(form.note).toHaveValue('It was the small bottle');
});

test('a new member adds a past day and deletes it', async ({ app, page, water }) => {
  await app.openSignedIn('new@example.com');
  const form = await water.openHistory();
  const nothing = page.getByText('You have no entries at this time');
  await expect(nothing).toBeVisible();

  // The day on which DST begins.
  await form.log('64', 'Sunday, March 8, 2026');
  await expect(amountOf(app, 'Mar 8')).toHaveText('64 oz');

  await app.press(card(app, 'Mar 8'));
  await app.press('Delete entry');
  await expect(form.value).toBeHidden();
  await expect(nothing).toBeVisible();
});

test("a history that doesn't load is asked for again, beside the word of its failure", async ({
  app,
  backEnds,
  water,
}) => {
  await app.openSignedIn();
  // Set up after the sign-in, so that no request made there can use up the one failure.
  await backEnds.failOnce('GET water-log');
  await water.openHistory();
  const banner = await app.boxOf(app.failure.getByRole('alert'));
  const button = await app.boxOf(app.button('Try again'));
  // y grows downwards, so this puts the button wholly below the banner, which then can't cover it.
  expect(button.y).toBeGreaterThan(banner.y + banner.height);

  await app.closeFailure();
  await app.press('Try again');
  await expect(amountOf(app, 'Mar 11')).toHaveText('64 oz');
});

test.describe('in Singapore, where it is half past midnight', () => {
  // 16:30 UTC is 00:30 on Mar 12 in Singapore. A date taken from UTC would be a day early.
  test.use({ timezoneId: 'Asia/Singapore', startTime: '2026-03-11T16:30:00Z' });

  test('millilitres are corrected and stay on their day', async ({ app, backEnds, water }) => {
    await app.openSignedIn('mei@example.com');
    const form = await water.openHistory();
    // 8 and 3 glasses of 250 mL.
    await expect(amountOf(app, 'Mar 11')).toHaveText('2.00 L');
    await expect(amountOf(app, 'Mar 8')).toHaveText('750 mL');

    await app.press(card(app, 'Mar 8'));
    await form.retype('1250');
    await app.press('Save');
    await expect(amountOf(app, 'Mar 8')).toHaveText('1.25 L');
    await form.log('500');
    await expect(amountOf(app, 'Mar 12')).toHaveText('500 mL');
    const [edit] = await backEnds.requests('PATCH water-log');
    // The day comes first in `log_date`, and `total_logged` is the new amount in millilitres,
    // neither the difference of 500 nor a number of glasses.
    expect(edit?.body).toEqual({ log_date: '08-03-2026', total_logged: 1250, notes: '' });

    // 2011 - 500 remain, and 500 / 2011 is 24.9 %.
    await app.press('Back');
    await water.shows('500 mL, 1.51 L remaining, 25% of goal');
  });
});

test('a day that has an entry takes no second one', async ({ app, backEnds, page, water }) => {
  await app.openSignedIn();
  const form = await water.openHistory();
  // Wait for the card, since the form can refuse the day by itself only when it knows the history.
  await expect(amountOf(app, 'Mar 11')).toHaveText('64 oz');

  await form.enter('30', 'Wednesday, March 11, 2026');
  await expect(page.getByText(TAKEN)).toBeVisible();
  expect(await backEnds.requests('POST water-log')).toEqual([]);

  // The back end refuses, as if another phone had logged today meanwhile.
  await backEnds.failOnce('POST water-log', { status: 400 });
  await app.pickDate('Thursday, March 12, 2026');
  await expect(page.getByText(TAKEN)).toBeHidden();
  await app.press('Save');
  await expect(page.getByText(TAKEN)).toBeVisible();

  await app.pickDate('Monday, March 2, 2026');
  await app.press('Save');
  await expect(amountOf(app, 'Mar 2')).toHaveText('30 oz');
  await expect(amountOf(app, 'Mar 11')).toHaveText('64 oz');
});

test('when the back end fails, each form keeps what was typed for another try', async ({
  app,
  backEnds,
  page,
  water,
}) => {
  await app.openSignedIn();
  const form = await water.openHistory();
  // Each failure waits for the first request of its method, so all three can be set up here.
  for (const method of ['POST', 'PATCH', 'DELETE']) {
    await backEnds.failOnce(`${method} water-log`);
  }

  await form.enter('30');
  await expect(page.getByText(FAILED)).toBeVisible();
  await app.press('Save');
  await expect(form.value).toBeHidden();
  await expect(amountOf(app, 'Mar 12')).toHaveText('30 oz');

  await app.press(card(app, 'Mar 10'));
  await expect(form.note).toHaveValue('Forgot my bottle at home');
  await form.retype('48');
  await form.note.fill('Bought one');
  await app.press('Save');
  await app.closeFailure();
  await expect(page.getByText(FAILED)).toBeVisible();
  await expect(form.note).toHaveValue('Bought one');
  await app.press('Save');
  await expect(form.value).toBeHidden();
  await expect(amountOf(app, 'Mar 10')).toHaveText('48 oz');

  await app.press(card(app, 'Mar 9'));
  await app.press('Delete entry');
  await app.closeFailure();
  await expect(form.value).toHaveValue('72');
  await app.press('Delete entry');
  await expect(form.value).toBeHidden();
  // A list that vanished would also count as hidden, so the next line looks for a neighbouring
  // day.
  await expect(card(app, 'Mar 9')).toBeHidden();
  await expect(amountOf(app, 'Mar 8')).toHaveText('24 oz');
});
