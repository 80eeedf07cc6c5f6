import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const CASE = 'POST case/missingOrder';
const CONFIRM = 'Confirm and Submit claim';
const NOT_RECEIVED = 'I haven’t received my package';
const TWO_PARCELS = '6100012325';

const phoneField = (app: MemberApp) => app.page.getByRole('textbox', { name: 'Phone number' });
const supportLink = (app: MemberApp) => app.page.getByRole('link', { name: /\d{3}.\d{4}$/ });

/** Reports a problem with the last of the packages that can still be reported. */
async function report(app: MemberApp, problem: string) {
  await app.press(app.button('Report problem').last());
  await expect(app.button('Continue')).toBeDisabled();
  await app.press(app.page.getByRole('radio', { name: problem }));
  await app.press('Continue');
}

async function searchInVain(app: MemberApp) {
  await report(app, NOT_RECEIVED);
  await app.press('Yes, that’s right');
  await app.press('Still no package');
}

async function closeSheet(app: MemberApp, button = app.button('Close').last()) {
  await app.press(button);
  await button.waitFor({ state: 'hidden' });
}

test('one missing parcel is replaced, and the other refunded with a new phone number', async ({
  app,
  backEnds,
}) => {
  await app.openSignedIn();
  await app.openOrder(TWO_PARCELS);
  await searchInVain(app);
  await expect(app.heading(`Report problem for order # ${TWO_PARCELS}`)).toBeVisible();
  await expect(phoneField(app)).toHaveValue('(212) 555-0123');
  await app.button(CONFIRM).dblclick();
  await expect(app.text('We’re working on your order!')).toBeVisible();
  await expect(app.heading('Missing package (package 2 of 2)')).toBeVisible();
  await closeSheet(app, app.button('Done'));
  await expect(app.button('Replacement requested')).toBeVisible();

  await searchInVain(app);
  await phoneField(app).fill('646555');
  await expect(app.button(CONFIRM)).toBeDisabled();
  await app.press('Request a refund');
  await expect(phoneField(app)).toHaveValue('(212) 555-0123');
  await phoneField(app).fill('646555018');
  await app.press('Submit refund request');
  await expect(phoneField(app)).toBeFocused();
  await expect(app.page.getByRole('alert')).toHaveText('Must be a valid phone number');
  await phoneField(app).press('End');
  await phoneField(app).press('8');
  await app.press('Submit refund request');
  await expect(app.text('Thank you!')).toBeVisible();
  await closeSheet(app, app.button('Done'));
  await expect(app.button('Refund requested')).toBeVisible();

  const ofTheOrder = {
    trackingNumber: expect.stringMatching(/^KV\d+$/),
    shippingInvoiceSubtotal: expect.any(Number),
    shippingCharges: expect.any(Number),
    numberOfPackages: 2,
    source: 'KELVORA_APP',
  };
  expect(await backEnds.sent(CASE)).toEqual([
    {
      ...ofTheOrder,
      phoneNumber: '+1 (212) 555-0123',
      refundRequested: false,
      packageId: `${TWO_PARCELS}-2`,
      packageIndex: 2,
    },
    {
      ...ofTheOrder,
      phoneNumber: '+1 (646) 555-0188',
      refundRequested: true,
      packageId: `${TWO_PARCELS}-1`,
      packageIndex: 1,
    },
  ]);

  // Reopen the first case, which is not about the package that was reported last.
  await app.press('Replacement requested');
  await expect(app.heading('Replacement Requested')).toBeVisible();
  await expect(app.heading('Missing package')).toBeVisible();
  await closeSheet(app, app.button('Done'));
  expect(await backEnds.requests(`GET user/order/${TWO_PARCELS}`)).toHaveLength(3);
});

test('a parcel found after all, a wrong address and another problem file no case', async ({
  app,
  backEnds,
}) => {
  await app.openSignedIn();
  await app.openOrder(TWO_PARCELS);
  await report(app, NOT_RECEIVED);
  await expect(app.page.getByText(/^\d+ [^,]+, Austin, TX, \d{5}/)).toBeVisible();
  await app.press('Yes, that’s right');
  await expect(app.page.getByRole('listitem')).toHaveCount(7);
  await app.press('Found the package');
  await expect(app.text('We’re so glad you found your package!')).toBeVisible();
  await closeSheet(app);

  await report(app, NOT_RECEIVED);
  await app.press('Wrong address');
  await expect(app.text(/^In order to correct your address for this package/)).toBeVisible();
  await expect(supportLink(app)).toBeVisible();
  await closeSheet(app);

  await report(app, 'Other');
  await expect(app.text(/^In order to help you with your order/)).toBeVisible();
  await expect(supportLink(app)).toBeVisible();
  await closeSheet(app);

  await expect(app.button('Report problem')).toHaveCount(2);
  expect(await backEnds.requests(CASE)).toEqual([]);
  expect(await backEnds.requests(`GET user/order/${TWO_PARCELS}`)).toHaveLength(1);
});

test('a claim that the back end fails is made again in a new sheet', async ({ app, backEnds }) => {
  await backEnds.failOnce(CASE);
  await app.openSignedIn();
  await app.openOrder(TWO_PARCELS);
  await searchInVain(app);
  await phoneField(app).fill('6465550188');
  await app.press(CONFIRM);
  await app.closeFailure();
  await expect(app.heading('Uh oh, something went wrong')).toBeVisible();
  await expect(supportLink(app)).toBeVisible();
  await closeSheet(app);

  await searchInVain(app);
  await expect(phoneField(app)).toHaveValue('(212) 555-0123');
  await app.press(CONFIRM);
  await closeSheet(app, app.button('Done'));
  await expect(app.button('Replacement requested')).toBeVisible();
  expect(await backEnds.requests(CASE)).toHaveLength(2);
});
