/*
 * Drives the settings screen: its rows and links in two languages, the sign-in by face, the meal
 * reminders, and a change of language while other screens stay open. The helpers work on a
 * settings screen that is already showing, so openSettings comes before them. What the app asks of
 * the phone is read back from recorded calls, and back-end failures are set up just before the
 * step that should meet them. The tests build on their own earlier steps, so the order within each
 * one matters.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const choice = (app: MemberApp, name: string) => app.page.getByRole('radio', { name });
/**
 * Matches the whole label in either language, so that a test can go back without knowing which one
 * is on.
 */
const goBack = (app: MemberApp) => app.press(/^(Back|Back button|Atrás|Botón Atrás)$/);

/** The calls to a service of the phone, such as "open https://…" for "links". */
const askedOf = ({ page }: MemberApp, service: string) =>
  page.evaluate<string[]>(
    `recordedSdkCalls('${service}').map(({ operation, values }) => [operation, ...values].join(' '))`,
  );

async function openSettings(app: MemberApp) {
  await app.openFromAccount('profile-top-settings');
  await app.element('settings-version').waitFor();
}

async function closeSheet(app: MemberApp) {
  await app.press(app.element('close-button'));
  await app.element('close-button').waitFor({ state: 'hidden' });
  // After the Close button, the app's single-tap lock holds for a second.
  await app.page.clock.fastForward(1000);
}

/**
 * Needs the settings screen in front, and leaves it there with the sheet closed and the tap lock
 * run out.
 */
async function chooseLanguage(app: MemberApp, name: string) {
  await app.press(app.element('settings-language-select-button'));
  await choice(app, name).click();
  await app.element('checkbox').waitFor();
  await closeSheet(app);
}

