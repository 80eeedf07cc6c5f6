/*
 * Makes up a member's order history from their account and the state's clock, and answers requests
 * for the list, for one order and for the returns. All three routes read the history through the
 * same perMember function, so a number from the list can be looked up for its details. The list
 * and the details are two shapes of one internal order, and a return is a list entry with a few
 * fields added or replaced.
 */
import { addDays, dayIn } from './days';
import type { Member } from './members';
import { operations, Refusal, signedInMember } from './operations';
import { currencies, orderLines, products } from './products';
import { perMember, type State } from './state';

/** One order every 30 days: the newest in process, the one before it on its way, the others completed. */
function startingOrders(state: State, member: Member) {
  const { account, historyDays, timeZone } = member;
  const today = dayIn(timeZone, state.now());
  // A history of 365 days gives 12 orders, and one of fewer than 30 days gives none.
  return Array.from({ length: Math.floor(historyDays / 30) }, (_, index) => {
    // Index 0 was placed 2 days ago, index 1 32 days ago, index 2 62 days ago.
    const placed = addDays(today, -(index * 30 + 2));
    const orderStatus = ['In Process', 'Shipped'][index] ?? 'Completed';
    // Indexes 2, 5, 8 and so on hold a shaker instead of the kit. The order type below uses the
    // same condition, so the two must change together.
    const lines = orderLines([
      [index % 3 === 2 ? products.shaker : products.kit, 1],
      [products.lemonBars, 2],
    ]);
    // With the kit this is 349.5 + 2 × 18.5 = 386.5, with the shaker 12 + 37 = 49.
    const subtotal = lines.reduce((sum, { total }) => sum + total, 0);
    // An empty text stands for "not yet". The answers below test for it to leave out packages and
    // deliveries.
    const shipped = index > 0 ? `${addDays(placed, 2)}T09:00:00Z` : '';
    const delivered = index > 1 ? `${addDays(placed, 5)}T18:00:00Z` : '';
    return {
      orderNumber: `6${account.userId}${String(index).padStart(2, '0')}`,
      placedAt: `${placed}T15:30:00Z`,
      orderType: index % 3 === 2 ? 'On-Demand' : 'Auralis',
      orderStatus,
      currency: currencies[account.marketCode],
      subtotal,
      lines,
      shipped,
      delivered,
    };
  });
}

type Order = ReturnType<typeof startingOrders>[number];

/**
 * The item count adds up quantities, not lines: one kit and two boxes of bars make 3.
 */
function listEntry(order: Order) {
  return {
    orderNumber: order.orderNumber,
    orderPlacedDate: order.placedAt,
    orderTotal: order.subtotal,
    currencyCode: order.currency,
    orderStatus: order.orderStatus.toLowerCase(),
    orderType: order.orderType,
    itemCount: order.lines.reduce((count, { qty }) => count + qty, 0),
    deliveryDetails: order.delivered ? [{ deliveredDate: order.delivered }] : [],
    orderShippedDate: order.shipped,
  };
}

/**
 * Only the day part of placedAt goes to addDays. The scheduled day is the fifth after the order,
 * the same day on which delivered orders arrive.
 */
function details(order: Order) {
  const trackingNumber = `1Z${order.orderNumber}`;
  const inPackage = {
    packageId: `PK-${order.orderNumber}`,
    trackingNumber,
    trackingUrl: `https://carrier.example/track/${trackingNumber}`,
    shippedDate: order.shipped,
    scheduledDate: `${addDays(order.placedAt.slice(0, 10), 5)}T12:00:00Z`,
    rescheduledDate: '',
    deliveredDate: order.delivered,
    missingPackageStatus: null,
    displayReportProblem: order.delivered !== '',
    items: order.lines,
  };
  return {
    orderNumber: order.orderNumber,
    orderDate: order.placedAt,
    orderType: order.orderType,
    orderStatus: order.orderStatus,
    currency: order.currency,
    subtotal: order.subtotal,
    shippingCharges: 0,
    orderLines: order.lines,
    shipTo: { address1: '100 Main St', city: 'Austin', stateProvince: 'TX', postalCode: '78701' },
    orderCancelationEligibility: order.orderStatus === 'In Process',
    orderCancelationInEligibility: order.orderStatus !== 'In Process',
    orderCancelationRequested: false,
    returnInitiable: order.delivered !== '',
    returnEligible: false,
    packages: order.shipped ? [inPackage] : [],
  };
}

export function orderOperations(state: State) {
  const ordersOf = perMember((member) => startingOrders(state, member));
  return operations()
    .get('/user/orderHistory', (context) =>
      context.json(ordersOf(signedInMember(context)).map(listEntry)),
    )
    .get('/user/order/:number', (context) => {
      // The search covers only the member's own orders, so the number of someone else's order
      // gives a 404.
      const orders = ordersOf(signedInMember(context));
      const order = orders.find(({ orderNumber }) => orderNumber === context.req.param('number'));
      if (!order) throw new Refusal(404, 'No such order');
      return context.json(details(order));
    })
    .get('/user/returnHistory', (context) => {
      // On-Demand orders start at index 2, so a history of fewer than 90 days has no returns. The
      // newest match comes first and is the only one kept.
      const returned = ordersOf(signedInMember(context)).filter(
        ({ orderType, delivered }) => orderType === 'On-Demand' && delivered,
      );
      // The item count must stand after the spread to replace the order's 3 with the single
      // returned box.
      return context.json(
        returned.slice(0, 1).map((order) => ({
          ...listEntry(order),
          returnAuthorizationNumber: `RMA${order.orderNumber}`,
          returnOrderStatus: 'received',
          refundCreditCardAmount: products.lemonBars.unitPrice,
          refundType: 'credit card',
          itemCount: 1,
        })),
      );
    });
}
