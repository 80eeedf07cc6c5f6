/*
 * Serves a member's returns: the history, one return, the lines on offer, an estimate and the
 * submission. Estimate and submission read the lines and price them through the same functions,
 * which keeps their sums equal. The refund shown for a return is worked out anew by `settle` from
 * the returns that stand before it in `customer.returns`, so the order of that list matters. A
 * submission must therefore add the return before it settles it.
 */
import {
  bodyFields,
  type Fields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readItems,
  readNumber,
} from '../operations';
import { productAnswer, trackingNumber } from './answers';
import { addRewards, type Customer, openReturn } from './Customer';
import { amount } from './markets';
import type { Order } from './Order';
import { listEntry } from './orders';
import { type Line, lineCents, sumOf } from './pricing';
import {
  LABEL_CENTS,
  RETURN_REASONS,
  type Refund,
  type Return,
  refundFor,
  returnStatus,
  sortForReturn,
  WAREHOUSE,
} from './Return';
import { findOrder, type Shop } from './shop';
import { timestamp } from './time';

const NOTHING: Refund = { subtotal: 0, discount: 0, tax: 0, credits: 0, rewards: 0, total: 0 };

/**
 * Stays true for an order whose label is 'failing', so callers that charge for a label have to
 * test that as well.
 */
const offersLabel = ({ market, returnLabel }: Order) => market === 'US' && returnLabel !== 'none';

/** Deductions are negative, so that the rows can simply be added up. */
function refundAnswer(refund: Refund, { card }: Order) {
  // Four known digits are padded with twelve stars to 16 characters. Without a card both card
  // fields are undefined, and JSON leaves them out.
  return {
    subtotal: amount(refund.subtotal),
    discount: amount(-refund.discount),
    tax: amount(refund.tax),
    creditsAmount: amount(-refund.credits),
    rewards: amount(refund.rewards),
    cardTypeName: card?.creditCardType.toLowerCase(),
    cardNumber: card?.lastfourDigits.padStart(16, '*'),
  };
}

/**
 * Counts the earlier returns alone, so a later one cannot change the sum of this one. `sent` must
 * be the very object in the list: for a copy, `indexOf` gives -1 and `slice(0, -1)` would take
 * nearly all returns as earlier ones. A refund of 53.04 with a label of 9.00 puts 44.04 on the
 * card.
 */
function settle(sent: Return, { returns }: Customer) {
  const { order, lines, label, isReplaced } = sent;
  // A replaced return pays nothing back, and its label is not deducted either, which would make
  // the amount negative.
  if (isReplaced) return { refund: NOTHING, creditCardAmount: 0 };
  const refund = refundFor(order, lines, returns.slice(0, returns.indexOf(sent)));
  return { refund, creditCardAmount: amount(refund.total - (label ? LABEL_CENTS[label] : 0)) };
}

/**
 * Without a label the answer is an empty object, not null.
 */
function labelAnswer({ number, label }: Return) {
  if (!label) return {};
  return {
    trackingNumber: trackingNumber(number),
    labelType: label,
    customerPaidTotal: amount(LABEL_CENTS[label]),
    ...(label === 'BOX_LESS'
      ? { qrCode: `/labels/${number}.png` }
      : { downloadUrl: `/labels/${number}.pdf` }),
  };
}

/**
 * Both the submission and the later lookup answer through here, so the app sees the same fields
 * each time.
 */
function returnAnswer(sent: Return, customer: Customer, now: number, context: Operation) {
  const { order, reason } = sent;
  const { status, since } = returnStatus(sent, now);
  const { refund, creditCardAmount } = settle(sent, customer);
  return {
    returnAuthorizationNumber: sent.number,
    originalOrderNumber: order.number,
    returnOrderStatus: status,
    returnOrderTimestamp: timestamp(sent.createdAt),
    returnModifiedTimestamp: timestamp(since),
    refundReason: reason,
    refundReasonDisplay: RETURN_REASONS[reason],
    returnEntries: sent.lines.map(({ seqNumber, product, quantity, unitCents }) => ({
      seqNumber,
      code: product.code,
      ...productAnswer(product, context),
      qty: quantity,
      listPrice: amount(unitCents),
    })),
    returnPrepaidLabel: labelAnswer(sent),
    warehouseName: WAREHOUSE.name,
    shipTo: WAREHOUSE.address,
    currency: order.currency,
    currencyIso: order.currency,
    ...refundAnswer(refund, order),
    deliveryCost: 0,
    creditCardAmount,
  };
}

/** Returns the requested lines. Refuses a line that is listed twice, and more pieces than the member still has. */
function readLines(body: Fields, order: Order, { returns }: Customer, now: number): Line[] {
  // The quantities are those still open to return, not those ordered: after 2 of 3 pieces have
  // gone back, the limit is 1. `filter` makes a new array, which the loop below may shorten.
  const returnable = sortForReturn(order, returns, now).filter(({ hindrance }) => !hindrance);
  const lines = readItems(body.returnAuthLines).map((asked) => {
    // The comparison is strict, so a number sent as text finds no line.
    const line = returnable.find(({ seqNumber }) => seqNumber === asked.seqNumber);
    if (!line) throw new Refusal(400, `Line ${asked.seqNumber} cannot be returned`);
    const quantity = readNumber(asked, 'qty');
    if (!Number.isInteger(quantity) || quantity < 1 || quantity > line.quantity) {
      throw new Refusal(400, `"qty" of line ${line.seqNumber} must be 1 to ${line.quantity}`);
    }
    // Taking the line out is what makes a second mention of it fail the search above. Otherwise 3
    // + 3 pieces of a line of 3 would pass, as each request alone is within the limit.
    returnable.splice(returnable.indexOf(line), 1);
    // The copy carries the requested quantity and leaves the line it came from unchanged.
    return { ...line, quantity };
  });
  if (lines.length === 0) throw new Refusal(400, 'A return needs at least one line');
  return lines;
}

