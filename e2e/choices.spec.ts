/*
 * Sets a member's meal plan, health conditions and dietary preferences, and checks how they are
 * stored, translated and kept when requests fail. A plan is a radio card that is stored on the way
 * back to My Journey, while conditions and preferences are checkboxes with a Save button. The
 * helpers find these controls, compare the ticks and save them. Two tests open the app anew, to
 * tell stored choices from those merely shown.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const box = ({ page }: MemberApp, name: string) =>
  page.getByRole('checkbox', { name, exact: true });
const card = ({ page }: MemberApp, name: RegExp) => page.getByRole('radio', { name });

async function expectTicked(app: MemberApp, names: string[]) {
  // Waits for the first box, because an empty list of names would match at once on a screen that
  // is still loading.
  await app.page.getByRole('checkbox').first().waitFor();
  const ticked = app.page.getByRole('checkbox', { checked: true });
  await expect(ticked).toHaveText(names.map((name) => new RegExp(`^${name}`)));
}

async function save(app: MemberApp, presses: string[]) {
  // Each click toggles, so a name that is already ticked gets unticked. With no names, the ticks
  // are saved as they stand.
  for (const name of presses) await box(app, name).click();
  await app.press('Save');
  await app.button('Save').waitFor({ state: 'hidden' });
}

test('a new member chooses her plan, and changes to a specialty plan', async ({ app, page }) => {
  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  await app.press(/^Select your plan/);
  await card(app, /^4 & 2 & 1 Plan/).click();
  await app.press('Back');

  await app.press(/^4 & 2 & 1 Plan/);
  await expect(card(app, /^4 & 2 & 1 Plan/)).toBeChecked();
  await expect(card(app, /Teen Girls/)).toBeHidden();
  await app.press('Specialty plans');
  await card(app, /^KELVORA for Teen Girls/).click();
  // Here the browser's Back takes the place of the app's and must keep the choice too. A single
  // step leads from the specialty plans to My Journey.
  await page.goBack();
  await expect(app.button(/^KELVORA for Teen Girls/)).toBeVisible();

  await app.open();
  await app.openMyJourney();
  await expect(app.button(/^KELVORA for Teen Girls/)).toBeVisible();
});

test("plans that don't load are asked for again, and a failed change leaves the plan", async ({
  app,
  backEnds,
}) => {
  await backEnds.failOnce('GET mealPlans');
  await backEnds.fail('PUT journeyProfile/mealPlan');
  await app.openSignedIn();
  await app.openMyJourney();
  await app.press(/^5 & 1 Plan/);
  await app.closeFailure();
  await app.press('Try again');

  await card(app, /^No plan/).click();
  await app.press('Back');
  await app.closeFailure();
  await expect(app.button(/^5 & 1 Plan/)).toBeVisible();
});

/**
 * The kept list follows from the two before it: Sleep apnea and Gout are ticked first, then
 * pressing Gout unticks it and Diabetes is added. It is written in the order of the screen, not of
 * the presses. The anas list holds what another member has stored already.
 */
const choices = [
  {
    screen: 'Health conditions',
    first: ['Sleep apnea', 'Gout'],
    second: ['Gout', 'Diabetes'],
    kept: ['Diabetes', 'Sleep apnea'],
    anas: [],
  },
  {
    screen: 'Dietary preferences',
    first: ['Tree nuts', 'Vegan'],
    second: ['Vegan', 'Halal'],
    kept: ['Halal', 'Tree nuts'],
    anas: ['Pescatarian', 'Peanuts'],
  },
];

test('conditions and preferences are set, changed, there after the next start, and only for her', async ({
  app,
}) => {
  const expectChoices = async (whose: 'kept' | 'anas') => {
    await app.openMyJourney();
    for (const choice of choices) {
      await app.press(choice.screen);
      await expectTicked(app, choice[whose]);
      await app.press('Back');
    }
  };

  await app.openSignedIn('new@example.com');
  await app.openMyJourney();
  for (const { screen, first, second } of choices) {
    await app.press(screen);
    await expectTicked(app, []);
    await expect(app.button('Save')).toBeDisabled();
    await save(app, first);
    await app.press(screen);
    await save(app, second);
  }

  await app.open();
  await expectChoices('kept');
  await app.signOut();
  await app.fillLogin();
  await expectChoices('anas');
});

test('preferences are ticked only over the saved ones, and the ticks outlast failed saves', async ({
  app,
  backEnds,
  page,
}) => {
  const expectNothingToTick = async () => {
    await app.closeFailure();
    await expect(page.getByRole('checkbox')).toHaveCount(0);
    await expect(app.button('Save')).toBeDisabled();
  };
  await app.openSignedIn();
  await app.openMyJourney();
  // The boxes need two answers, and either can fail. A save sends both lists in full, so ticks
  // made without the stored ones would leave those out.
  await backEnds.failOnce('GET healthy-habits/health-profile');
  await app.press('Dietary preferences');
  await expectNothingToTick();
  await backEnds.failOnce('GET /healthprofile');
  await app.press('Try again');
  await expectNothingToTick();
  await app.press('Try again');
  await expectTicked(app, ['Pescatarian', 'Peanuts']);

  await box(app, 'Eggs').click();
  // A failure can also come in the body of an answer with status 200. Both kinds must be told and
  // must leave the ticks alone.
  for (const fault of [{ status: 500 }, { status: 200, body: { errorCode: 500 } }]) {
    await backEnds.failOnce('POST healthprofile/create', fault);
    await app.press('Save');
    await app.closeFailure();
    await expectTicked(app, ['Pescatarian', 'Eggs', 'Peanuts']);
  }
  await save(app, []);
  const saves = await backEnds.requests('POST healthprofile/create');
  expect(saves.at(-1)?.body).toEqual({ avoidances: [25, 21], dietary_preferences: [13] });
});

test('in Spanish the plans are translated, and the conditions stay English', async ({ app }) => {
  await app.preferLanguage('es');
  await app.openSignedIn();
  await app.openMyJourney();
  await app.press(/^Plan 5 y 1/);
  await app.press('Planes especializados');
  await card(app, /^KELVORA para chicas/).click();
  await app.press('Atrás');
  await expect(app.button(/^KELVORA para chicas/)).toBeVisible();

  await app.press('Health conditions');
  // Gout is still found by its English name, while the button below is in Spanish.
  await box(app, 'Gout').click();
  await expect(app.button('Guardar')).toBeEnabled();
});
