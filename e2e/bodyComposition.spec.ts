/*
 * Tests the histories of body fat, lean mass and BMI: what a member may enter, how it is listed,
 * rated and sent, and what happens on a failure. The tests open a history, add or change entries
 * in its form, and compare the rows, the rating bands and the requests that the back end received.
 * Their dates assume that today is March 12, 2026, the day a new entry gets unless another is
 * picked. Members differ in unit, age and stored entries, so the expected numbers belong to the
 * one signed in.
 */
import { FAILED, TAKEN } from './EntryForm';
import { expect, test } from './fixtures';

/**
 * The fat values lie near the edges of the ranges. For the woman, 34 ends one range and begins the
 * next, yet counts as normal, while 34.1 is high. The man's ranges leave a gap between 20 and 22,
 * where 21 is marked as both normal and high. Each tooMuch is the first value with one decimal
 * above the limit, and 66,4 with a comma must arrive as the number 66.4.
 */
const members = [
  {
    who: 'a woman of 40, in pounds',
    email: 'ana@example.com',
    ranges: ['< 23%', '23 - 34%', '34 - 40%', '> 40%'],
    fat: [
      { value: '22.9', bands: ['low'] },
      { value: '34', bands: ['normal'] },
      { value: '34.1', bands: ['high'] },
    ],
    lean: { tooMuch: '275.1', limit: '275', value: '120.5', shown: '120.5 lbs' },
    sent: { value: 120.5, is_imperial: true },
  },
  {
    who: 'a man of 47, in kilograms',
    email: 'ho@example.com',
    ranges: ['< 11%', '11 - 20%', '22 - 25%', '> 28%'],
    fat: [
      { value: '22.9', bands: ['high'] },
      { value: '21', bands: ['normal', 'high'] },
      { value: '11.1', bands: ['normal'] },
    ],
    lean: { tooMuch: '124.8', limit: '124.75', value: '66,4', shown: '66.4 kg' },
    sent: { value: 66.4, is_imperial: false },
  },
];

for (const { who, email, ranges, fat, lean, sent } of members) {
  test(`body fat and lean mass of ${who}`, async ({
    app,
    page,
    backEnds,
    bodyComposition: body,
  }) => {
    await app.openSignedIn(email);
    const fatForm = await body.open('Body fat %');
    for (const range of ranges) await expect(app.text(range)).toBeVisible();

    for (const [step, { value, bands }] of fat.entries()) {
      // The first value makes today's entry. The others rewrite it through the top row, as a
      // second entry for the same day would be turned down.
      await app.press(step === 0 ? 'Add New Entry' : body.rows.first());
      await fatForm.retype(value);
      await app.press('Save');
      await body.lists(`${value}%, March 12, 2026`);
      await expect(app.text(`Current body fat percentage: ${value}%`)).toBeVisible();
      await expect(body.bands).toHaveText(bands);
    }

    await app.press(page.getByRole('tab', { name: 'Lean body mass' }));
    const leanForm = body.form('Lean mass');
    await app.press('Add New Entry');
    await leanForm.value.fill(lean.tooMuch);
    await expect(app.text(`Invalid entry: maximum ${lean.limit}`)).toBeVisible();
    await expect(app.button('Save')).toBeDisabled();
    await leanForm.value.fill(lean.value);
    await app.press('Save');
    await body.lists(`${lean.shown}, March 12, 2026`);
    // An array in toMatchObject must match in length, so this also proves that the value above the
    // limit was never sent. The number goes out in the member's own unit, and is_imperial tells
    // which.
    expect(await backEnds.requests('POST lean-mass')).toMatchObject([
      { body: { log_date: '2026-03-12', source: 'manual', ...sent } },
    ]);

    await app.press('Back');
    await expect(body.box('Lean mass')).toHaveAccessibleName(`Lean mass: ${lean.shown}`);
  });
}

test('a new BMI begins as that of the newest weight', async ({
  app,
  bodyComposition: body,
  weight,
}) => {
  await app.openSignedIn('mei@example.com');
  await weight.openLog();
  // Logged first, so that the newest weight differs from the earlier one: the 62.9 kg that
  // e2e/energy.spec.ts lists for her would give 24.6.
  await weight.form.log('66');
  await app.press('Back');
  const form = await body.open('BMI');
  await app.press('Add New Entry');
  // 66 kg / (1.6 m)² = 25.78
  await expect(form.value).toHaveValue('25.8');
  await app.press('Save');
  await body.lists('25.8, March 12, 2026', '24.4, March 11, 2026');
  await expect(body.bands).toHaveText(['high']);
});

