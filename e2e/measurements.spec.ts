/*
 * Checks the log of body measurements: entries are added, changed, moved and deleted, shown in
 * other units, kept to one a day and saved after a refusal. The `measurements` fixture opens a
 * part of the body and checks its rows, and the form it gives enters values and dates. Within a
 * test, later expectations rest on the entries made before.
 */
import { FAILED, TAKEN } from './EntryForm';
import { expect, test } from './fixtures';

const DUE = 'Add your body measurements';
const DAY_MS = 24 * 60 * 60 * 1000;

test('a month of measurements of both arms, due again in the next', async ({
  app,
  measurements,
  page,
}) => {
  test.slow();
  const right = measurements.form('Right arm');
  const left = measurements.form('Left arm');
  await app.openSignedIn('new@example.com');
  await app.press(app.text(DUE));

  await app.press('Right arm');
  await right.log('13.5', 'Thursday, March 5, 2026');
  // Without a date the entry falls on today, 12 March.
  await right.log('13');
  await measurements.lists('13 inches, March 12, 2026', '13.5 inches, March 5, 2026');
  await app.press(measurements.rows.first());
  await right.retype('12.5');
  await app.press('Save');
  await measurements.lists('12.5 inches, March 12, 2026', '13.5 inches, March 5, 2026');
  await app.press('Back');

  await app.press('Left arm');
  // The entries of the right arm must not show up here.
  await expect(measurements.rows).toHaveCount(0);
  await left.log('14', 'Sunday, March 1, 2026');
  await left.log('12');
  await app.press('14 inches, March 1, 2026');
  await app.press('Delete entry');
  await expect(left.value).toBeHidden();
  await expect(measurements.rows).toHaveCount(1);
  await app.press('Back');
  // 13.5 − 12.5 = 1 inch lost. The left arm has only one entry after the deletion, so there is
  // nothing to compare and no change is shown.
  await expect(app.button('Right arm 1 in lost 12.5 in')).toBeVisible();
  await expect(app.button('Left arm 12 in')).toBeVisible();

  await app.press('Back');
  await expect(app.tab('Today')).toBeVisible();
  await expect(app.text(DUE)).toBeHidden();
  await app.openMyJourney();
  // The pattern picks names, changes and values in page order. The list must match in full, so a
  // change shown for the left arm would fail it.
  await expect(app.text(/^(Right arm:|Left arm:|.* in( lost)?)$/)).toHaveText([
    'Right arm:',
    '1 in lost',
    '12.5 in',
    'Left arm:',
    '12 in',
  ]);

  // 12 March + 20 days = 1 April, so a new month has begun and the reminder is due again.
  await app.passTime(20 * DAY_MS);
  await app.openSignedIn('new@example.com');
  await app.press(app.text(DUE));
  await expect(page.getByRole('button', { name: /^Right arm .* 12.5 in$/ })).toBeVisible();
});

test('a year of entries comes page by page, and reads the same in other units', async ({
  app,
  measurements,
  page,
}) => {
  await app.openSignedIn();
  const form = await measurements.open('Waist');
  await app.press('33.5 inches, March 11, 2026');
  await app.press(page.getByRole('link', { name: /^Change units of measure/ }));
  await app.press(page.getByRole('radio', { name: /Metric/ }));
  await app.press('Close');
  // 33.5 × 2.54 = 85.09
  await expect(form.value).toHaveValue('85.1');
  // After the sheet's Close button, the app's single-tap lock holds for a second.
  await page.clock.fastForward(1000);
  await app.press('Close');
  // The form was closed without saving, so the list has to follow the new unit by itself.
  await measurements.lists('85.1 centimeters, March 11, 2026');
  // 39.5 × 2.54 = 100.33
  await measurements.scrollTo('100.3 centimeters, March 19, 2025');
});

test('a day that has an entry takes no second one', async ({ app, measurements }) => {
  await app.openSignedIn('mei@example.com');
  const form = await measurements.open('Hips');
  await form.enter('103.5', 'Wednesday, March 11, 2026');
  await expect(app.text(TAKEN)).toBeVisible();
  // Picking the same taken day again must not free the Save button. Only another day does.
  await app.pickDate('Wednesday, March 11, 2026');
  await expect(app.button('Save')).toBeDisabled();
  await app.pickDate('Tuesday, March 10, 2026');
  await expect(app.text(TAKEN)).toBeHidden();
  await app.press('Save');

  // The rule also holds for an entry that exists already: it can't move to a taken day, but it can
  // move to a free one.
  await app.press('103.5 centimeters, March 10, 2026');
  await app.pickDate('Wednesday, March 11, 2026');
  await app.press('Save');
  await expect(app.text(TAKEN)).toBeVisible();
  await app.pickDate('Thursday, March 12, 2026');
  await app.press('Save');
  await measurements.lists(
    '103.5 centimeters, March 12, 2026',
    '104.1 centimeters, March 11, 2026',
    '104.1 centimeters, March 4, 2026',
  );
});

test('each request fails once, and succeeds at the second try', async ({
  app,
  backEnds,
  measurements,
}) => {
  // Each failure is armed shortly before the request it is meant for, so that the steps before
  // can't use it up.
  const failOnce = (method: string) => backEnds.failOnce(`${method} bodymeasurements/chest`);
  await app.openSignedIn();
  await failOnce('GET');
  const form = await measurements.open('Chest');
  await app.closeFailure();
  await app.press('Try again');
  await measurements.lists('38 inches, March 11, 2026');

  await failOnce('POST');
  await form.enter('37.5');
  // `enter` has already tried to save, so the press below is the second try.
  await expect(app.text(FAILED)).toBeVisible();
  await app.press('Save');

  await failOnce('PATCH');
  await app.press('37.5 inches, March 12, 2026');
  await form.retype('37');
  await app.press('Save');
  // The form stays open with the new value after the refusal, so pressing Save again is enough.
  await expect(app.text(FAILED)).toBeVisible();
  await app.press('Save');

  await failOnce('DELETE');
  await app.press('37 inches, March 12, 2026');
  await app.press('Delete entry');
  await app.closeFailure();
  // Unlike a refused save, a refused deletion closes the form. The entry is still in the list,
  // from where it is opened for the second try.
  await expect(form.value).toBeHidden();
  await app.press('37 inches, March 12, 2026');
  await app.press('Delete entry');
  await measurements.lists('38 inches, March 11, 2026');
});
