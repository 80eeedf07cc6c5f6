/*
 * Connects the app to the phone's health app and follows the samples to the screens and to the
 * back ends. The same samples are held for each test, and the expected numbers are worked out from
 * them. Most journeys run on both kinds of phone, which differ in the questions they ask and in
 * the order in which weights are sent. The helpers lead from Today to the switch and turn it on,
 * and the write requests are then counted to show that nothing is sent twice, for the wrong member
 * or without permission.
 */
import type { BackEnds } from './BackEnds';
import { expect, test } from './fixtures';
import type { HealthApp } from './HealthApp';
import type { MemberApp, Phone } from './MemberApp';

/**
 * The offer may be marked as new, so both forms match.
 */
const OFFER = /^(New )?Sync with your health apps$/;
const NO_STEPS = '0 /4,000 steps 0% of goal';
/**
 * The two samples of March 12 add up: 3,000 and 2,200 are 5,200 steps, and 5,200 of 4,000 are
 * 130%.
 */
const WALKED = '5,200 /4,000 steps 130% of goal';

// It is March 12, so six months reach back to September 12.
const samples = {
  steps: { '2026-03-10T09:00': 7000, '2026-03-12T08:00': 3000, '2026-03-12T09:00': 2200 },
  weight: {
    '2025-09-11T08:00': 95,
    '2025-09-13T08:00': 90,
    '2026-03-05T07:00': 85,
    '2026-03-05T21:00': 84,
    '2026-03-12T07:30': 82,
  },
  height: { '2026-01-05T08:00': 1.705 },
  bmi: { '2026-02-01T08:00': 29, '2026-03-11T23:30': 28.2 },
  bodyFat: { '2026-03-11T23:30': 0.31 },
  leanMass: { '2026-03-11T23:30': 56 },
};
// 82 kg are 180.78 lbs, and 84 kg 185.19.
const MARCH_WEIGHTS = ['180.78 lbs -4.4 lbs Mar 12, 2026', '185.19 lbs Mar 5, 2026'];

/**
 * One pattern finds the switch on both phones, whether it ends in Health or in Fit.
 */
const connection = (app: MemberApp) => app.page.getByRole('switch', { name: /Health$|Fit$/ });

/** Opens "Apps & Devices" from Today, through the motion tracker's settings. */
async function openAppsAndDevices(app: MemberApp) {
  await app.press(/Motion tracking/);
  await app.press(app.page.getByRole('link', { name: 'Motion settings' }));
  // Without exact, the name would also match "Motion settings", as Playwright looks for part of a
  // name and ignores case.
  await app.press(app.page.getByRole('link', { name: 'Settings', exact: true }));
  // Wait until the screen has slid in.
  await expect(connection(app)).toBeInViewport();
}

/**
 * "Apps & Devices" has to be open, with the switch off. Android asks two questions, first for the
 * activity and then for Google Fit, and they have to be answered in that order.
 */
async function connect(app: MemberApp, healthApp: HealthApp, phone: Phone) {
  await app.press(connection(app));
  if (phone === 'android') await healthApp.answer('Physical activity', 'Allow');
  await healthApp.answer(phone === 'ios' ? 'Apple Health' : 'Google Fit', 'Allow');
  await expect(connection(app)).toBeChecked();
}

/**
 * Shortens the way for tests in which the path to the switch is not the point.
 */
async function openConnected(
  app: MemberApp,
  healthApp: HealthApp,
  phone: Phone,
  member = 'new@example.com',
) {
  await app.openSignedIn(member);
  await openAppsAndDevices(app);
  await connect(app, healthApp, phone);
}

/** The write requests that could contain a sample. Those that create the trackers' profiles contain none. */
async function writes(backEnds: BackEnds) {
  const all = await backEnds.requests();
  // A weight profile counts when it is changed, since the height is sent that way, but not when it
  // is created. "POST weight-log/sync" counts, "POST weight-profile" does not.
  return all
    .map(({ method, path }) => `${method} ${path}`)
    .filter((line) =>
      /^(POST|PATCH) .*(motion-log|weight-log|bodycomposition)|^PATCH .*weight-profile/.test(line),
    );
}