test('also for a member who comes from Today a new BMI begins as that of the newest weight', async ({
  app,
  backEnds,
  bodyComposition: body,
  page,
}) => {
  await app.openSignedIn();
  // No banner shows this failure. The next visit loads the weights again.
  await backEnds.failOnce('GET weight-logs');
  await app.press('Track your body composition');
  await app.press('Add New Entry');
  // With no weight to reckon from, the form still opens, its field empty.
  await expect(body.form('BMI').value).toHaveValue('');
  await page.goBack();
  await app.press('Add New Entry');
  // 82.42 kg / (1.68 m)² = 29.2
  await expect(body.form('BMI').value).toHaveValue('29.2');
});

test("a new member's first entry, and its deletion", async ({ app, bodyComposition: body }) => {
  await app.openSignedIn('new@example.com');
  const form = await body.open('BMI');
  await expect(app.text('Nothing to see here...')).toBeVisible();
  await app.press('Add New Entry');
  await expect(form.value).toBeEmpty();
  await form.value.fill('18.4');
  await app.press('Save');
  await expect(body.bands).toHaveText(['low']);

  await app.press('18.4, March 12, 2026');
  await app.press('Delete entry');
  await expect(app.text('Nothing to see here...')).toBeVisible();
  await app.press('Back');
  await expect(body.box('BMI')).toHaveAccessibleName('BMI: --');
});

// Ana has an entry for each Wednesday of a year: 33 % yesterday, and 0.1 points more for each week before.

test('a year of history comes page by page; entries are moved and deleted', async ({
  app,
  backEnds,
  bodyComposition: body,
}) => {
  await app.openSignedIn();
  await body.open('Body fat %');
  await body.openHistory();

  await app.press('33.1%, March 4, 2026');
  // Save stays disabled until something in the entry has changed.
  await expect(app.button('Save')).toBeDisabled();
  await app.pickDate('Thursday, March 5, 2026');
  await app.press('Save');
  await body.lists('33%, March 11, 2026', '33.1%, March 5, 2026', '33.2%, February 25, 2026');

  await app.press('33%, March 11, 2026');
  await app.press('Delete entry');
  await body.lists('33.1%, March 5, 2026');

  // This entry lies 51 weeks before March 11, 2026: 33 + 5.1 = 38.1.
  await body.scrollTo('38.1%, March 19, 2025');
  const requests = await backEnds.requests('GET fat-percentage');
  // A page has 20 rows, and the cursor is the date of the last row loaded. With March 11 deleted,
  // the first page runs from March 5 down to October 22, the second to June 4, and the third
  // reaches March 19. First pages are asked for without a cursor, and the empty array makes
  // flatMap drop them.
  expect(requests.flatMap(({ query }) => query.cursor ?? [])).toEqual(['2025-10-22', '2025-06-04']);

  await body.scrollToTop();
  await app.pull(body.rows.first());
  // Pulling down starts over with the first page, so the rows of the later pages are gone.
  await expect(body.rows).toHaveCount(20);

  await app.press('Back');
  await expect(app.text('Current body fat percentage: 33.1%')).toBeVisible();
});

test('a day that has an entry already', async ({ app, bodyComposition: body }) => {
  await app.openSignedIn();
  const form = await body.open('Body fat %');
  await form.enter('30', 'Wednesday, March 4, 2026');
  await expect(app.text(TAKEN)).toBeVisible();

  // Picking the taken day again keeps the message and leaves Save disabled, until another day is
  // picked.
  await app.pickDate('Wednesday, March 4, 2026');
  await expect(app.text(TAKEN)).toBeVisible();
  await expect(app.button('Save')).toBeDisabled();
  await app.pickDate('Friday, March 6, 2026');
  await app.press('Save');
  await body.lists('33%, March 11, 2026', '30%, March 6, 2026', '33.1%, March 4, 2026');

  await app.press('30%, March 6, 2026');
  await app.pickDate('Wednesday, March 11, 2026');
  await app.press('Save');
  await expect(app.text(TAKEN)).toBeVisible();
  await app.press('Close');
  // The next form must start afresh: neither the value nor the message of the closed one may
  // linger.
  await app.press('Add New Entry');
  await expect(form.value).toBeEmpty();
  await expect(app.text(TAKEN)).toBeHidden();
});

