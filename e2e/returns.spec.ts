import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

// Each of these orders has the same three lines that can be returned: 3 × $18.50, 2 × $21.50 and 1 × $12.
const WITH_LABEL = '6100012323';
const WITHOUT_LABEL = '6100012322';
const LABEL_FAILS = '6100012321';

const NEW_RETURN = 'RMA100012309';
const SUBMIT = 'POST return/submit';

test.use({ phone: 'android' });

const text = (app: MemberApp, words: string | RegExp) =>
  app.page.getByText(words).filter({ visible: true }).last();
const choice = (app: MemberApp, name: string) => app.page.getByRole('radio', { name });

const twoOfThree = (reasonCode: string) => [
  { seqNumber: 1, qty: 2, reasonCode },
  { seqNumber: 3, qty: 1, reasonCode },
];

/** Chooses two of the three boxes of bars, and the shaker. */
async function chooseItems(app: MemberApp) {
  await app.press(/Start a return/);
  await app.press(app.page.getByRole('checkbox', { name: /lemon/i }));
  await app.press(app.page.getByRole('checkbox', { name: /shaker/i }));
  await app.press('Quantity of items, 3');
  await choice(app, '2').click();
  await app.press('Continue');
}

/** Answers the step's question. Nothing may be preselected from an earlier return. */
async function answer(app: MemberApp, name: string) {
  await expect(choice(app, name)).not.toBeChecked();
  await expect(app.button('Continue')).toBeDisabled();
  await choice(app, name).click({ position: { x: 28, y: 28 } });
  await app.press('Continue');
}

test.beforeEach(async ({ app }) => {
  await app.keepPagesClosed();
  await app.openSignedIn();
});

test('a return with a label fails, is made again and is found in the list', async ({
  app,
  backEnds,
}) => {
  await app.openTab('Auralis');
  await app.press('Returns, tab, 2 of 2');
  await expect(app.element('Returns list. 8 elements')).toBeVisible();
  await app.press('Order history, tab, 1 of 2');
  await app.press(new RegExp(`Order #${WITH_LABEL}`));

  await backEnds.failOnce(SUBMIT);
  await chooseItems(app);
  await answer(app, 'Changed my mind');
  await answer(app, 'Boxless return');
  await app.press('Return 2 items');
  await app.closeFailure();
  await expect(text(app, 'Our Apologies!')).toBeVisible();
  await app.press('Close button');

  await chooseItems(app);
  await answer(app, 'Items arrived damaged');
  await answer(app, 'Print a UPS prepaid label');
  await expect(app.heading('4. Return summary')).toBeVisible();
  await expect(text(app, 'Items arrived damaged')).toBeVisible();
  await expect(text(app, '$37.00')).toBeVisible();
  await expect(text(app, '-$9.00')).toBeVisible();
  await app.press('Return 2 items');

  await expect(app.heading('Return successfully created!')).toBeVisible();
  await expect(text(app, 'ana@example.com')).toBeVisible();
  await app.press('Print return label');
  expect(await app.handedTo('printing')).toEqual([expect.stringContaining(`/${NEW_RETURN}.pdf`)]);
  expect((await backEnds.sent(SUBMIT))[1]).toEqual({
    boxlessReturn: false,
    returnLabelIntegrationCallFailed: false,
    returnEligibleForLabel: true,
    returnAuthLines: twoOfThree('DAMAGED'),
  });

  await app.scrollTo(app.button('Back to Order Details'), text(app, 'ana@example.com'));
  await app.press('Back to Order Details');
  await expect(app.button(/Start a return/)).toBeVisible();
  expect(await backEnds.requests(`GET user/order/${WITH_LABEL}`)).toMatchObject([
    {},
    { path: expect.stringMatching(/initiate$/) },
    { path: expect.stringMatching(new RegExp(`${WITH_LABEL}$`)) },
    { path: expect.stringMatching(/initiate$/) },
    { path: expect.stringMatching(new RegExp(`${WITH_LABEL}$`)) },
  ]);

  await app.press('Back');
  await app.press('Returns, tab, 2 of 2');
  await app.press(new RegExp(NEW_RETURN));
  await expect(text(app, 'Items arrived damaged')).toBeVisible();
  await expect(app.button('Print return label')).toBeVisible();
});