/** The write requests for today's steps. */
const stepWrites = async (backEnds: BackEnds) =>
  (await writes(backEnds)).filter((line) => /motion-log(?!\/sync)/.test(line));

// The samples are in place before the app opens, so that the first sync finds them.
test.beforeEach(({ healthApp }) => healthApp.hold(samples));

for (const phone of ['ios', 'android'] as const) {
  // The phone set here holds for this group alone, so each journey runs once per phone.
  test.describe(`on ${phone}`, () => {
    test.use({ phone });

    test("a connected health app brings today's steps and six months of weights", async ({
      app,
      backEnds,
      healthApp,
      steps,
      weight,
    }) => {
      await app.openSignedIn('new@example.com');
      await steps.openTracker();
      await app.press(OFFER);
      await connect(app, healthApp, phone);
      // The switch is on before the sync has ended, so the request is polled for.
      await expect.poll(() => backEnds.sent('POST weight-log/sync')).toHaveLength(1);

      await app.press('Back');
      await steps.shows(WALKED);
      // While the health app supplies the steps, they cannot be edited by hand.
      await expect(app.button('Edit steps')).toBeHidden();
      await expect(app.button(OFFER)).toBeHidden();

      await app.press('Back');
      await weight.openLog();
      // March 5 has two samples, 85 kg in the morning and 84 kg at night, and the later one is
      // kept. The change is 180.78 - 185.19, rounded to -4.4.
      await expect.poll(() => weight.entries()).toEqual(MARCH_WEIGHTS);
      // The loss since September 13: the 90 kg of that day are 198.4 lbs.
      await expect(app.text('- 17.6 lbs').first()).toBeVisible();
      // The sync of past steps is not counted here, so this is the one write for today.
      expect(await stepWrites(backEnds)).toHaveLength(1);
    });

    test('each start writes what is new in the health app, once, until it is disconnected', async ({
      app,
      backEnds,
      healthApp,
      page,
      steps,
      weight,
    }) => {
      await openConnected(app, healthApp, phone);
      await expect.poll(() => stepWrites(backEnds)).toHaveLength(1);
      await expect.poll(() => backEnds.sent('POST weight-log/sync')).toHaveLength(1);

      // Nothing is new at this start, so it must write nothing. The counts of PATCH requests
      // further down would show it.
      await app.open();
      await steps.shows(WALKED);
      // These samples take the place of the earlier ones: the total becomes 6,000, not 11,200.
      await healthApp.hold({
        steps: { '2026-03-12T09:30': 6000 },
        weight: { '2026-03-12T09:45': 81 },
      });
      await app.open();
      await steps.shows('6,000 /4,000 steps 150% of goal');
      await app.openMyJourney();
      await expect(page.getByText('Current weight: 178.57 lbs')).toBeVisible();
      // Today already has an entry from the first sync, so the 81 kg change that entry instead of
      // adding one.
      expect(await backEnds.sent('PATCH weight-logs')).toHaveLength(1);

      await app.openToday();
      await openAppsAndDevices(app);
      await app.press(connection(app));
      await expect(connection(app)).not.toBeChecked();
      // Taken after the switch was turned off, so neither the 9,000 steps nor the 70 kg may
      // arrive.
      await healthApp.hold({ steps: { '2026-03-12T09:30': 9000 }, weight: { '2026-03-12': 70 } });
      await app.open();
      await steps.shows('6,000 /4,000 steps 150% of goal');
      await steps.setTotal('1000');
      await steps.shows('1,000 /4,000 steps 25% of goal');
      // The first total of the day went out as a POST and is not in this list. What remains is one
      // change from the health app and one by hand, and no 9,000.
      expect(await backEnds.sent('PATCH motion-log')).toMatchObject([
        { total_logged: 6000 },
        { total_logged: 1000, source: 'manual' },
      ]);
      await weight.openLog();
      // March 12 still has a single entry, now with 81 kg, and the change is 178.57 - 185.19, or
      // -6.6.
      await expect
        .poll(() => weight.entries())
        .toEqual(['178.57 lbs -6.6 lbs Mar 12, 2026', '185.19 lbs Mar 5, 2026']);
      // Once disconnected, the app makes its offer again.
      await expect(app.text(OFFER)).toBeVisible();
    });

    test('another member on the same phone gets nothing of it', async ({
      app,
      backEnds,
      healthApp,
      page,
      steps,
    }) => {
      await openConnected(app, healthApp, phone, 'ana@example.com');
      await expect.poll(() => stepWrites(backEnds)).toHaveLength(1);
      await app.open();
      await app.signOut();
      // Taken after the sign-out, so that the first member's own writes are not held against the
      // second.
      const before = await writes(backEnds);

      await app.fillLogin('new@example.com');
      await steps.shows(NO_STEPS);
      await app.openMyJourney();
      await expect(app.button('Log weight')).toBeVisible();
      // Gives a sync that starts late the time to show itself before the writes are compared.
      await app.passTime(5000);
      await app.openToday();
      await openAppsAndDevices(app);
      await expect(connection(app)).not.toBeChecked();
      await expect(page.getByRole('alertdialog')).toBeHidden();
      expect(await writes(backEnds)).toEqual(before);
    });

    test('a back end that fails in the middle of a sync is told, and not asked over and over', async ({
      app,
      backEnds,
      healthApp,
      page,
      steps,
    }) => {
      await app.openSignedIn('new@example.com');
      await openAppsAndDevices(app);
      // Both failures are set before the switch is turned on, so that they meet the first sync.
      await backEnds.failOnce('POST weight-log/sync');
      await backEnds.failOnce('POST motion-log/sync');
      await connect(app, healthApp, phone);
      await app.closeFailure();
      // Today's steps are still written, although other parts of the sync were refused.
      await expect.poll(() => stepWrites(backEnds)).toHaveLength(1);

      // A write re-renders today's steps, which may then read the health app again. That must not repeat the write.
      await healthApp.walk(800);
      // The walk brings 5,200 to 6,000, so the next start has a new total to write. The failure
      // lasts, so a repeated request would fail again and be counted.
      await backEnds.fail('PATCH motion-log');
      await app.open();
      // The new total shows even though it could not be saved.
      await steps.shows('6,000 /4,000 steps 150% of goal');
      await app.openMyJourney();
      // The weights that were refused at first have come with the next start.
      await expect(page.getByText('Current weight: 180.78 lbs')).toBeVisible();
      expect(await backEnds.sent('PATCH motion-log')).toHaveLength(1);
    });

    test('a metric member gets kilograms, also where her units come late', async ({
      app,
      backEnds,
      healthApp,
    }) => {
      // Her units are not known when the app opens, because the request for them fails once.
      await backEnds.failOnce('GET healthy-habits/user');
      await app.openSignedIn('mei@example.com');
      await app.closeFailure();
      await openAppsAndDevices(app);
      await connect(app, healthApp, phone);
      // The sample of September 11 lies beyond six months, and that of March 5 at 07:00 gives way
      // to the later one. The values stay in kilograms.
      const oldestFirst = [
        { entryDateandTime: '2025-09-13 08:00:00', weightInKilos: 90 },
        { entryDateandTime: '2026-03-05 21:00:00', weightInKilos: 84 },
        { entryDateandTime: '2026-03-12 07:30:00', weightInKilos: 82 },
      ];
      // An iPhone sends the newest first. toReversed makes a copy, so the list above keeps its
      // order.
      await expect
        .poll(() => backEnds.sent('POST weight-log/sync'))
        .toEqual([phone === 'ios' ? oldestFirst.toReversed() : oldestFirst]);
    });
  });
}

