/*
 * Changes the settings of the meal and water trackers and follows the effect to the tiles on
 * Today, over a new start and past failures of the back end. The helpers find a setting by the
 * value it shows at the moment, so a test names the old value to open a sheet and the new one to
 * check it. That makes the order of the changes part of the test: once a value has changed, its
 * old name no longer finds the setting.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

/** By how many rows to turn each wheel. The keys are the titles of the wheels' selected rows. */
type Turns = Record<string, number>;

/** The name of the setting that has this value. */
const settingWith = (value: string) => new RegExp(` ${value}$`);

/** Opens the sheet of the setting with this value, turns its wheels and saves. */
async function changeSetting(app: MemberApp, value: string, turns: Turns) {
  // The pattern wants a space before the value and nothing after it, so "6 Meals" doesn't find "16
  // Meals". With empty turns, the sheet is opened and saved as it is.
  await app.press(settingWith(value));
  for (const [title, rows] of Object.entries(turns)) await app.turnWheel(title, rows);
  await saveSheet(app);
}

async function saveSheet(app: MemberApp) {
  await app.press('Save');
  // Waits until the sheet has closed, so that the next press doesn't meet it. It closes after a
  // refused change too, so this says nothing about success.
  await app.button('Save').waitFor({ state: 'hidden' });
}

const changeWaterGoal = (app: MemberApp, value: string, goal: string) =>
  app.fillSheet(settingWith(value), 'Edit water goal', goal);

/**
 * The digit in the pattern is the start of the count, as in "1/4", which tells the tile from other
 * buttons about meals. While the tracker is off, the caller passes the invitation instead.
 */
async function openMealSettings(app: MemberApp, tile: RegExp = /^Meal tracking \d/) {
  await app.press(tile);
  await app.press('Meal settings');
}

async function openWaterSettings(app: MemberApp, tile: string | RegExp = 'Hydration tracking') {
  await app.press(tile);
  await app.press(app.page.getByRole('link', { name: 'Hydration settings' }));
}

/**
 * The name says what a press would do: a tracker that is on has a switch named "Disable …", and
 * that switch is checked.
 */
const switchNamed = ({ page }: MemberApp, name: string) => page.getByRole('switch', { name });

test('the next meal times follow the goal, the interval and the first meal time', async ({
  app,
  meals,
}) => {
  await app.openSignedIn();
  await openMealSettings(app);
  await changeSetting(app, '6 Meals', { '6 Meals': -2 });
  // One row is one hour on the first wheel and five minutes on the second: 2 + 1 is 3 hrs, and 30
  // - 5 × 5 is 5 min. On the next sheet, 13 rows make 13 minutes.
  await changeSetting(app, '2 hrs 30 min', { '2 hrs': 1, '30 min': -5 });
  await changeSetting(app, '7:00 AM', { 7: 1, '00': 13 });
  for (const value of ['4 Meals', '3 hrs 5 min', '8:13 AM']) {
    await expect(app.button(settingWith(value))).toBeVisible();
  }

  await app.press('Back');
  // Without a logged meal, just the first time is known; the others wait for a meal to count from.
  // `rowTexts` gives the rows of one moment, so it's polled until they are right.
  await expect.poll(() => meals.rowTexts()).toEqual(['8:13 AM', '--', '--', '--']);

  // 10:05, and then every 185 minutes.
  await meals.passMinutes(5);
  await app.press(meals.rows.first());
  await meals.fill({ kinds: ['Zestlet'] });
  await meals.save();
  // The later times count from the meal that was really logged and no longer from 8:13: 10:05 plus
  // 3 hrs 5 min is 1:10 PM, and so on.
  await expect
    .poll(() => meals.rowTexts())
    .toEqual(['10:05 AM Zestlet', '1:10 PM', '4:15 PM', '7:20 PM']);

  await app.open();
  await expect(meals.headerOnToday).toContainText('1/4');
  await expect.poll(() => meals.rowTexts()).toEqual(['10:05 AM Zestlet', 'Next meal: 1:10 PM']);
});

test('what the back end fails to change of the meal settings stays, and changes at the next try', async ({
  app,
  backEnds,
  meals,
}) => {
  // `turns` is the change that gets refused, `again` is what the second try still has to turn, and
  // `changed` is the value after it. The number of meals needs its turn anew, since its wheel is
  // back at 6 when the sheet reopens.
  const settings: { value: string; turns: Turns; again: Turns; changed: string }[] = [
    { value: '6 Meals', turns: { '6 Meals': 2 }, again: { '6 Meals': 2 }, changed: '8 Meals' },
    // After the failure, these two reopen with their wheels where the member left them.
    { value: '2 hrs 30 min', turns: { '2 hrs': -1 }, again: {}, changed: '1 hr 30 min' },
    { value: '7:00 AM', turns: { AM: 1 }, again: {}, changed: '7:00 PM' },
  ];
  await app.openSignedIn();
  await openMealSettings(app);
  for (const { value, turns, again, changed } of settings) {
    // Armed anew for each setting, as it's used up by the first save. The second save then goes
    // through.
    await backEnds.failOnce('PATCH meal-profile');
    await changeSetting(app, value, turns);
    await app.closeFailure();
    await changeSetting(app, value, again);
    await expect(app.button(settingWith(changed))).toBeVisible();
  }

  await backEnds.fail('PATCH meal-profile');
  await switchNamed(app, 'Disable meal tracking').click();
  await app.closeFailure();
  // The switch leads back to Today before the back end has answered, so the way to the settings
  // starts there. Finding the tile and not the invitation already shows that the tracker is still
  // on.
  await app.press(meals.headerOnToday);
  await app.press('Meal settings');
  await expect(switchNamed(app, 'Disable meal tracking')).toBeChecked();
});

