/*
 * Follows a single order through its screen, opened from the list or by a link that starts the
 * app. The tests cover packages and tracking, orders of other markets, and the ways into
 * cancelling, reporting and returning. Failures are queued before the action that meets them, and
 * the texts are looked up inside the `content` element, so that a number on another part of the
 * page can't satisfy a check.
 */
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const TWO_PACKAGES = '6100012324';
const CANCELLABLE = '6100012328';

const startBy = (orderNumber: string) => `/?link=kelvora://kapp/order/${orderNumber}`;
const content = (app: MemberApp) => app.element('content');
const heading = (app: MemberApp) => content(app).getByTestId('order-number');

test('an order with its packages, and the back end failing in the middle', async ({
  app,
  backEnds,
}) => {
  await app.keepPagesClosed();
  await app.openSignedIn();
  await app.openOrder(TWO_PACKAGES);
  await expect(heading(app)).toContainText(TWO_PACKAGES);
  await expect(content(app).getByRole('heading', { name: /^Package/ })).toHaveText([
    'Package 1 of 2',
    'Package 2 of 2',
  ]);
  await expect(content(app).getByRole('img', { name: /^Progress bar/ })).toHaveText([
    /Delivered$/,
    /Rescheduled$/,
  ]);

  // The tracking link is handed over to be opened outside the app, and `handedTo` returns the
  // addresses that went that way.
  await app.press(content(app).getByRole('link', { name: 'KV00061000123242' }));
  expect(await app.handedTo('links')).toEqual(['https://carrier.example/track/KV00061000123242']);
  await app.page.mouse.wheel(0, 5000);
  await expect(content(app).getByText('Order summary')).toBeInViewport();
  await app.page.mouse.wheel(0, -5000);
  // The wheel call returns before the scrolling has ended, so the position is polled until it is
  // back at the top, where the pull below starts.
  await expect.poll(() => content(app).evaluate(({ scrollTop }) => scrollTop)).toBe(0);

  // After a failed refresh, the order stays. If another order fails to load, nothing of the previous one shows.
  await backEnds.fail('GET user/order/61', { times: 2 });
  await app.pull(heading(app));
  await app.closeFailure();
  await expect(heading(app)).toContainText(TWO_PACKAGES);
  await app.press('Back');
  await app.press(new RegExp(`Order #${CANCELLABLE}`));
  await app.closeFailure();
  await expect(heading(app)).toBeHidden();
  await app.press('Try again');
  await expect(heading(app)).toContainText(CANCELLABLE);
  await expect(content(app)).toContainText('Tracking information will update when available');
});

for (const { member, orderNumber, total } of [
  { member: 'mei', orderNumber: '6100030203', total: 'S$515.61' },
  { member: 'yan', orderNumber: '6100070607', total: 'HK$2,650.29' },
]) {
  test(`an order of ${total} has no steps, reports or returns`, async ({ app }) => {
    await app.openSignedIn(`${member}@example.com`);
    await app.openOrder(orderNumber);
    await expect(content(app)).toContainText(total);
    await expect(content(app)).toContainText('Items in Order');
    await expect(content(app)).not.toContainText(/Ordered|Report problem|return/);
    await expect(content(app).getByRole('link', { name: /^KV/ })).toHaveCount(0);
  });
}

test('a link waits for the sign-in, and its order can be cancelled', async ({ app, backEnds }) => {
  await app.page.goto(startBy(CANCELLABLE));
  await app.element('login-email-input').waitFor();
  // The login form is awaited first. By then the link has been read, and still no order may have
  // been requested for a member who isn't known yet.
  expect(await backEnds.requests('GET user/order/')).toEqual([]);
  await app.fillLogin();
  await expect(heading(app)).toContainText(CANCELLABLE);

  await app.press('Cancel order request');
  await expect(app.button('Request order cancelation')).toBeVisible();
  await app.press('Close');
  await expect(app.button('Request order cancelation')).toBeHidden();
  await app.press('Back');
  // The link opened the order directly, with no list before it, so the way back leads to Today.
  await expect(app.tab('Today')).toBeVisible();
  // The sign-in and the closed cancel dialog must not load the order again.
  expect(await backEnds.requests(`GET user/order/${CANCELLABLE}`)).toHaveLength(1);
});

test('a link starts the app of a signed-in member, who can report and return from there', async ({
  app,
  backEnds,
}) => {
  await app.openSignedIn();
  await app.tab('Today').waitFor();
  // Set only after the first start has come to rest and before the link is opened, so that the
  // load started by the link is the one that fails.
  await backEnds.failOnce(`GET user/order/${TWO_PACKAGES}`);
  await app.page.goto(startBy(TWO_PACKAGES));
  await app.closeFailure();
  await app.press('Try again');

  await app.press(app.button('Report problem').first());
  await expect(app.page.getByRole('radio').first()).toBeVisible();
  await app.press('Close');
  await app.press('Start a return');
  await expect(app.page.getByText('1. Select items to return')).toBeVisible();
  // The text can be on screen before the request is recorded, so the count is polled.
  await expect
    .poll(() => backEnds.requests(`GET user/order/${TWO_PACKAGES}/return/initiate`))
    .toHaveLength(1);
  await app.press('Back button');
  await expect(heading(app)).toContainText(TWO_PACKAGES);
});
