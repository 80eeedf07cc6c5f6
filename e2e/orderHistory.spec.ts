import type { BackEnds } from './BackEnds';
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const PAGES = 'GET user/orderHistory/r1';
const RETURNS = 'GET user/returnHistory';
const OLDEST = 'Order #6100012301';
const RETURNS_TAB = 'Returns, tab, 2 of 2';

async function pagesAsked(backEnds: BackEnds) {
  return (await backEnds.requests(PAGES)).map(({ query }) => query.page);
}

/** The list of the selected tab. The other tab's list is still there while it slides away. */
const list = (app: MemberApp) =>
  app.element('order-history').and(app.page.locator(':not([aria-hidden="true"] *)'));
const row = (app: MemberApp, text: string) =>
  list(app).getByRole('button').filter({ hasText: text });
const scrollTop = (app: MemberApp) => list(app).evaluate((element) => element.scrollTop);

test('three pages of orders to the end, and the returns beside them', async ({ app, backEnds }) => {
  await app.openSignedIn();
  await app.openTab('Auralis');
  await expect(app.element('History list. 10 elements')).toBeVisible();
  await expect(row(app, 'Order #6100012328')).toContainText('processing...');
  await app.pull(row(app, 'Order #6100012328'));
  await expect.poll(() => pagesAsked(backEnds)).toEqual(['0', '0']);

  await app.scrollTo(row(app, OLDEST), list(app));
  await expect(app.element('History list. 28 elements')).toBeVisible();
  const place = await scrollTop(app);

  await app.press(RETURNS_TAB);
  await expect(app.element('Returns list. 8 elements')).toBeVisible();
  await expect(row(app, 'RMA100012305')).toContainText('Received');

  // After another screen has covered them, the lists are still at their scroll positions.
  await app.press(/days left/i);
  await expect(app.element('order-history')).toHaveCount(0);
  await app.press('Back');
  const renewal = app.page.waitForResponse(/orderHistory/);
  await app.press('Order history, tab, 1 of 2');
  await renewal;
  await expect(row(app, OLDEST)).toBeInViewport();
  expect(await scrollTop(app)).toBe(place);
  expect(await pagesAsked(backEnds)).toEqual(['0', '0', '1', '2', '0']);
  // Loaded once before the first visit, and again at each visit.
  expect(await backEnds.requests(RETURNS)).toHaveLength(3);
});

test('the history from the Account tab, with the back end failing in the middle', async ({
  app,
  backEnds,
}) => {
  await backEnds.failOnce(RETURNS);
  await app.openSignedIn();
  await app.openFromAccount('profile-order-history');
  await app.closeFailure();
  await expect(app.heading('Orders')).toBeVisible();
  await expect(app.button(/days left/i)).toBeVisible();
  await expect(app.element('History list. 10 elements')).toBeVisible();

  await backEnds.fail(PAGES, { times: 2 });
  await app.scrollTo(app.failure, list(app));
  await app.closeFailure();
  await app.press('Try again');
  await app.closeFailure();
  // The list doesn't retry by itself.
  await app.passTime(2000);
  await app.press('Try again');
  await expect(app.element('History list. 20 elements')).toBeVisible();
  // The list was at its end a moment ago, so it may load the last page as well.
  expect((await pagesAsked(backEnds)).slice(0, 4)).toEqual(['0', '1', '1', '1']);

  // Opening the tab retries the load that failed at first.
  await app.press(RETURNS_TAB);
  await expect(row(app, 'RMA100012308')).toContainText('Initiated');
  await app.pull(row(app, 'RMA100012308'));
  await expect.poll(() => backEnds.requests(RETURNS)).toHaveLength(3);

  await app.press('Back');
  await expect(app.element('profile-order-history')).toBeVisible();
  await expect(app.element('order-history')).toHaveCount(0);
});
