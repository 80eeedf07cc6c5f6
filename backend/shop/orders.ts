/*
 * Answers a member's requests about placed orders: the history, whole or in pages, one order in
 * detail, a cancellation and the report of a missing parcel. Each handler takes the customer and
 * one `now` from `shop.serve`, and dates and statuses are worked out from that moment. Two of the
 * builders feed each other, parcels into the order; the third makes the short entry that the
 * return history reuses. Handlers that change something run their own checks first, so a thrown
 * `Refusal` leaves the order as it was.
 */
import {
  bodyFields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readText,
} from '../operations';
import { billAnswer, cardAnswer, lineAnswers, SHIPPING, trackingNumber } from './answers';
import { bookBalances } from './Customer';
import { amount } from './markets';
import {
  askForCancellation,
  canBeCancelled,
  canBeReported,
  deliveredParcels,
  lastReturnTime,
  type Order,
  orderStatus,
  type Parcel,
  shippedParcels,
} from './Order';
import { sumOf } from './pricing';
import { type Return, sortForReturn } from './Return';
import { findOrder, type Shop } from './shop';
import { timestamp } from './time';

/**
 * An order of two parcels with one delivered still gets an empty `deliveryDetails`, since the
 * dates appear once the delivered parcels equal all parcels in number. `reverse()` works in place,
 * so `deliveredParcels` has to hand out an array of its own.
 */
export function listEntry(order: Order, now: number) {
  const [firstShipped] = shippedParcels(order, now);
  const delivered = deliveredParcels(order, now);
  return {
    orderNumber: order.number,
    orderPlacedDate: timestamp(order.placedAt),
    orderTotal: amount(order.cents.total),
    currencyCode: order.currency,
    orderStatus: orderStatus(order, now).toLowerCase(),
    orderType: order.type,
    itemCount: sumOf(order.lines, ({ quantity }) => quantity),
    // The last delivery comes first: the app shows the first date as that of the order.
    deliveryDetails:
      delivered.length === order.parcels.length
        ? delivered.reverse().map(({ arrivesAt }) => ({ deliveredDate: timestamp(arrivesAt) }))
        : [],
    orderShippedDate: firstShipped ? timestamp(firstShipped.shippedAt) : '',
  };
}

/**
 * Called for all parcels as soon as one has shipped, so this parcel may still be in the house. If
 * it is scheduled for the 14th and arrives on the 16th, `rescheduledDate` is blank until the 14th,
 * then names the 16th, and `deliveredDate` joins it on the 16th.
 */
function parcelAnswer(order: Order, parcel: Parcel, now: number, context: Operation) {
  const { id, shippedAt, scheduledAt, arrivesAt } = parcel;
  // Blank text stands for "not yet" here, where `missingPackageStatus` uses null.
  const onceShipped = (text: string) => (shippedAt <= now ? text : '');
  return {
    packageId: id,
    trackingNumber: onceShipped(trackingNumber(id)),
    trackingUrl: onceShipped(`https://carrier.example/track/${trackingNumber(id)}`),
    shippedDate: onceShipped(timestamp(shippedAt)),
    scheduledDate: onceShipped(timestamp(scheduledAt)),
    rescheduledDate: scheduledAt < arrivesAt && scheduledAt <= now ? timestamp(arrivesAt) : '',
    deliveredDate: arrivesAt <= now ? timestamp(arrivesAt) : '',
    missingPackageStatus: parcel.missing ?? null,
    displayReportProblem: canBeReported(order, parcel, now),
    items: lineAnswers(parcel.lines, order, context),
  };
}

/**
 * The bill is spread first, so a field of the same name below it would win.
 * `orderCancelationRequested` holds from the request until the status turns to Cancelled.
 */