test('the back end fails at a save, a delete and a further page', async ({
  app,
  backEnds,
  bodyComposition: body,
}) => {
  const failOnce = (method: string) => backEnds.failOnce(`${method} fat-percentage`);
  await app.openSignedIn();
  const form = await body.open('Body fat %');
  await body.openHistory();

  await failOnce('POST');
  await form.enter('32.5');
  await expect(app.text(FAILED)).toBeVisible();
  // The form stays open with its value, so pressing Save again is enough.
  await app.press('Save');
  await body.lists('32.5%, March 12, 2026', '33%, March 11, 2026');

  await failOnce('DELETE');
  await app.press('32.5%, March 12, 2026');
  await app.press('Delete entry');
  await app.closeFailure();
  await body.lists('32.5%, March 12, 2026');

  await failOnce('GET');
  await app.scrollTo(app.failure, app.element('body-log-list'));
  await app.closeFailure();
  const requests = await backEnds.requests('GET fat-percentage');
  // The new entry of March 12 takes one of the 20 places on the first page, which therefore ends
  // at November 5. The page that failed begins with October 29, the row looked for at the end.
  expect(requests.at(-1)?.query).toEqual({ cursor: '2025-11-05' });
  await body.scrollToTop();
  await expect(body.rows.first()).toBeInViewport();
  await body.scrollTo('34.9%, October 29, 2025');
});

test('lean mass from Apple Health is only shown, and deleted after a question', async ({
  app,
  bodyComposition: body,
  page,
  backEnds,
}) => {
  const { oktaToken } = await backEnds.tokens('mei@example.com');
  // Sent straight to the back end, and before signing in, so that the app finds the entry when it
  // loads the history.
  await page.request.post(`${backEnds.root}/health-profile/bodycomposition/lean-mass/sync/apple`, {
    headers: { Authorization: `token ${oktaToken}` },
    data: [{ entryDateAndTime: '2026-03-12', value: 93, source: 'apple_health', isImperial: true }],
  });
  await app.openSignedIn('mei@example.com');
  const form = await body.open('Lean mass');
  // 93 lb × 0.45359237 = 42.184 kg
  await app.press('42.18 kg, March 12, 2026');
  await expect(app.text('Apple Health')).toBeVisible();
  await expect(form.value).toBeHidden();

  await app.press('Delete entry');
  await app.press('Cancel');
  await expect(app.text('Delete synced entry?')).toBeHidden();
  expect(await backEnds.requests('DELETE')).toEqual([]);
  await app.press('Delete entry');
  // Searched within the dialog, because the button that opened it has the same name.
  await app.press(page.getByRole('dialog').getByRole('button', { name: 'Delete entry' }));
  await body.lists('41.9 kg, March 11, 2026');
});

// The number in offers is the expected count of each sync offer, so 0 checks that Android shows
// none. With as const, phone keeps a literal type instead of string.
for (const { phone, hint, offers } of [
  { phone: 'ios', hint: 'Add a new entry or sync with your health apps', offers: 1 },
  { phone: 'android', hint: 'Add a new entry', offers: 0 },
] as const) {
  test.describe(`on ${phone}`, () => {
    test.use({ phone });

    test('only an iPhone offers its health app; a part leaves the tile', async ({
      app,
      bodyComposition: body,
      page,
    }) => {
      await app.openSignedIn('new@example.com');
      await body.open('Lean mass');
      await expect(app.text(`${hint} to track your lean mass`)).toBeVisible();
      await expect(app.text('Sync with your health apps')).toHaveCount(offers);

      await app.press(app.element('body-composition-settings-button'));
      await app.press(page.getByRole('switch', { name: 'Enable Lean body mass' }));
      await expect(app.text('Sync your wearables and health apps!')).toHaveCount(offers);
      // Several screens can be in the page at once, each with its back button. The last one
      // belongs to the screen on top.
      await app.press(app.element('navbar-back-button').last());
      await expect(app.text('Body composition settings')).toBeHidden();
      await app.press(app.element('navbar-back-button').last());
      // Waiting for the BMI tile first makes sure that the tiles are there, or the missing lean
      // mass would prove nothing.
      await expect(body.box('BMI')).toBeVisible();
      await expect(body.box('Lean mass')).toBeHidden();
    });
  });
}
