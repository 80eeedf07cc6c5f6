/*
 * Drives the app through the life of a monthly membership: its date is changed, its total read,
 * and the membership cancelled and renewed. A member's name picks the account whose data the back
 * end serves, and the helpers walk from the orders to the membership screen and through its date
 * picker. The tests break or hold single requests through `backEnds` and `app`, then compare the
 * screens with the requests that were really sent. A failure or a hold has to be set up before the
 * tap that sends its request. The expected dates and day counts all rest on a page clock that
 * stands at March 12, 2026.
 */
import type { BackEnds } from './BackEnds';
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';

const NEXT_DATE = 'auralis-details-next-processing-date';

async function openOrders(app: MemberApp, member: string) {
  await app.openSignedIn(`${member}@example.com`);
  await app.openTab('Auralis');
}

/**
 * Works from each screen that shows the Manage Auralis tile, so the tests use it from the orders
 * and from the Account tab alike. The wait for CHANGE DATE keeps the next step from acting on the
 * screen that is being left.
 */
async function openMembership(app: MemberApp) {
  await app.press(/Manage Auralis/);
  await app.button('CHANGE DATE').waitFor();
}

/** Chooses a day on the picker that is open, after turning to each of the later months. */
async function pick(app: MemberApp, day: string, laterMonths: string[] = []) {
  const picker = app.element('CAL3');
  // Each press turns the picker to the month named, so the months must be given in order. June 20
  // needs April, May and June, and a day in the month already shown needs none.
  for (const month of laterMonths) await app.press(`${month} 2026`);
  await picker.getByLabel(`${day}, 2026`).click();
  await picker.getByRole('button', { name: 'Confirm' }).click();
  await picker.waitFor({ state: 'hidden' });
}

/** Makes the next summary of the membership stale: it doesn't contain the latest change yet. */
function answerLateSummary(backEnds: BackEnds, autoshipStatus: string) {
  const body = { autoshipStatus, currency: 'USD' };
  // Status 200 makes the app take this as a real answer and not as a failure. It is used up by one
  // request, so it must be set just before the action whose reload should get it.
  return backEnds.failOnce('GET auralisSummary', { status: 200, body });
}

async function cancelMembership(app: MemberApp, answer: 'Keep Auralis' | 'Cancel Auralis') {
  await app.press('Cancel KELVORA Auralis Membership');
  // Moves the page's clock on without a real wait, so that the lock against repeated taps, started
  // by the press above, doesn't swallow the answer.
  await app.page.clock.fastForward(2000);
  // The second click must not send a second request. The count of cancel requests in the test
  // below would show it.
  await app.button(answer).dblclick();
  await app.element('cancel-auralis-confirmation-modal').waitFor({ state: 'hidden' });
}

// These zones lie on both sides of UTC. A plain date read as midnight UTC would turn into the
// evening of the day before in New York and Honolulu, so March 24 would show as March 23 there.
for (const timezoneId of ['America/New_York', 'Pacific/Honolulu', 'Asia/Singapore']) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('the next order is moved, and every screen names the same day', async ({
      app,
      backEnds,
    }) => {
      // The screen beneath the open one shows the date too.
      const date = app.element(NEXT_DATE).last();
      await openOrders(app, 'ana');
      // Twelve days before March 24 is March 12, the day on the page's clock. After the move to
      // March 30 the same sum gives 18.
      await expect(app.button(/Manage Auralis/)).toContainText('12Days leftMarch 24, 2026');
      await openMembership(app);
      await expect(date).toHaveText('March 24, 2026');

      await app.press('CHANGE DATE');
      await expect(app.element('CAL3')).toContainText('Tuesday, March 24, 2026');
      await pick(app, 'March 30');
      await expect(app.element('CAL0')).toContainText('Monday, March 30');

      // The reload fails, so the screens have only the date that the member chose.
      await backEnds.failOnce('GET autoshipTemplate');
      await app.button('Confirm').dblclick();
      await app.closeFailure();
      await expect(date).toHaveText('March 30, 2026');
      await app.press('Back');
      await expect(app.button(/Manage Auralis/)).toContainText('18Days leftMarch 30, 2026');

      // A single entry shows that the double click on Confirm sent one request. The date goes out
      // as a plain day without a time, so no time zone can shift it.
      expect(await backEnds.sent('PUT autoshipDate')).toEqual([
        { autoshipDate: '2026-03-30', market: 'US' },
      ]);
    });
  });
}

