/** @jest-environment node */
import { testClient } from '../testClient';

/**
 * The moment at which the client starts. The statuses and dates expected below are counted from
 * here.
 */
const START = new Date('2026-03-12T14:00:00Z');
const client = testClient(START);

/**
 * Takes a short form such as "GET orderHistory/r1?page=0". `replace` with a string changes the
 * first space alone, which puts the common prefix between method and path. The query is cut off
 * first and added again with "&", behind what `client.commerce` makes of the path.
 */
const call = (request: string, body?: unknown) => {
  const [path = '', query] = request.replace(' ', ' /eapi/user/').split('?');
  return client.call(client.commerce(path) + (query ? `&${query}` : ''), body);
};
/**
 * Drops the status, so tests that expect a refusal use `call` instead.
 */
const get = async (path: string) => (await call(`GET ${path}`)).data;
/**
 * A year outlasts the clock jumps below, the furthest of which goes to 29 April, so a sign-in does
 * not run out in the middle of a test.
 */
const signIn = (name: string) =>
  client.signIn(`${name}@example.com`, { expiresInSeconds: 365 * 86_400 });
const setClock = (now: Date | string) => client.call('POST /control/clock', { now });
/**
 * Rounding is needed because 1.1 * 100 is 110.00000000000001 in floating point.
 */
const cents = (amount: number) => Math.round(amount * 100);
const pick = (items: Record<string, unknown>[], name: string) => items.map((item) => item[name]);

/**
 * Orders of the member ana, picked for the state that they have at the starting time. A change to
 * the sample data or to the start can break the tests that rely on them.
 */
const CANCELLABLE = 'order/6100012328';
const ON_THE_TRUCK = 'order/6100012327';
const TRAVELLING = 'order/6100012326';
const TWO_PARCELS = 'order/6100012325';
const LATE = 'order/6100012324';
const PANTRY = 'order/6100012323';
const MEMBERSHIP_ORDER = 'order/6100012320';

const cancel = (order: string) =>
  call(`POST ${order}/case/cancelOrder`, { cancelReason: 'Program is too expensive' });
/**
 * Moving the next order and renewing a cancelled membership take the same body, so the operation's
 * name is the one thing that differs.
 */
const chooseDate = (operation: string, autoshipDate: string) =>
  call(`PUT ${operation}`, { autoshipDate, market: 'US' });

// Tests for another member sign in again over this one. Each test also counts on the initial data,
// such as 28 orders and 8 returns, so changes made by one must not reach the next.
beforeEach(() => signIn('ana'));