test('an iPhone also brings past steps, the height and the body values', async ({
  app,
  backEnds,
  bodyComposition,
  healthApp,
}) => {
  await app.openSignedIn('new@example.com');
  // The offer also stands on the body values, and this journey connects from there.
  await bodyComposition.open('BMI');
  await app.press(app.text(OFFER));
  await connect(app, healthApp, 'ios');
  await app.press('Back');
  // The sample was taken at 23:30 on March 11, when it was already March 12 in UTC.
  await bodyComposition.lists('28.2, March 11, 2026', '29, February 1, 2026');

  await app.press('Back');
  // The health app holds a share, 0.31, which is shown as 31%.
  await expect(bodyComposition.box('Body fat %')).toHaveAccessibleName(/: 31%/);
  // 56 kg are 123.459 lbs.
  await expect(bodyComposition.box('Lean mass')).toHaveAccessibleName(/: 123.46 lbs/);
  // 1.705 m are 67.1 inches.
  expect(await backEnds.sent('PATCH weight-profile')).toEqual([
    { height: 67, is_imperial: true, height_source: 'apple_health' },
  ]);
  // Each day is one sum dated at its midnight in New York, where summer time makes the offset
  // -0400. March 11 has no steps and is left out.
  expect(await backEnds.sent('POST motion-log/sync/apple')).toEqual([
    [
      { date: '2026-03-10T00:00:00.000-0400', value: 7000 },
      { date: '2026-03-12T00:00:00.000-0400', value: 5200 },
    ],
  ]);
});