test.describe('on a phone with Face ID', () => {
  test.use({ biometry: 'FaceID' });

  test('every row leads where it says, in both languages', async ({ app, page, backEnds }) => {
    await app.keepPagesClosed();
    await app.openSignedIn();
    await openSettings(app);

    // The passes depend on each other: the first ends by choosing Español, which the second
    // expects, and the second ends by choosing English. The units go to Metric and then to
    // Imperial, which is what the failed change after the loop must fall back to.
    for (const { code, units, rows, next } of [
      {
        code: 'en',
        units: { choice: 'Metric', shown: 'kg / ml / cm' },
        rows: { security: 'Security', 'apps-and-devices': 'Apps & Devices' },
        next: 'Español',
      },
      {
        code: 'es',
        units: { choice: 'Imperial', shown: 'lbs / oz / pies' },
        rows: { security: 'Seguridad', 'apps-and-devices': 'Aplicaciones y dispositivos' },
        next: 'English',
      },
    ]) {
      await app.press(app.element('settings-UOM-select-button'));
      await choice(app, units.choice).click();
      await closeSheet(app);
      await expect(app.element('settings-UOM-select-button')).toHaveText(units.shown);

      const englishOnly = {
        'dietary-preferences': 'Dietary preferences',
        notifications: 'Notifications',
      };
      // The two titles of englishOnly are expected in English in the Spanish pass too; the other
      // two come from the row of the table.
      for (const [row, title] of Object.entries({ ...englishOnly, ...rows })) {
        await app.press(app.element(`settings-${row}`));
        await app.element('settings-version').waitFor({ state: 'hidden' });
        await expect(app.heading(title)).toBeVisible();
        await goBack(app);
        // The next row can be pressed only when settings is back, and its heading also shows that
        // the language still holds.
        await app.heading(code === 'en' ? 'Settings' : 'Configuración').waitFor();
      }

      const shop = `open http://localhost:8090/shop/us/${code}`;
      // The list of recorded calls grows through both passes, so only its newest entry tells where
      // the latest press led. It is polled because the call may be recorded a moment after the
      // press.
      const lastLink = async () => (await askedOf(app, 'links')).at(-1);
      await app.press(app.element('settings-privacy-policy'));
      await expect.poll(lastLink).toBe(`${shop}/privacy-policy`);
      await app.press(app.element('settings-terms'));
      await expect.poll(lastLink).toBe(`${shop}/terms-conditions`);
      await app.press(app.element('settings-privacy-preference-center'));
      await expect(app.element('settings-version')).toContainText(/\d+\.\d+\.\d+\.\d+$/);

      await app.press(app.element('settings-language-select-button'));
      await page.getByRole('link', { name: 'Terms and Conditions' }).click();
      // The ending "#tcos" tells this link of the language sheet from the one behind the terms
      // row, which opens the same page without it.
      await expect.poll(lastLink).toBe(`${shop}/terms-conditions#tcos`);
      await choice(app, next).click();
      await closeSheet(app);
      await expect(app.element('settings-language-select-button')).toHaveText(next);
    }

    const consent = await askedOf(app, 'consent');
    // One call for each language.
    expect(consent.filter((call) => call === 'showPreferenceCenter')).toHaveLength(2);

    await backEnds.failOnce('PATCH user');
    await app.press(app.element('settings-UOM-select-button'));
    await choice(app, 'Metric').click();
    await app.closeFailure();
    // A change that the back end refused must be undone on the sheet, which still shows the units
    // of the second pass.
    await expect(choice(app, 'Imperial')).toBeChecked();
  });

  test('the sign-in by face is switched off, and on again once she is recognised', async ({
    app,
    page,
  }) => {
    const faceId = page.getByRole('switch', { name: 'Use Face ID' });
    const openSecurity = async () => {
      await openSettings(app);
      await app.press('Manage security preferences');
    };
    // Goes from the security screen through settings. Waiting for the switch to go keeps the
    // second press from landing on the screen that is being left.
    const signOut = async () => {
      await goBack(app);
      await faceId.waitFor({ state: 'hidden' });
      await goBack(app);
      await app.signOut();
    };

    await app.signIn();
    await app.answerPhone('Recognised');
    await openSecurity();
    await expect(faceId).toBeChecked();
    await faceId.click();
    await expect(faceId).not.toBeChecked();
    await signOut();
    // With the switch off, the button no longer signs her in by face, so the password has to be
    // given.
    await app.press('FACE ID');
    await app.fillLogin();
    await openSecurity();
    // Signing in with the password must not bring up the question about Face ID again, or the
    // choice to switch it off would be undone.
    await expect(page.getByRole('alertdialog')).toBeHidden();

    // The check at the top of each pass covers the answer before it: after "Cancel" and "Not
    // recognised" the switch is still off. "Recognised" must come last, as the check after the
    // loop expects it on.
    for (const answer of ['Cancel', 'Not recognised', 'Recognised']) {
      await expect(faceId).not.toBeChecked();
      await faceId.click();
      await app.answerPhone(answer);
    }
    await expect(faceId).toBeChecked();
    await signOut();
    await app.press('FACE ID');
    await app.answerPhone('Recognised');
    await expect(page.getByText('Welcome Ana')).toBeVisible();
  });
});

test('meal reminders with the phone’s permission, without it, and with a back end that is down', async ({
  app,
  page,
  backEnds,
}) => {
  const reminders = app.element('meal-tracker-notifications-switch').getByRole('switch');
  // Closing the meal time without setting one must leave the reminders on. The second press closes
  // what lies beneath it, and the switch is read after that.
  const switchOn = async () => {
    await reminders.click();
    await app.heading('Set first meal time').waitFor();
    await app.press('Close');
    await app.heading('Set first meal time').waitFor({ state: 'hidden' });
    await app.press(/^(Close|Back)/);
    await expect(reminders).toBeChecked();
  };
  await app.openSignedIn();
  await openSettings(app);
  await app.press('Notifications');

  await switchOn();
  // While the phone allows notifications, there is no reason to send the member to its settings.
  expect(await askedOf(app, 'links')).toEqual([]);

  await backEnds.failOnce('PATCH user');
  await reminders.click();
  await app.closeFailure();
  await expect(reminders).toBeChecked();
  await reminders.click();
  await expect(reminders).not.toBeChecked();

  // Changes the permission in the middle of the test. The reminders can still be switched on, but
  // the app now opens the phone's settings as well.
  await page.evaluate(() => localStorage.setItem('pushPermission', 'DENIED'));
  await switchOn();
  expect(await askedOf(app, 'links')).toEqual(['openSettings']);
  // In order: switched on, the switching off that failed, the one that worked, and switched on
  // without permission. The failed request counts too, hence two false in a row.
  expect(await backEnds.requests('PATCH user')).toMatchObject(
    [true, false, false, true].map((isOn) => ({ body: { meal_notifications_enabled: isOn } })),
  );
});

