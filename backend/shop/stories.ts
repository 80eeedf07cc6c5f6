import type { StoryName } from '../members';
import type { Fortune } from './Order';
import { type Basket, products } from './products';
import type { Return } from './Return';
import { DAY, HOUR, MINUTE } from './time';

type Sending = Pick<Return, 'reason' | 'label' | 'isReplaced' | 'heldAs'>;

/** Times are milliseconds before the member's first request to the shop. */
export interface Purchase extends Omit<Fortune, 'cancellationAskedAt'> {
  ago: number;
  basket: Basket;
  cancelledAgo?: number;
  /** The first line goes back, all but one piece of it. */
  sentBack?: Sending & { ago: number };
}

export interface Story {
  /** For a membership: the days since its last order, and from that one to the next. */
  days?: { sinceLast: number; between: number };
  /** What was bought besides the membership's orders. */
  purchases?: Purchase[];
}

const { kit, lemonBars, cocoaShake, tomatoSoup, berryOats, shaker, booklet, vitamins } = products;

export const MEMBERSHIP_BASKET: Basket = [
  [kit, 1],
  [lemonBars, 2],
  [booklet, 1],
];
const twoParcels: Basket = [
  [kit, 1],
  [berryOats, 2],
];
const snacks: Basket = [
  [lemonBars, 3],
  [shaker, 1],
];
const meals: Basket = [
  [tomatoSoup, 2],
  [berryOats, 1],
];
const pantry: Basket = [
  [lemonBars, 3],
  [cocoaShake, 2],
  [shaker, 1],
  [vitamins, 1],
  [booklet, 1],
];

const returned = (orderDays: number, returnDays: number, how: Partial<Sending>): Purchase => ({
  ago: orderDays * DAY,
  basket: orderDays % 2 ? meals : snacks,
  sentBack: { ago: returnDays * DAY, reason: 'TASTE', ...how },
});

export const STORIES: Record<StoryName, Story> = {
  plain: {
    purchases: [{ ago: 9 * DAY, basket: snacks }],
  },
  firstOrder: {
    days: { sinceLast: 4, between: 30 },
  },
  longPause: {
    days: { sinceLast: 55, between: 58 },
  },
  lapsed: {
    days: { sinceLast: 70, between: 75 },
  },
  frequent: {
    purchases: [
      { ago: 12 * HOUR, basket: snacks },
      // This order is on the truck already, which the shop doesn't know yet.
      { ago: 43 * HOUR, basket: meals },
      { ago: 3.5 * DAY, basket: meals },
      { ago: 6.5 * DAY, basket: twoParcels },
      { ago: 7 * DAY, basket: twoParcels, isLate: true },
      { ago: 9 * DAY, basket: pantry },
      { ago: 11 * DAY, basket: pantry, returnLabel: 'none' },
      { ago: 13 * DAY, basket: pantry, returnLabel: 'failing' },
      returned(20, 1, { label: 'BOX_LESS', reason: 'BUYERSREMORSE' }),
      returned(23, 2, { label: 'PREPAID_LABEL' }),
      { ...returned(26, 3, { reason: 'LEAVINGPROGRAM' }), returnLabel: 'none' },
      returned(29, 6, { label: 'PREPAID_LABEL' }),
      returned(64, 50, { label: 'BOX_LESS' }),
      returned(95, 85, { reason: 'DAMAGED', isReplaced: true }),
      returned(150, 140, { heldAs: 'CANCELLED' }),
      returned(215, 200, { label: 'PREPAID_LABEL', heldAs: 'PAYMENT_REVERSED' }),
    ],
  },
  everyStatus: {
    purchases: [
      { ago: MINUTE, basket: [[shaker, 1]] },
      { ago: HOUR, basket: snacks },
      { ago: 3 * HOUR, basket: meals },
      { ago: 5 * HOUR, basket: snacks },
      { ago: 12 * HOUR, basket: meals },
      { ago: 20 * HOUR, basket: snacks, cancelledAgo: 2 * HOUR },
      { ago: 2.25 * DAY, basket: twoParcels },
      { ago: 4 * DAY, basket: meals },
      { ago: 6 * DAY, basket: snacks },
      returned(12, 4, { heldAs: 'INITIATED' }),
      { ago: 15 * DAY, basket: meals, cancelledAgo: 14.5 * DAY },
      { ago: 20 * DAY, basket: snacks, stoppedAs: 'Canceled' },
      { ago: 25 * DAY, basket: meals, stoppedAs: 'Error' },
      returned(45, 35, { heldAs: 'CANCELED' }),
    ],
  },
};
