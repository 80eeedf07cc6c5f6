/*
 * Works out a member's daily energy and stores the details it rests on, such as height, age, sex
 * and weight. The calculator is opened from My Journey or from the meal settings, and leads over
 * the activity level to the result. Values set in one place are then looked for in others, at
 * times after the app has been opened anew, so that stored values are told from those merely
 * shown. Failures are set up ahead of the press that sends the request.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

/**
 * The exact option keeps 'Male' from also matching Female, which contains it. It has no effect on
 * a regular expression.
 */
const choose = (app: MemberApp, name: string | RegExp) =>
  app.press(app.page.getByRole('radio', { name, exact: true }));

/** Goes through the calculator from its first screen to its last. */
async function calculate(app: MemberApp, level: RegExp) {
  await app.press('Next Step');
  await choose(app, level);
  await app.press('Calculate');
}

const result = (app: MemberApp) => app.text(/^\d+ Calories$/);

test.describe('late in the evening', () => {
  // 21:00 in New York, when it is already the next day in UTC.
  test.use({ startTime: '2026-03-13T01:00:00Z' });

  test('a new member tells start date, height, age and sex, and finds them at the next start', async ({
    app,
    backEnds,
    page,
  }) => {
    await app.openSignedIn('new@example.com');
    await app.openMyJourney();
    await app.press('Add start date');
    await app.press(page.getByText('Confirm'));
    await app.press('Height Add');
    // A wheel turns by a number of steps from the value named: 1 ft and 4 steps, 0 in and 10 steps
    // give 5'10".
    await app.turnWheel('1 ft', 4);
    await app.turnWheel('0 in', 10);
    await app.press('Save');
    await app.press('Age Add');
    await app.turnWheel('2026', -30);
    await app.press(page.getByText('Confirm'));
    await app.press('Sex Add');
    await choose(app, 'Male');
    await app.press('Close');

    // The start date must be the local March 12, although it is already March 13 in UTC. The birth
    // date is the same day 30 years back. The list is polled, as the last request may still be
    // under way.
    await expect
      .poll(() => backEnds.sent('PUT user'))
      .toEqual([{ startDate: '2026-03-12' }, { birthDate: '1996-03-12' }, { gender: 'MALE' }]);

    await app.open();
    await app.openMyJourney();
    await expect(app.button('Program start date: Mar 12, 2026')).toBeVisible();
    await expect(app.button('Height 5\'10" feet')).toBeVisible();
    await expect(app.button('Sex Male')).toBeVisible();
    await app.press('Age 30 years');
    await expect(page.getByText(/March 12, 1996/)).toBeVisible();
  });
});

// The results are worked out by hand.
for (const { email, known, first, lighter, second } of [
  {
    email: 'ana@example.com',
    known: ['Age 40 years', 'Height 5\'6" feet', 'Weight 181.7 lbs'],
    first: 2346,
    lighter: '175',
    second: 1780,
  },
  {
    email: 'mei@example.com',
    known: ['Age 34 years', 'Height 160 cm', 'Weight 62.9 kg'],
    first: 2012,
    lighter: '60',
    second: 1523,
  },
]) {
  test(`${email} works out her daily energy, and again from the meal settings`, async ({
    app,
    page,
  }) => {
    await app.openSignedIn(email);
    await app.openMyJourney();
    await app.press(/alculate your TEE/);
    await expect(page.getByRole('radio', { name: 'Female' })).toBeChecked();
    for (const row of known) await expect(app.button(row)).toBeVisible();
    await calculate(app, /^Moderately active/);
    // The numbers agree with the Mifflin-St Jeor equation for women. For the second member, 10 ×
    // 62.9 + 6.25 × 160 − 5 × 34 − 161 = 1298, and times 1.55 for moderate activity that is
    // 2011.9, shown as 2012.
    await expect(result(app)).toHaveText(`${first} Calories`);
    await app.press('Got it!');
    await expect(page.getByText(`${first} Calories per day`)).toBeVisible();

    await app.press(/5 & 1/);
    await choose(app, /^3 & 3 Plan/);
    await app.press('Back');
    await app.openToday();
    await expect(page.getByText(`0/${first} Total calories`)).toBeVisible();

    // Restart the app, so that My Journey hasn't loaded any weights.
    await app.open();
    await app.press(/^Meal tracking \d/);
    await app.press('Meal settings');
    await app.press(new RegExp(` ${first} Calories$`));
    await app.press('Recalculate');
    await app.fillSheet(/^Weight \d/, 'Enter weight', lighter);
    // At 60 kg the second member's sum is 1269, and times 1.2 for the sedentary level that is
    // 1522.8, shown as 1523.
    await calculate(app, /^Sedentary/);
    await app.press('Got it!');
    // The calculator returns to the screen it was opened from, here the meal settings.
    await expect(app.heading('Meal settings')).toBeVisible();
    await expect(app.button(new RegExp(` ${second} Calories$`))).toBeVisible();
  });
}

test('each save of the health details that fails is told, and can be tried again', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn('mei@example.com');
  await app.openMyJourney();

  await backEnds.failOnce('PATCH weight-profile');
  await app.fillSheet('Height 160 cm', 'Enter height', '163');
  await app.closeFailure();
  await app.fillSheet('Height 160 cm', 'Enter height', '163');
  await expect(app.button('Height 163 cm')).toBeVisible();

  // One failure is for the age and one for the sex, so the second try at the sex goes through.
  await backEnds.fail('PUT user', { times: 2 });
  await app.press('Age 34 years');
  await app.turnWheel('1991', -1);
  await app.press(page.getByText('Confirm'));
  await app.closeFailure();
  await app.press('Sex Female');
  await choose(app, 'Prefer not to say');
  await app.closeFailure();
  await choose(app, 'Prefer not to say');
  // Age once and sex twice makes three. The wait also keeps the restart below from coming before
  // the last request.
  await expect.poll(() => backEnds.requests('PUT user')).toHaveLength(3);

  await app.open();
  await app.openMyJourney();
  await expect(app.button('Age 34 years')).toBeVisible();
  await expect(app.button('Sex Prefer not to say')).toBeVisible();
});

test('the calculator tells of levels that do not come, and of a result that is not stored', async ({
  app,
  backEnds,
  page,
}) => {
  await app.openSignedIn();
  await app.openMyJourney();
  await app.press(/Recalculate your TEE/);
  await backEnds.failOnce('GET activity-level');
  await app.press('Next Step');
  await app.closeFailure();
  // Back returns to the first screen, where calculate begins. Its Next Step asks for the levels
  // again.
  await app.press('Back');

  await backEnds.failOnce('PATCH user');
  await calculate(app, /^Moderately active/);
  await app.closeFailure();
  await expect(result(app)).toHaveText('2346 Calories');
  await app.press('Got it!');
  // The result was shown but not stored, so My Journey keeps the earlier 2150.
  await expect(page.getByText('2150 Calories per day')).toBeVisible();
});