test('a day from the 60th on brings a warning, and a refused day changes nothing', async ({
  app,
}) => {
  await openOrders(app, 'pia');
  await openMembership(app);

  await app.press('CHANGE DATE');
  // March 16 is the last day without the warning and March 17, chosen further down, the first one
  // with it. Together they pin the limit from both sides.
  await pick(app, 'March 16');
  await expect(app.element('CAL0')).toContainText('Monday, March 16');
  await expect(app.element('CAL1')).toBeHidden();
  await app.press('Cancel');

  await app.press('CHANGE DATE');
  // No failure is arranged for this day. The refusal is the answer to the day itself, and
  // afterwards the old date must still stand.
  await pick(app, 'June 20', ['April', 'May', 'June']);
  await app.press('Confirm');
  await app.closeFailure();
  await expect(app.element('CAL0')).toBeHidden();
  await expect(app.element(NEXT_DATE).last()).toHaveText('March 15, 2026');

  await app.press('CHANGE DATE');
  await pick(app, 'March 17');
  await expect(app.element('CAL1')).toContainText('Your processing date is out 60+ days');
  // The hold is set before the press, because the request could otherwise leave before anything
  // catches it. While it hangs, neither Escape nor Cancel may close the sheet, and `fallback` then
  // lets the request go on to the back end.
  const sent = app.hold('PUT autoshipDate');
  await app.press('Confirm');
  await app.page.keyboard.press('Escape');
  await expect(app.button('Cancel')).toBeDisabled();
  await (await sent).fallback();
  await expect(app.element(NEXT_DATE).last()).toHaveText('March 17, 2026');
  await expect(app.element('content')).not.toContainText('Est. Rewards');
});

test('the tile follows a change of date that the member did not wait for, and the passing days', async ({
  app,
  page,
}) => {
  const tile = app.button(/Manage Auralis/);
  await openOrders(app, 'ana');
  await openMembership(app);
  await app.press('CHANGE DATE');
  await pick(app, 'April 28', ['April']);

  const held = app.hold('PUT autoshipDate');
  await app.press('Confirm');
  const change = await held;
  // This reload is answered while the change is still held, so it brings the old date. The tile
  // must therefore take the new date from the change when that gets through, and not from the
  // reload. The wait starts before going back, so that a quick response isn't missed.
  const tooEarly = page.waitForResponse(/autoshipTemplate/);
  await page.goBack();
  await tooEarly;
  await app.press('Back');
  await change.fallback();
  // From March 12 there are 19 days to the end of March and 28 more in April, which makes 47. One
  // day on the clock later it must be 46.
  await expect(tile).toContainText(/47Days leftApril 28, 2026.*Date4 items\$373\.00/);

  await app.passTime(24 * 60 * 60 * 1000);
  await expect(tile).toContainText('46Days left');
});

test('the membership is kept, cancelled and renewed, also when the back end fails on the way', async ({
  app,
  backEnds,
}) => {
  // Set before the sign-in, so that the first load of the membership uses it up.
  await backEnds.failOnce('GET autoshipTemplate');
  await openOrders(app, 'ana');
  await app.press('Try again');
  const returns = app.button('Returns, tab, 2 of 2');
  // The Returns tab is chosen this early so that the last line of the test can check that the
  // choice outlasts the whole journey.
  await app.press(returns);
  await openMembership(app);
  // The lines add up: 386.50 - 38.65 - 25.50 + 0 + 26.59 - 12.50 = 336.44.
  await expect(app.element('content')).toContainText(
    'Subtotal$386.50Discount-$38.65Applied Rewards-$25.50Delivery ChargeFREE' +
      'Estimated Tax$26.59Applied Bonapoints-$12.50Total$336.44',
  );
  await app.press('Edit Auralis Contents');
  await app.press('Stay Here');

  await cancelMembership(app, 'Keep Auralis');
  // The shop may refuse with status 200, too.
  await backEnds.failOnce('PUT cancelAutoship', { status: 200, body: { errorCode: 400 } });
  await cancelMembership(app, 'Cancel Auralis');
  await app.closeFailure();
  // The cancellation succeeds, but the summary loaded after it still says active. The screen must
  // show the membership as cancelled all the same.
  await answerLateSummary(backEnds, 'ACTIVE_AUTOSHIP');
  await cancelMembership(app, 'Cancel Auralis');
  await expect(app.element('cancelled-auralis-details-header')).toBeVisible();
  // One request was refused and one accepted. Choosing to keep the membership sent none, and
  // neither did the second click of each double click.
  expect(await backEnds.requests('PUT cancelAutoship')).toHaveLength(2);

  await app.press('Back');
  await app.press('Renew Auralis');
  await app.press('Renew Auralis Membership');
  // The picker opens at the day after the clock's March 12.
  await expect(app.element('CAL3')).toContainText('Friday, March 13, 2026');
  await pick(app, 'April 2', ['April']);
  await expect(app.element('next-autoship-date')).toHaveText('Processing date: Apr 2nd');
  await expect(app.button('Edit shipping address').last()).toBeDisabled();
  await app.press('Continue');
  await expect(app.element('accept-checkbox')).toBeFocused();
  const start = app.button('Start my Auralis order');
  await expect(start).toBeInViewport();
  await expect(start).toBeDisabled();
  await app.element('accept-checkbox').click();

  await backEnds.failOnce('PUT reinstateAutoship');
  await app.press(start);
  await app.closeFailure();
  await app.page.clock.fastForward(2000);
  await answerLateSummary(backEnds, 'CANCELLED_AUTOSHIP');
  await start.dblclick();
  await expect(app.button('CHANGE DATE')).toBeVisible();
  await expect(app.element(NEXT_DATE).last()).toHaveText('April 2, 2026');
  const renewal = { market: 'US', autoshipDate: '2026-04-02' };
  // The first request failed and the second went through, with the same body. A third entry would
  // mean that the double click had counted twice.
  expect(await backEnds.sent('PUT reinstateAutoship')).toEqual([renewal, renewal]);

  await app.page.clock.fastForward(2000);
  await app.press('Back');
  await expect(app.button(/Manage Auralis/)).toContainText('April 2, 2026');
  await expect(returns).toHaveAttribute('aria-selected', 'true');
});