function readReason(body: Fields): Return['reason'] {
  // The set folds equal codes into one, so anything left in `others` means that the lines
  // disagree.
  const [code, ...others] = new Set(readItems(body.returnAuthLines).map((line) => line.reasonCode));
  // `hasOwn` keeps out inherited names such as "toString", which a plain lookup would find.
  if (others.length > 0 || !Object.hasOwn(RETURN_REASONS, String(code))) {
    throw new Refusal(400, 'All lines need the same "reasonCode", one of those offered');
  }
  if (code === 'Other') throw new Refusal(400, 'Only the support takes returns for other reasons');
  return code as Return['reason'];
}

export function returnOperations(shop: Shop) {
  return operations()
    .get('/user/returnHistory', (context) => {
      const { customer, now } = shop.serve(context);
      // `itemCount` has to follow the spread, as it replaces the count of the whole order with
      // that of the returned pieces.
      const entries = customer.returns.map((sent) => ({
        ...listEntry(sent.order, now),
        returnAuthorizationNumber: sent.number,
        returnOrderStatus: returnStatus(sent, now).status.toLowerCase(),
        refundType: sent.isReplaced ? 'DoNotRefund' : 'CreditCard',
        refundCreditCardAmount: settle(sent, customer).creditCardAmount,
        itemCount: sumOf(sent.lines, ({ quantity }) => quantity),
      }));
      return context.json(entries.reverse());
    })
    .get('/user/return/:number', (context) => {
      const { customer, now } = shop.serve(context);
      // Searches this customer's own returns, so another member's number is answered with a 404.
      const sent = customer.returns.find(({ number }) => number === context.req.param('number'));
      if (!sent) throw new Refusal(404, 'No such return');
      return context.json(returnAnswer(sent, customer, now, context));
    })
    .get('/user/order/:number/return/initiate', (context) => {
      const { customer, now } = shop.serve(context);
      const order = findOrder(customer, context);
      // A line that went back in part shows up in both lists: with 2 of 3 boxes at 18.50 returned,
      // one is still on offer and the other two appear as not returnable, with a total of 37.00.
      const lines = sortForReturn(order, customer.returns, now);
      return context.json({
        orderNumber: order.number,
        currency: order.currency,
        showReturnShippingLabel: offersLabel(order),
        orderLines: lines
          .filter(({ hindrance }) => !hindrance)
          .map(({ seqNumber, product, quantity, unitCents }) => ({
            seqNumber,
            ...productAnswer(product, context),
            returnableQty: quantity,
            listPrice: amount(unitCents),
          })),
        nonReturnableOrderLines: lines
          .filter(({ hindrance }) => hindrance)
          .map((line) => ({
            reason: line.hindrance,
            ...productAnswer(line.product, context),
            total: amount(lineCents(line)),
          })),
        returnReasonCodes: Object.entries(RETURN_REASONS).map(([code, description]) => ({
          code,
          description,
        })),
      });
    })
    .post('/user/order/:number/return/estimation', (context) => {
      const { customer, now } = shop.serve(context);
      const order = findOrder(customer, context);
      const lines = readLines(bodyFields(context), order, customer, now);
      // Nothing is stored for an estimate, so all existing returns count as earlier ones. The
      // label's price is given beside `total`, not taken off it; the submission deducts it.
      const refund = refundFor(order, lines, customer.returns);
      const hasFailed = order.returnLabel === 'failing';
      const hasLabel = offersLabel(order) && !hasFailed;
      return context.json({
        returnLabelIntegrationCallFailed: hasFailed,
        boxLessReturnLabelCost: hasLabel ? amount(LABEL_CENTS.BOX_LESS) : 0,
        returnLabelCost: hasLabel ? amount(LABEL_CENTS.PREPAID_LABEL) : 0,
        ...refundAnswer(refund, order),
        total: amount(refund.total),
      });
    })
    .post('/user/order/:number/return/submit', (context) => {
      const { customer, now } = shop.serve(context);
      const order = findOrder(customer, context);
      const body = bodyFields(context);
      const chosenLabel = readBoolean(body, 'boxlessReturn') ? 'BOX_LESS' : 'PREPAID_LABEL';
      // The arguments are evaluated before the call, so a refused line or reason throws while no
      // return has been opened yet.
      const sent = openReturn(customer, {
        order,
        createdAt: now,
        lines: readLines(body, order, customer, now),
        reason: readReason(body),
        label: offersLabel(order) && order.returnLabel !== 'failing' ? chosenLabel : undefined,
      });
      // Comes after `openReturn`, because `settle` looks for the return in the customer's list.
      // The minus takes back the rewards that the returned goods had earned.
      addRewards(customer, -settle(sent, customer).refund.rewards);
      return context.json(returnAnswer(sent, customer, now, context));
    });
}
