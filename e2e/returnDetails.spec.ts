import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const RETURN = 'GET user/return/';

const link = (app: MemberApp, name: string) => app.page.getByRole('link', { name, exact: true });

async function openReturn(app: MemberApp, number: string) {
  await app.press('Returns, tab, 2 of 2');
  await app.press(new RegExp(`^${number}`));
}

/** Returns the response to the browser tab that a press opens. Closes the tab: behind it, clicks take over a second. */
async function openedBy(app: MemberApp, target: string | Locator, address: RegExp) {
  const context = app.page.context();
  await context.route(/^https:/, (route) => route.fulfill({ body: 'The carrier' }));
  const tab = context.waitForEvent('page');
  const answer = context.waitForEvent('response', (response) => address.test(response.url()));
  await app.press(target);
  const answered = await answer;
  await (await tab).close();
  return answered;
}

test('returns are found again: with a label, a QR code, neither, and without a refund', async ({
  app,
  page,
}) => {
  await app.openSignedIn();
  await app.openTab('Auralis');

  await openReturn(app, 'RMA100012307');
  await expect(app.element('Return status: Initiated')).toBeVisible();
  const label = await openedBy(app, 'Print return label', /\/shop\/labels\/RMA100012307\.pdf$/);
  expect(label.headers()['content-type']).toBe('application/pdf');
  await openedBy(
    app,
    link(app, 'Return Tracking: KV00000100012307'),
    /^https:.*InquiryNumber1=KV00000100012307&/,
  );
  const lastRow = app.text('Payment method to be credited');
  await app.scrollTo(lastRow, link(app, 'Locate a UPS dropoff point'));
  await expect(app.element('return-refund-shipping-label-coast-amount')).toHaveText('$9.00');
  await app.press('Back');

  const picture = /\/shop\/labels\/RMA100012308\.png$/;
  await page.route(picture, (route) => route.abort());
  await openReturn(app, 'RMA100012308');
  await expect(app.text("This didn't load.")).toBeVisible();
  await page.unroute(picture);
  await app.press('Try again');
  const code = page.getByRole('img', { name: 'Return QR Code' });
  await expect(code).toHaveAttribute('src', picture);
  await expect
    .poll(() => code.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
  await expect(app.button('Print return label')).toHaveCount(0);
  await openedBy(app, link(app, 'Locate The UPS Store'), /^https:.*\/tools\/find-a-store$/);
  await app.press('Back');

  await openReturn(app, 'RMA100012306');
  await expect(app.text('Write your RMA on outside of shipping box')).toBeVisible();
  await expect(app.text(/^Return by \w+ \d+, 2026$/)).toBeVisible();
  await expect(app.element('return-details-return-reason')).toHaveText(
    'Ending the KELVORA Program',
  );
  await expect(app.text('Return Tracking #')).toHaveCount(0);
  await app.press('Back');

  await openReturn(app, 'RMA100012303');
  await expect(app.text(/^This return is not being refunded/)).toBeVisible();
  await expect(app.element('return-refund-total-amount')).toHaveCount(0);
  await expect(page.getByLabel(/^Quantity: /).first()).toBeVisible();
  await expect(page.getByLabel(/^Price: /)).toHaveCount(0);
});

test('a return from the Account tab and on to its order, with the back end failing in the middle', async ({
  app,
  page,
  backEnds,
}) => {
  await app.openSignedIn();
  await app.openFromAccount('profile-order-history');
  await backEnds.failOnce(RETURN);
  await openReturn(app, 'RMA100012307');
  await app.closeFailure();
  await expect(app.text('RMA # RMA100012307')).toBeVisible();
  await expect(app.text('Estimated refund')).toHaveCount(0);
  await app.press('Try again');
  await expect(app.button('Print return label')).toBeVisible();

  // During a refresh, and after a failed one, the return stays visible.
  await backEnds.failOnce(RETURN);
  const reload = app.hold(RETURN);
  await app.pull(app.text('Last updated'));
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(app.button('Print return label')).toBeVisible();
  await (await reload).fallback();
  await app.closeFailure();
  await expect(app.button('Print return label')).toBeVisible();

  const order = page.getByRole('link', { name: /^Order number \d+$/ });
  const number = (await order.getAttribute('aria-label'))?.replace(/\D/g, '');
  await app.press(order);
  await expect(app.text('Order summary')).toBeVisible();
  expect(await backEnds.requests(`GET user/order/${number}`)).toHaveLength(1);
  await app.press('Back');
  await expect(app.button('Print return label')).toBeVisible();
  expect(await backEnds.requests(RETURN)).toHaveLength(3);
});