describe('orders', () => {
  test.each([
    { name: 'ana', currency: 'USD', taxPercent: 8.25 },
    { name: 'liv', currency: 'USD', taxPercent: 8.25 },
    { name: 'mei', currency: 'SGD', taxPercent: 9 },
    { name: 'yan', currency: 'HKD', taxPercent: 0 },
  ])('the sums of $name add up in $currency', async ({ name, currency, taxPercent }) => {
    await signIn(name);
    // The template of the next order goes through the same checks as the placed ones.
    const bills = [await get('autoshipTemplate')];
    for (const entry of await get('orderHistory')) {
      const order = await get(`order/${entry.orderNumber}`);
      expect(order.total).toBe(entry.orderTotal);
      // An order lists its credits in an array while the template holds a single object, so the
      // first entry is lifted out to give both the same shape.
      bills.push({ ...order, credits: order.credits[0] });
    }
    // Makes sure that the history was not empty; otherwise the loop would check the template
    // alone.
    expect(bills.length).toBeGreaterThan(1);
    for (const bill of bills) {
      const { discount, rewardsApplied } = bill.rewardsBreakdown;
      const goods = bill.subtotal - discount.total - rewardsApplied.total;
      const lines: { qty: number; unitPrice: number }[] = bill.orderLines;
      expect(bill.currency).toBe(currency);
      expect(bill.subtotal).toBeCloseTo(lines.reduce((sum, l) => sum + l.qty * l.unitPrice, 0));
      // An amount times a percentage gives cents directly: 49 * 8.25 is 404.25, against a tax of
      // 404 cents. Rounding can be off by half a cent, and the extra 0.01 allows for floating
      // point.
      expect(Math.abs(cents(bill.tax) - goods * taxPercent)).toBeLessThan(0.51);
      // Shipping is added after the tax check above, which uses the goods alone: it is not taxed.
      expect(bill.total).toBeCloseTo(goods + bill.shippingCharges + bill.tax - bill.credits.amount);
    }
  });

  test('pages hold each order once, the newest first', async () => {
    const pages = [];
    for (const page of [0, 1, 2]) pages.push(await get(`orderHistory/r1?page=${page}&pageSize=10`));
    expect(pages.map(({ orders }) => orders.length)).toEqual([10, 10, 8]);
    expect(pages[2].pagination).toEqual({ currentPage: 2, totalPages: 3 });
    const orders = pages.flatMap((page) => page.orders);
    // Three pages with 28 different numbers among 28 entries show that no order is repeated or
    // lost at a page break.
    expect(new Set(pick(orders, 'orderNumber')).size).toBe(28);
    // The timestamps sort as text in the order of time, so a plain `sort` is enough.
    expect(pick(orders, 'orderPlacedDate')).toEqual(
      pick(orders, 'orderPlacedDate').sort().reverse(),
    );
    expect((await call('GET orderHistory/r1?page=-1&pageSize=10')).status).toBe(400);
  });

  test('one member has an order in each status, and none of another’s', async () => {
    await signIn('eve');
    // The set counts different statuses, so several orders may share one.
    expect(new Set(pick(await get('orderHistory'), 'orderStatus')).size).toBe(13);
    // Both numbers exist for ana, yet the answer is 404, the same as for a number that does not
    // exist.
    expect((await call(`GET ${PANTRY}`)).status).toBe(404);
    expect((await call('GET return/RMA100012308')).status).toBe(404);
  });

  test('the membership places its order on the day, and the order goes its way', async () => {
    // Read before the clock moves, as the template later describes the order after this one.
    const template = await get('autoshipTemplate');
    // The clock only goes forward: `Object.entries` keeps these text keys in the order written.
    // The first time is one minute after the membership's hour of 10:00, the last is 30 days after
    // the check for delivery.
    const course = {
      '2026-03-24T10:01Z': 'created',
      '2026-03-25T10:00Z': 'in process',
      '2026-03-26T11:00Z': 'partially shipped',
      '2026-03-29T11:00Z': 'shipped',
      '2026-03-30T11:00Z': 'delivered',
      '2026-04-29T11:00Z': 'completed',
    };
    for (const [time, status] of Object.entries(course)) {
      await setClock(time);
      // The number follows the highest one in the sample data, 6100012328, so the order exists
      // only once the membership has placed it.
      const order = await get('order/6100012329');
      expect([order.orderStatus.toLowerCase(), order.total]).toEqual([status, template.total]);
    }
    // By the end of April the membership has ordered again, and that order heads the list. It
    // spends the rewards that the first one earned, while the credits were used up by the first.
    const [next] = await get('orderHistory');
    const { rewardsBreakdown, credits } = await get(`order/${next.orderNumber}`);
    expect(rewardsBreakdown.rewardsApplied.total).toBe(template.rewardsBreakdown.rewardsEarned);
    expect(credits).toEqual([{ amount: 0 }]);
  });

  test('a cancelled order never ships, and cannot be cancelled twice', async () => {
    expect((await cancel(CANCELLABLE)).status).toBe(200);
    // Right after the request the order is marked as requested but does not have its final status
    // yet. Both eligibility flags are false at that point, as nothing has shipped.
    expect(await get(CANCELLABLE)).toMatchObject({
      orderCancelationEligibility: false,
      orderCancelationInEligibility: false,
      orderCancelationRequested: true,
    });
    expect((await cancel(CANCELLABLE)).status).toBe(409);
    // Eight days on, parcels would otherwise have left, so the empty list shows that the
    // cancellation held.
    await setClock('2026-03-20T00:00Z');
    expect(await get(CANCELLABLE)).toMatchObject({ orderStatus: 'Cancelled', packages: [] });
  });

  test('a cancelled membership order gives back the rewards and credits that it used', async () => {
    const before = await get('autoshipTemplate');
    await setClock('2026-03-24T12:00Z');
    // Two hours after the order was placed the balance is empty, which proves that the order took
    // the credits. Without this check the comparison at the end could pass although nothing had
    // been spent.
    expect((await get('US/credits')).totalBalance).toBe(0);
    await cancel('order/6100012329');
    const { rewardsBreakdown, credits } = before;
    expect(await get('autoshipTemplate')).toMatchObject({ rewardsBreakdown, credits });
  });

  test('an order that has left the house meanwhile is not cancelled, and says so then', async () => {
    // The flag tells what held when the page was read. The cancellation checks again and is
    // refused, and the next read shows the order as shipped.
    expect((await get(ON_THE_TRUCK)).orderCancelationEligibility).toBe(true);
    expect((await cancel(ON_THE_TRUCK)).status).toBe(409);
    expect(await get(ON_THE_TRUCK)).toMatchObject({
      orderStatus: 'Shipped',
      orderCancelationEligibility: false,
      orderCancelationInEligibility: true,
    });
  });

  test('a parcel is reported missing once it is due, and only once', async () => {
    const report = async (order: string, packageId: string, refundRequested = false) => {
      const body = { packageId, refundRequested, phoneNumber: '+1 (201) 555-0123' };
      return (await call(`POST ${order}/case/missingOrder`, body)).status;
    };
    // The four reports take the cases in turn: a parcel not yet due, a parcel of another order, a
    // valid report, and the same parcel again.
    expect(await report(TRAVELLING, '6100012326-1')).toBe(409);
    expect(await report(TWO_PARCELS, '6100012326-1')).toBe(404);
    expect(await report(TWO_PARCELS, '6100012325-2', true)).toBe(200);
    expect(await report(TWO_PARCELS, '6100012325-2')).toBe(409);
    expect((await get(TWO_PARCELS)).packages).toMatchObject([
      { missingPackageStatus: null, displayReportProblem: true },
      { missingPackageStatus: 'REFUNDREQUESTED', displayReportProblem: false },
    ]);
    // The reported parcel's goods also leave the returnable lines. `toMatchObject` compares the
    // length of an array too, so nothing else may be on this list.
    expect((await get(`${TWO_PARCELS}/return/initiate`)).nonReturnableOrderLines).toMatchObject([
      { name: 'Berry oats', reason: 'Not delivered' },
    ]);
  });
});