test('an iPhone that refuses is told where to allow it', async ({ app, backEnds, healthApp }) => {
  await app.openSignedIn('new@example.com');
  await openAppsAndDevices(app);
  await app.press(connection(app));
  await healthApp.answer('Apple Health', "Don't allow");
  await expect(app.page.getByRole('alertdialog')).toContainText('Profile icon > privacy > apps');
  await app.press('Cancel');
  await expect(connection(app)).not.toBeChecked();
  expect(await writes(backEnds)).toEqual([]);

  // The permission now comes from outside the app, so the next press turns the switch on without a
  // question.
  await healthApp.set({ access: 'granted' });
  await app.press(connection(app));
  await expect(connection(app)).toBeChecked();
});

test.describe('on android', () => {
  test.use({ phone: 'android' });

  test('only a refusal for good leads to the settings', async ({ app, backEnds, healthApp }) => {
    // A locator is looked up when it is used, so it can be named before the dialog exists.
    const directions = app.page.getByRole('alertdialog', { name: 'Health App Integration' });
    await app.openSignedIn('new@example.com');
    await openAppsAndDevices(app);

    await app.press(connection(app));
    await healthApp.answer('Physical activity', "Don't allow");
    // After a plain refusal the phone can ask again, so no directions are shown.
    await expect(app.page.getByRole('alertdialog')).toBeHidden();

    await app.press(connection(app));
    await healthApp.answer('Physical activity', "Don't ask again");
    await expect(directions).toContainText('physical activity > KELVORA');
    await app.press('OK');
    // After the refusal for good no question comes any more, and each further press leads to the
    // directions.
    await app.press(connection(app));
    await expect(directions).toBeVisible();
    await app.press('Cancel');

    // With the activity allowed, Google Fit is the one question left. Refusing that one gives no
    // directions either.
    await healthApp.set({ activityPermission: 'granted' });
    await app.press(connection(app));
    await healthApp.answer('Google Fit', "Don't allow");
    await expect(app.page.getByRole('alertdialog')).toBeHidden();
    await expect(connection(app)).not.toBeChecked();
    expect(await writes(backEnds)).toEqual([]);
  });

  test('steps count up as they are taken, and wait for the next total to be saved', async ({
    app,
    backEnds,
    healthApp,
    steps,
  }) => {
    await app.openSignedIn('new@example.com');
    await steps.openTracker();
    await app.press(OFFER);
    await connect(app, healthApp, 'android');
    await app.press('Back');
    await steps.shows(WALKED);

    // The 40 steps show at once, as 5,240 of 4,000 or 131%, but cause no request of their own: the
    // saved total stays 5,200.
    await healthApp.walk(40);
    await steps.shows('5,240 /4,000 steps 131% of goal');
    expect(await backEnds.sent('POST motion-log')).toMatchObject([{ total_logged: 5200 }]);
    expect(await backEnds.sent('PATCH motion-log')).toEqual([]);
  });
});
