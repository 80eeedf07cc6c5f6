import { lastReturnTime, type Order } from './Order';
import { type Line, lineCents, sumOf } from './pricing';
import { DAY } from './time';

export const RETURN_REASONS = {
  BUYERSREMORSE: 'Changed my mind',
  TASTE: 'I don’t like the taste',
  DAMAGED: 'Items arrived damaged',
  LEAVINGPROGRAM: 'Leaving the program',
  Other: 'Other',
};

export const LABEL_CENTS = { BOX_LESS: 700, PREPAID_LABEL: 900 };

export const WAREHOUSE = {
  name: 'Kelvora Returns',
  address: {
    address1: '500 Depot Way',
    address2: 'Dock 4',
    city: 'Reno',
    stateProvince: 'NV',
    postalCode: '89501',
  },
};

export interface Return {
  number: string;
  order: Order;
  createdAt: number;
  /** Lines of the order, each with the quantity that goes back. */
  lines: Line[];
  reason: keyof typeof RETURN_REASONS;
  label?: keyof typeof LABEL_CENTS;
  /** True if the support has sent new items instead of money. */
  isReplaced?: boolean;
  /** The support has taken the return off its usual course. */
  heldAs?: 'INITIATED' | 'CANCELLED' | 'CANCELED' | 'PAYMENT_REVERSED';
}

const COURSE = [
  { status: 'COMPLETED', after: 8 * DAY },
  { status: 'RECEIVED', after: 5 * DAY },
];

export function returnStatus({ heldAs, createdAt }: Return, now: number) {
  if (heldAs) return { status: heldAs, since: createdAt };
  const reached = COURSE.find(({ after }) => createdAt + after <= now);
  return {
    status: reached?.status ?? 'APPROVAL_PENDING',
    since: createdAt + (reached?.after ?? 0),
  };
}

/** The items of a cancelled return stay with the member. */
function returnedLines(order: Order, returns: Return[]): Line[] {
  return returns
    .filter((other) => other.order === order && !other.heldAs?.startsWith('CANCEL'))
    .flatMap(({ lines }) => lines);
}

interface SortedLine extends Line {
  /** Why this much of the line can't be returned. */
  hindrance?: string;
}

/** Returns the order's lines. A line that was partly returned before is split in two. */
export function sortForReturn(order: Order, returns: Return[], now: number): SortedLine[] {
  const returned = returnedLines(order, returns);
  return order.parcels
    .flatMap((parcel) =>
      parcel.lines.flatMap((line) => {
        const gone = sumOf(returned, ({ seqNumber, quantity }) =>
          seqNumber === line.seqNumber ? quantity : 0,
        );
        const hindrances = {
          'Free Promotional item': line.unitCents === 0,
          'Non-returnable item': line.product.isFinalSale,
          'Not delivered': now < parcel.arrivesAt || parcel.missing,
          'Past return window': lastReturnTime(parcel) < now,
        };
        const hindrance = Object.entries(hindrances).find(([, applies]) => applies)?.[0];
        return [
          { ...line, quantity: line.quantity - gone, hindrance },
          { ...line, quantity: gone, hindrance: 'Previously returned' },
        ];
      }),
    )
    .filter(({ quantity }) => quantity > 0)
    .sort((one, other) => one.seqNumber - other.seqNumber);
}

/**
 * Returns the lines' share of each of the order's amounts. Rounding takes the earlier returns into account, so that an
 * order which is returned in parts is refunded to the cent.
 */
export function refundFor(order: Order, lines: Line[], earlierReturns: Return[]) {
  const { cents } = order;
  const earlier = sumOf(returnedLines(order, earlierReturns), lineCents);
  const subtotal = sumOf(lines, lineCents);
  const share = (whole: number) =>
    Math.round((whole * (earlier + subtotal)) / cents.subtotal) -
    Math.round((whole * earlier) / cents.subtotal);
  const discount = share(cents.discount + cents.rewardsApplied);
  const tax = share(cents.tax);
  const credits = share(cents.credits);
  return {
    subtotal,
    discount,
    tax,
    credits,
    rewards: share(cents.rewardsEarned),
    total: subtotal - discount + tax - credits,
  };
}

export type Refund = ReturnType<typeof refundFor>;