describe('the membership', () => {
  // The third value is the date that must hold afterwards. The refused rows are the current day, a
  // day that April does not have and one too far ahead, and each leaves the 24th in place.
  test.each([
    ['2026-03-13', 200, '2026-03-13'],
    ['2026-03-12', 400, '2026-03-24'],
    ['2026-04-31', 400, '2026-03-24'],
    ['2026-06-20', 400, '2026-03-24'],
  ])('moving it to %s is answered with %d', async (day, status, held) => {
    expect((await chooseDate('autoshipDate', day)).status).toBe(status);
    // The date is read from two answers, so a change that reaches just one of them is caught.
    for (const path of ['autoshipTemplate', 'auralisSummary']) {
      expect((await get(path)).nextAutoshipDate).toBe(`${held}T10:00:00Z`);
    }
  });

  // The rows stand on either side of the limit: one day more turns 25.50 of rewards into 0 and
  // free shipping into 8.95.
  test.each([
    { day: '2026-04-22', applied: 25.5, shippingCharges: 0 },
    { day: '2026-04-23', applied: 0, shippingCharges: 8.95 },
  ])('its benefits end after 60 days: $day', async ({ day, applied, shippingCharges }) => {
    await chooseDate('autoshipDate', day);
    expect(await get('autoshipTemplate')).toMatchObject({
      shippingCharges,
      rewardsBreakdown: { rewardsApplied: { total: applied } },
    });
  });

  test('it orders nothing while cancelled, and goes on from the day of its renewal', async () => {
    // A membership that is still active cannot be renewed, and further down a cancelled one cannot
    // be moved.
    expect((await chooseDate('reinstateAutoship', '2026-04-02')).status).toBe(400);
    await call('PUT cancelAutoship', { market: 'US' });
    expect((await get('auralisSummary')).autoshipStatus).toBe('CANCELLED_AUTOSHIP');
    expect((await chooseDate('autoshipDate', '2026-04-02')).status).toBe(400);

    // This passes the 24th, the day on which an active membership would have ordered. A renewal
    // for that past day is then refused.
    await setClock('2026-03-30T00:00Z');
    expect((await chooseDate('reinstateAutoship', '2026-03-24')).status).toBe(400);
    expect((await chooseDate('reinstateAutoship', '2026-04-02')).status).toBe(200);
    expect((await get('auralisSummary')).autoshipStatus).toBe('ACTIVE_AUTOSHIP');
    await setClock('2026-04-03T00:00Z');
    const orders = await get('orderHistory');
    // 29 is the initial 28 plus the one order of 2 April, so the skipped day was not made up for.
    expect([orders.length, orders[0].orderPlacedDate]).toEqual([29, '2026-04-02T10:00:00Z']);
  });

  test('a member without one has neither template nor orders', async () => {
    await signIn('new');
    expect((await get('auralisSummary')).autoshipStatus).toBe('NON_AUTOSHIP');
    expect((await call('GET autoshipTemplate')).status).toBe(404);
    // There is nothing to renew here, which is refused like a wrong date, whereas the empty
    // history below is a normal answer.
    expect((await chooseDate('reinstateAutoship', '2026-04-02')).status).toBe(400);
    expect((await get('orderHistory/r1?page=0&pageSize=10')).orders).toEqual([]);
  });

  test('a new default address counts for the next order, not for the past ones', async () => {
    await call('PUT shippingAddress/a2/default', { market: 'US' });
    expect((await get('autoshipTemplate')).shippingAddress.city).toBe('Dallas');
    // The placed order still names the old city, so it must not follow the member's default
    // address.
    expect((await get(MEMBERSHIP_ORDER)).shipTo.city).toBe('Austin');
  });
});