test('a water goal in ounces moves the tile, and reads in litres after a change of units', async ({
  app,
  backEnds,
  water,
}) => {
  await app.openSignedIn();
  await app.press('16 oz');
  await openWaterSettings(app);
  await backEnds.failOnce('PATCH water-profile');
  await changeWaterGoal(app, '64 ounces', '80');
  await app.closeFailure();

  // Opening the sheet by "64 ounces" again also checks that the refused goal of 80 left the old
  // one in place.
  await changeWaterGoal(app, '64 ounces', '80');
  await expect(app.button(settingWith('80 ounces'))).toBeVisible();
  await app.open();
  // 16 of 80 ounces are 20%, and the 64 remaining are 80 - 16, not the old goal.
  await water.shows('16 oz, 64 oz remaining, 20% of goal');

  // 80 oz of 29.5735 mL are 2365.9 mL.
  await openWaterSettings(app);
  await app.press(settingWith('lbs / oz / ft'));
  await app.press(app.page.getByRole('radio', { name: /kg/ }));
  await expect(app.element('water-settings-goal-link')).toHaveText('2.37 liters');
});

test('a water goal in millilitres moves the tile', async ({ app, water }) => {
  await app.openSignedIn('mei@example.com');
  await app.press('250 mL');
  await openWaterSettings(app);
  // The goal reads in litres, but the new one is typed in millilitres. Below a litre it reads in
  // millilitres as well, and the 250 mL already drunk are a third of it.
  await changeWaterGoal(app, '2.01 liters', '750');
  await expect(app.button(settingWith('750 milliliters'))).toBeVisible();

  await app.open();
  await water.shows('250 mL, 500 mL remaining, 33% of goal');
});

for (const { habit, openSettings, tile, invitation } of [
  {
    habit: 'meal',
    openSettings: openMealSettings,
    tile: /^Meal tracking \d/,
    invitation: /Track your meals!/,
  },
  {
    habit: 'water',
    openSettings: openWaterSettings,
    tile: /^Hydration tracking$/,
    invitation: /Start tracking your water!/,
  },
]) {
  test(`the ${habit} tracker is switched off and on again, and stays so over a new start`, async ({
    app,
  }) => {
    // Looks at Today twice: right after the switch, and after a new start, when the page no longer
    // has its own memory of the press. The absent tile is checked last, once the other one is
    // there, because a page still loading would pass that check too.
    const expectOnToday = async (present: RegExp, absent: RegExp) => {
      await expect(app.button(present)).toBeVisible();
      await app.open();
      await expect(app.button(present)).toBeVisible();
      await expect(app.button(absent)).toBeHidden();
    };

    await app.openSignedIn();
    await openSettings(app, tile);
    await switchNamed(app, `Disable ${habit} tracking`).click();
    await expectOnToday(invitation, tile);

    // With the tracker off, the invitation is the way to the same settings.
    await openSettings(app, invitation);
    await switchNamed(app, `Enable ${habit} tracking`).click();
    await expectOnToday(tile, invitation);
  });
}

test('the water tracker is switched off without the back end', async ({ app, backEnds }) => {
  await app.openSignedIn();
  await openWaterSettings(app);
  // The settings need their data first. With the failure armed before they arrived, the page would
  // fail to load, and the switch wouldn't be tested.
  await app.button(settingWith('64 ounces')).waitFor();
  await backEnds.fail('GET water');
  await switchNamed(app, 'Disable water tracking').click();
  // No water data can be fetched now, so the goal in the invitation has to come from what was
  // loaded before.
  await expect(app.button(/Start tracking your water!/)).toContainText('64 oz');
});

test('reminders lead to the first meal time, and their switch goes back when the back end fails', async ({
  app,
  backEnds,
  meals,
}) => {
  await app.openSignedIn('new@example.com');
  await app.press(meals.headerOnToday);
  await app.press(/^(New )?Get meal reminder notifications/);
  await switchNamed(app, 'Enable Notifications').click();

  // A newcomer has no first meal time yet, so switching reminders on asks for one. The wheel
  // starts at 1, and five rows on is 6.
  await app.heading('Set first meal time').waitFor();
  await app.turnWheel('1', 5);
  await saveSheet(app);
  await expect(app.button(settingWith('6:00 AM'))).toBeVisible();
  // One request carries both the time and the consent. The chosen 6:00 AM is sent as 06:00 with a
  // Z, without a shift between time zones.
  expect(await backEnds.requests('PATCH meal-profile')).toMatchObject([
    { body: { first_meal_time: '2026-03-12T06:00:00Z', opt_in: true } },
  ]);

  // Switching the reminders off is saved with the user, not with the meal profile, so this is the
  // request that has to fail.
  await backEnds.fail('PATCH user');
  await switchNamed(app, 'Disable meal tracker notifications').click();
  await app.closeFailure();
  await expect(switchNamed(app, 'Disable meal tracker notifications')).toBeChecked();
});