test('a return that is filled in while the token is renewed goes out whole, with the new one', async ({
  app,
  backEnds,
}) => {
  await app.openOrder(WITH_LABEL);
  await chooseItems(app);
  const renewal = app.hold('GET eapi/token');
  await app.passTime(56 * 60_000);
  const held = await renewal;
  await answer(app, 'Items arrived damaged');
  await answer(app, 'Boxless return');
  await expect(text(app, 'Items arrived damaged')).toBeVisible();
  await app.press('Return 2 items');
  await expect(app.page.getByRole('progressbar')).toBeVisible();
  expect(await backEnds.sent(SUBMIT)).toEqual([]);

  await held.fallback();
  await expect(text(app, 'Return QR Code')).toBeVisible();
  expect(await backEnds.sent(SUBMIT)).toMatchObject([
    { boxlessReturn: true, returnAuthLines: twoOfThree('DAMAGED') },
  ]);
});

test('"Other" leads to the support, and a member who leaves gets a QR code', async ({
  app,
  backEnds,
}) => {
  await app.openOrder(WITH_LABEL);
  await chooseItems(app);
  await answer(app, 'Other');
  await expect(app.heading('Contact Us')).toBeVisible();
  await app.press(app.page.getByRole('link', { name: '1-800-555-0199' }));
  await app.press(text(app, 'Back to Order Details'));

  await chooseItems(app);
  const warning = text(app, /you will still receive monthly Auralis orders/);
  await choice(app, 'Leaving the program').click();
  await expect(warning).toBeVisible();
  await app.press(app.page.getByRole('link', { name: 'Auralis order management link' }));
  await choice(app, 'Changed my mind').click();
  await expect(warning).toBeHidden();
  await choice(app, 'Leaving the program').click();
  await app.press('Continue');

  await expect(choice(app, 'Boxless return')).toContainText('Return cost: $7.00');
  await app.press(app.page.getByRole('link', { name: 'The UPS Store link' }));
  await answer(app, 'Print a UPS prepaid label');
  await expect(text(app, 'Print prepaid label')).toBeVisible();
  await app.press('Back button');
  await expect(choice(app, 'Print a UPS prepaid label')).toBeChecked();
  await choice(app, 'Boxless return').click({ position: { x: 28, y: 28 } });
  await app.press('Continue');
  await expect(text(app, 'Boxless return with QR code')).toBeVisible();
  await app.press('Return 2 items');

  await expect(text(app, 'Return QR Code')).toBeVisible();
  await expect(app.page.locator(`img[src$="/${NEW_RETURN}.png"]`)).not.toHaveJSProperty(
    'naturalWidth',
    0,
  );
  await expect(text(app, 'Ending the KELVORA Program')).toBeVisible();
  expect(await backEnds.sent(SUBMIT)).toMatchObject([
    { boxlessReturn: true, returnAuthLines: twoOfThree('LEAVINGPROGRAM') },
  ]);
  expect(await app.handedTo('links')).toEqual([
    'tel:+18005550199',
    expect.stringMatching(/\/us\/en\/terms-conditions$/),
    expect.stringMatching(/\/tools\/find-a-store$/),
  ]);
  await app.press('Done');
  await expect(app.button(/Start a return/)).toBeVisible();
});

test('the member ships a return that is offered no label, and one whose label fails', async ({
  app,
  backEnds,
}) => {
  const finish = async (review: string, number: string) => {
    await answer(app, 'Changed my mind');
    await expect(app.heading(review)).toBeVisible();
    // Go back right after the press, before a slow phone has rendered the next screen.
    const submit = app.button('Return 2 items');
    await app.rest(submit);
    await app.page.clock.fastForward(600);
    await submit.evaluate((button: HTMLElement) => {
      button.click();
      window.history.back();
    });
    await expect(text(app, `RMA # ${number}`)).toBeVisible();
    await expect(text(app, '500 Depot Way')).toBeVisible();
    await expect(text(app, 'UPS return method')).toBeHidden();
    // Back skips the previous screen, whose button would send the return again.
    await app.page.goBack();
    await expect(app.button(/Start a return/)).toBeVisible();
  };

  await app.openOrder(WITHOUT_LABEL);
  await chooseItems(app);
  await finish('3. Return summary', NEW_RETURN);

  await app.press('Back');
  await app.press(new RegExp(`Order #${LABEL_FAILS}`));
  await chooseItems(app);
  const dialog = app.page.getByRole('dialog').filter({ hasText: 'Uh oh!' });
  await app.press(dialog.getByRole('button', { name: 'Continue' }));
  await dialog.waitFor({ state: 'hidden' });
  await finish('4. Return summary', 'RMA100012310');

  const shipped = { boxlessReturn: false, returnAuthLines: twoOfThree('BUYERSREMORSE') };
  expect(await backEnds.sent(SUBMIT)).toEqual([
    { ...shipped, returnEligibleForLabel: false, returnLabelIntegrationCallFailed: false },
    { ...shipped, returnEligibleForLabel: true, returnLabelIntegrationCallFailed: true },
  ]);
});