describe('returns', () => {
  // Each inner array is a pair of line number and quantity, and all lines get the same reason.
  // Estimate and submission accept the same body, so a test can send one after the other.
  const send = (
    request: string,
    lines: number[][],
    { boxlessReturn = false, reasonCode = 'TASTE' } = {},
  ) =>
    call(`POST ${request}`, {
      boxlessReturn,
      returnAuthLines: lines.map(([seqNumber, qty]) => ({ seqNumber, qty, reasonCode })),
    });

  test('what is submitted is refunded as estimated, found again, and not offered twice', async () => {
    const lines = [
      [1, 2],
      [3, 1],
    ];
    const estimate = (await send(`${PANTRY}/return/estimation`, lines)).data;
    // Two boxes at 18.50 and a shaker at 12.00 make 49.00. The tax of 8.25 percent is 4.0425,
    // rounded to 4.04, and the total is 53.04. The submission then takes off the label's 9.00,
    // which leaves 44.04.
    expect(estimate).toMatchObject({ subtotal: 49, tax: 4.04, total: 53.04, returnLabelCost: 9 });
    const submitted = (await send(`${PANTRY}/return/submit`, lines)).data;
    expect(submitted).toMatchObject({
      returnOrderStatus: 'APPROVAL_PENDING',
      creditCardAmount: 44.04,
    });

    const number = submitted.returnAuthorizationNumber;
    // Must equal the first answer in full, including the refund, which is computed again for this
    // request.
    expect(await get(`return/${number}`)).toEqual(submitted);
    expect((await get('returnHistory'))[0]).toMatchObject({
      returnAuthorizationNumber: number,
      refundCreditCardAmount: 44.04,
      itemCount: 3,
    });
    expect(await get(`${PANTRY}/return/initiate`)).toMatchObject({
      orderLines: [
        { seqNumber: 1, returnableQty: 1 },
        { seqNumber: 2, returnableQty: 2 },
      ],
      nonReturnableOrderLines: [
        { reason: 'Previously returned', total: 37 },
        { reason: 'Previously returned', total: 12 },
        { reason: 'Non-returnable item' },
        { reason: 'Free Promotional item' },
      ],
    });

    // The status follows from the clock alone; no request moves the return along.
    await setClock('2026-03-18T00:00Z');
    expect((await get(`return/${number}`)).returnOrderStatus).toBe('RECEIVED');
    await setClock('2026-03-21T00:00Z');
    expect((await get(`return/${number}`)).returnOrderStatus).toBe('COMPLETED');
  });

  test('an order that comes back piece by piece is refunded to the cent', async () => {
    const order = await get(MEMBERSHIP_ORDER);
    let refunded = 0;
    for (const seqNumber of [2, 1, 2]) {
      const { data } = await send(`${MEMBERSHIP_ORDER}/return/submit`, [[seqNumber, 1]]);
      // Discount and credits arrive as negative numbers, which is why a plain sum gives the
      // refund. The label is left out of it and checked on its own.
      const rows = data.subtotal + data.discount + data.tax + data.creditsAmount;
      expect(rows - data.returnPrepaidLabel.customerPaidTotal).toBeCloseTo(data.creditCardAmount);
      refunded += cents(rows);
    }
    // Compared in whole cents, without tolerance: a single cent lost to rounding fails the test.
    expect(refunded).toBe(cents(order.total));
    expect((await get(MEMBERSHIP_ORDER)).returnEligible).toBe(false);
    // The returned goods no longer earn anything, so the rewards of the whole order are missing
    // from the balance.
    expect((await get('')).rewardsBalance).toBeCloseTo(25.5 - order.rewardsBreakdown.rewardsEarned);
  });

  // biome-ignore format: a table
  test.each([
    { what: 'nothing', order: PANTRY, lines: [] },
    { what: 'more than was delivered', order: PANTRY, lines: [[1, 4]] },
    { what: 'a line twice', order: PANTRY, lines: [[1, 3], [1, 3]] },
    { what: 'half a box', order: PANTRY, lines: [[1, 1.5]] },
    { what: 'a gift', order: PANTRY, lines: [[5, 1]] },
    { what: 'a parcel on its way', order: LATE, lines: [[2, 1]] },
    { what: 'what has gone back already', order: 'order/6100012319', lines: [[1, 2]] },
    { what: 'an order past its window', order: 'order/6100012315', lines: [[1, 1]] },
    { what: 'for another reason', order: PANTRY, lines: [[1, 1]], reasonCode: 'Other' },
    { what: 'for no reason', order: PANTRY, lines: [[1, 1]], reasonCode: '' },
  ])('returning $what is refused', async ({ order, lines, reasonCode }) => {
    // Rows without a `reasonCode` pass undefined, and `send` falls back on its default, so the
    // lines are the reason for the refusal. The unchanged count of 8 shows that a refused request
    // leaves no return behind.
    expect((await send(`${order}/return/submit`, lines, { reasonCode })).status).toBe(400);
    expect(await get('returnHistory')).toHaveLength(8);
  });

  // In the first order no label is offered, in the second it is offered but making it fails. Both
  // must end the same way: an empty label and the estimated total paid out in full.
  test.each([
    { order: 'order/6100012322', isOffered: false, hasFailed: false },
    { order: 'order/6100012321', isOffered: true, hasFailed: true },
  ])('no label is made or charged for $order', async ({ order, isOffered, hasFailed }) => {
    expect((await get(`${order}/return/initiate`)).showReturnShippingLabel).toBe(isOffered);
    const estimate = (await send(`${order}/return/estimation`, [[1, 1]])).data;
    expect(estimate.returnLabelIntegrationCallFailed).toBe(hasFailed);
    const { data } = await send(`${order}/return/submit`, [[1, 1]], { boxlessReturn: true });
    expect([data.returnPrepaidLabel, data.creditCardAmount]).toEqual([{}, estimate.total]);
    // Asks for the picture directly, as an answer without a label would not prove that none is
    // served.
    const label = await client.call(`GET /shop/labels/${data.returnAuthorizationNumber}.png`);
    expect(label.status).toBe(404);
  });

  test('labels and pictures are served without a sign-in', async () => {
    const { returnPrepaidLabel: boxless, returnEntries } = await get('return/RMA100012308');
    const { downloadUrl, trackingNumber } = (await get('return/RMA100012307')).returnPrepaidLabel;
    // Emptied after the two returns have been read, since those still need the sign-in.
    client.token = '';
    for (const path of [`/shop${boxless.qrCode}`, new URL(returnEntries[0].imageUrl).pathname]) {
      // A PNG file starts with one byte that is no letter, followed by "PNG", so the comparison
      // skips the first character.
      expect((await client.call(`GET ${path}`)).data.slice(1, 4)).toBe('PNG');
    }
    const { data: pdf } = await client.call(`GET /shop${downloadUrl}`);
    // The flag `s` lets the dot match line breaks, as name and tracking number stand on different
    // lines of the document.
    expect(pdf).toMatch(new RegExp(`^%PDF.*Ana Lee.*${trackingNumber}`, 's'));
    // A PDF viewer finds the parts of the document by these positions.
    const table = pdf.slice(Number(/startxref\n(\d+)/.exec(pdf)?.[1]));
    // An entry in use has a ten-digit position, the generation 00000 and an "n". Each position
    // must lead to the start of the object with the matching number, so text added to the document
    // without new positions fails here.
    const starts = [...table.matchAll(/(\d{10}) 00000 n/g)].map(([, at]) => pdf.slice(Number(at)));
    expect(starts.map((part) => part.slice(0, 7))).toEqual(
      [1, 2, 3, 4, 5].map((n) => `${n} 0 obj`),
    );
  });
});