function orderAnswer(order: Order, returns: Return[], now: number, context: Operation) {
  const status = orderStatus(order, now);
  const isUnderWay = shippedParcels(order, now).length > 0;
  const lastDelivered = deliveredParcels(order, now).at(-1);
  const card = cardAnswer(order);
  return {
    ...billAnswer(order, context),
    orderNumber: order.number,
    orderDate: timestamp(order.placedAt),
    orderStatus: status,
    shipTo: order.address,
    shippingDescription: SHIPPING.description,
    creditCards: card ? [card] : [],
    credits: [{ amount: amount(order.cents.credits) }],
    packages: isUnderWay
      ? order.parcels.map((parcel) => parcelAnswer(order, parcel, now, context))
      : [],
    orderCancelationEligibility: canBeCancelled(order, now),
    orderCancelationInEligibility: isUnderWay && !lastDelivered,
    orderCancelationRequested: order.cancellationAskedAt !== undefined && status !== 'Cancelled',
    returnInitiable: lastDelivered !== undefined,
    returnEligible:
      lastDelivered !== undefined &&
      sortForReturn(order, returns, now).some(({ hindrance }) => !hindrance),
    returnEligibleDate: lastDelivered && timestamp(lastReturnTime(lastDelivered)),
  };
}

/**
 * Text that is no number becomes NaN, which `isInteger` rejects along with fractions such as 1.5.
 */
function readWholeNumber({ req }: Operation, name: string, least: number): number {
  const value = Number(req.query(name));
  if (!Number.isInteger(value) || value < least) {
    throw new Refusal(400, `"${name}" must be a whole number from ${least} on`);
  }
  return value;
}

export function orderOperations(shop: Shop) {
  // `map` makes a new array, so `reverse` puts the newest first without touching
  // `customer.orders`.
  const history = (context: Operation) => {
    const { customer, now } = shop.serve(context);
    return customer.orders.map((order) => listEntry(order, now)).reverse();
  };

  return operations()
    .get('/user/orderHistory', (context) => context.json(history(context)))
    .get('/user/orderHistory/r1', (context) => {
      const entries = history(context);
      const page = readWholeNumber(context, 'page', 0);
      const size = readWholeNumber(context, 'pageSize', 1);
      // With 28 entries and a size of 10, page 2 slices from 20 to 30 and gets 8 orders, and 2.8
      // rounds up to 3 pages. A page past the end is an empty list, not an error.
      return context.json({
        orders: entries.slice(page * size, (page + 1) * size),
        pagination: { currentPage: page, totalPages: Math.ceil(entries.length / size) },
      });
    })
    .get('/user/order/:number', (context) => {
      const { customer, now } = shop.serve(context);
      const order = findOrder(customer, context);
      return context.json(orderAnswer(order, customer.returns, now, context));
    })
    .post('/user/order/:number/case/cancelOrder', (context) => {
      const { customer, now } = shop.serve(context);
      const order = findOrder(customer, context);
      if (!readText(bodyFields(context), 'cancelReason')) throw new Refusal(400, 'No reason given');
      // This handler does not ask `canBeCancelled`, so a refusal has to come from
      // `askForCancellation`, before the balances are booked.
      askForCancellation(order, now);
      bookBalances(customer, order, 'cancelled');
      return context.json({ success: true });
    })
    .post('/user/order/:number/case/missingOrder', (context) => {
      const { customer, now } = shop.serve(context);
      const order = findOrder(customer, context);
      const body = bodyFields(context);
      // The search stays within this order, so the id of another order's parcel ends in a 404.
      const parcel = order.parcels.find(({ id }) => id === body.packageId);
      if (!parcel) throw new Refusal(404, 'The order has no such package');
      if (!readText(body, 'phoneNumber')) throw new Refusal(400, 'No phone number given');
      const wantsRefund = readBoolean(body, 'refundRequested');
      if (!canBeReported(order, parcel, now)) {
        throw new Refusal(409, 'This package cannot be reported missing');
      }
      // Written after the last check. The mark stays on the parcel, where `parcelAnswer` reads it.
      parcel.missing = wantsRefund ? 'REFUNDREQUESTED' : 'REPLACEMENTREQUESTED';
      return context.json({ success: true });
    });
}