/** Every text and accessibility label, including those of tabs and screens that are open but out of sight. */
function allWords(app: MemberApp): Promise<string[]> {
  // Runs in the page. Child nodes that are elements have a null value, and the empty array that
  // replaces null or blank text vanishes in flatMap, so only real texts come back.
  return app.page.evaluate(() => {
    const words = Array.from(document.querySelectorAll('#root *')).flatMap((element) => [
      element.getAttribute('aria-label'),
      ...Array.from(element.childNodes, (node) => node.nodeValue),
    ]);
    // Skip cooking times: they are the same in both languages, and lists render more or fewer of them.
    return words.flatMap((word) => word?.trim() || []).filter((word) => !/^\d+ min$/.test(word));
  });
}

test('after a change of language all that is open reads as if it had been opened in it', async ({
  app,
  recipes,
  backEnds,
}) => {
  // Leaves My Journey, two tabs and a list of recipes open behind settings, so that a change of
  // language has screens out of sight to reach.
  const openEverything = async (texts: { chip: string; recipe: string }) => {
    await app.openMyJourney();
    await app.openTab('Auralis');
    await app.openTab('Verdalo');
    await app.press(texts.chip);
    await recipes.card(texts.recipe, recipes.list).waitFor();
    await openSettings(app);
  };
  // Polls, since the open screens may take a while to change, and compares whole texts, not parts
  // of them.
  const expectNoneOf = (words: string[]) =>
    expect
      .poll(async () => (await allWords(app)).filter((word) => words.includes(word)))
      .toEqual([]);

  await app.openSignedIn();
  await openEverything({ chip: 'Broccoli', recipe: 'Beef and Broccoli' });
  const english = await allWords(app);

  await backEnds.failOnce('PUT user/preferences');
  await app.press(app.element('settings-language-select-button'));
  await choice(app, 'Español').click();
  await app.closeFailure();
  await expect(choice(app, 'English')).toBeChecked();
  await closeSheet(app);
  // After the failed change each earlier text must still be there; additional ones are allowed.
  expect(await allWords(app)).toEqual(expect.arrayContaining(english));

  await chooseLanguage(app, 'Español');
  await expect.poll(() => allWords(app)).toContain('Res con brócoli');
  const changed = await allWords(app);

  // Starting again in Spanish gives the texts to compare with. A text that is English and was
  // still there after the change is a leftover, unless the fresh start shows it too, as it does
  // with names that are the same in both languages.
  await app.open();
  await openEverything({ chip: 'Brócoli', recipe: 'Res con brócoli' });
  const spanish = await allWords(app);
  expect(changed.filter((word) => english.includes(word) && !spanish.includes(word))).toEqual([]);

  await chooseLanguage(app, 'English');
  // On the way back, texts that belong to Spanish alone must go, while shared ones may stay.
  await expectNoneOf(spanish.filter((word) => !english.includes(word)));

  // Open a collection that is only on the last page of the list.
  await app.openTab('Verdalo');
  await recipes.goBack();
  await app.press(app.element('collections-view-all'));
  await recipes.collectionsToTheEnd();
  await app.press(app.element('on-the-grill-view-all'));
  // Settings is still open on this tab, as chooseLanguage needs, and the collection stays open on
  // the other.
  await app.openTab('Profile');
  await chooseLanguage(app, 'Español');
  await app.openTab('Verdalo');
  await expect(app.heading('A la parrilla')).toBeVisible();
  await expect(recipes.card('Souvlaki de pollo', recipes.list)).toBeVisible();
});