test('Hong Kong and Singapore have their own money and taxes, and a member without a membership is invited', async ({
  app,
  page,
  backEnds,
}) => {
  await openOrders(app, 'yan');
  await expect(app.element('auralis-details-cost-of-upcoming-order')).toHaveText('HK$2,782.80');
  await openMembership(app);
  await expect(app.element('content')).toContainText(
    'SubtotalHK$3,092.00Discount-HK$309.20Delivery ChargeFREEEstimated TaxHK$0.00TotalHK$2,782.80',
  );
  const reload = page.waitForResponse(/autoshipTemplate/);
  await app.pull(app.element(NEXT_DATE).last());
  await reload;

  await openOrders(app, 'mei');
  await backEnds.failOnce('GET autoshipTemplate');
  await app.press('Renew Auralis');
  await app.press('Try again');
  // After the discount 486.99 is left. The GST of 43.83 is 9% of that, without the delivery
  // charge, and 486.99 + 10.00 + 43.83 gives 540.82.
  await expect(app.element('content')).toContainText(
    'SubtotalS$541.10Discount-S$54.11Delivery ChargeS$10.00GSTS$43.83TotalS$540.82',
  );
  await app.press('Show all Kit items');
  await expect(app.element('auralis-order-kit').first()).toBeVisible();

  await openOrders(app, 'eve');
  // The sign-up opens in a new browser page, so the wait for it has to start before the press.
  const opened = app.page.context().waitForEvent('page');
  await app.press('Sign up for Auralis Membership');
  await expect(await opened).toHaveURL(/\/us\/en\/kelvora-auralis$/);
});

test('the orders keep their place when the membership arrives after them', async ({
  app,
  backEnds,
}) => {
  const summary = app.hold('GET auralisSummary');
  await openOrders(app, 'ana');
  const returns = app.button('Returns, tab, 2 of 2');
  const place = await app.boxOf(returns);
  await summary;
  // The details are not asked for until the summary has arrived, so a held summary keeps them back
  // too.
  expect(await backEnds.requests('GET autoshipTemplate')).toEqual([]);

  await app.answerLate(await summary);
  await expect(app.button(/Manage Auralis/)).toBeVisible();
  // The place was measured while the summary was held. An equal box means that the tile's arrival
  // didn't push the tabs down under the member's finger.
  expect(await app.boxOf(returns)).toEqual(place);
});

test('from the order history of the Account tab, the way back leads there again', async ({
  app,
}) => {
  await app.openSignedIn();
  await app.openTab('Profile');
  await app.press(/^Order history/);
  await openMembership(app);
  await app.press('Back');
  await expect(app.tab('Profile')).toHaveAttribute('aria-current', 'page');
  await expect(app.button(/Manage Auralis/)).toBeVisible();

  // The membership opened from the Account tab must not turn up in this tab, which starts at its
  // own list of orders.
  await app.openTab('Auralis');
  await expect(app.heading('Orders')).toBeVisible();
  await expect(app.button('CHANGE DATE')).toBeHidden();

  await openMembership(app);
  await app.press('Back');
  await expect(app.button('CHANGE DATE')).toBeHidden();
  await expect(app.tab('Auralis')).toHaveAttribute('aria-current', 'page');
});
