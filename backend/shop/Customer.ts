import { defaultAddress, homeAddress } from '../addresses';
import type { Member } from '../members';
import { defaultCard } from '../payments';
import { amount } from './markets';
import { type Fortune, type Order, packParcels, type Recipient } from './Order';
import { type Bill, priceBasket } from './pricing';
import type { Basket } from './products';
import type { Return } from './Return';
import { DAY } from './time';

export const ORDER_INTERVAL = 30 * DAY;
/** A membership loses its benefits when this much lies between two of its orders. */
const BENEFITS_END = 60 * DAY;

export interface Membership {
  state: NonNullable<Member['membership']>;
  basket: Basket;
  lastAt: number;
  nextAt: number;
}

/** All that the shop knows of a member. Orders and returns stand oldest first. */
export interface Customer {
  member: Member;
  membership?: Membership;
  creditsCents: number;
  orders: Order[];
  returns: Return[];
}

export const currentRecipient = (member: Member): Recipient => ({
  address: defaultAddress(member) ?? homeAddress(member),
  card: defaultCard(member),
});

const numberFor = (kind: string, { account }: Member, earlier: unknown[]) =>
  `${kind}${account.userId}${String(earlier.length + 1).padStart(2, '0')}`;

export function placeOrder(
  { member, orders }: Customer,
  details: Bill & Recipient & Fortune & { placedAt: number },
): Order {
  // The address is a copy: the member may change hers, but not where an order went.
  const placed = {
    ...details,
    address: { ...details.address },
    number: numberFor('6', member, orders),
  };
  const order = { ...placed, parcels: packParcels(placed) };
  orders.push(order);
  return order;
}

export function openReturn({ member, returns }: Customer, details: Omit<Return, 'number'>): Return {
  const opened = { ...details, number: numberFor('RMA', member, returns) };
  returns.push(opened);
  return opened;
}

const rewardsCentsOf = ({ account }: Member) => Math.round(account.rewardsBalance * 100);

/** Negative `cents` take rewards away, but only down to 0: the member may have spent them already. */
export function addRewards({ member }: Customer, cents: number) {
  member.account.rewardsBalance = amount(Math.max(0, rewardsCentsOf(member) + cents));
}

/** Updates rewards and credits by what an order uses and earns, or reverts that if it is cancelled. */
export function bookBalances(customer: Customer, { cents }: Bill, as: 'placed' | 'cancelled') {
  const sign = as === 'placed' ? 1 : -1;
  addRewards(customer, sign * (cents.rewardsEarned - cents.rewardsApplied));
  customer.creditsCents -= sign * cents.credits;
}

const keepsBenefits = ({ lastAt, nextAt }: Membership) => nextAt - lastAt < BENEFITS_END;

export function nextBill({ member, creditsCents }: Customer, membership: Membership): Bill {
  return priceBasket(membership.basket, member.account.marketCode, {
    type: 'Auralis',
    hasBenefits: keepsBenefits(membership),
    rewardsCents: rewardsCentsOf(member),
    creditsCents,
  });
}

/** Places the membership's orders that have fallen due. Each uses up the rewards of the last. */
export function placeDueOrders(customer: Customer, now: number) {
  const { member, membership } = customer;
  while (membership?.state === 'active' && membership.nextAt <= now) {
    const bill = nextBill(customer, membership);
    if (!keepsBenefits(membership)) member.account.rewardsBalance = 0;
    placeOrder(customer, { ...bill, ...currentRecipient(member), placedAt: membership.nextAt });
    bookBalances(customer, bill, 'placed');
    membership.lastAt = membership.nextAt;
    membership.nextAt += ORDER_INTERVAL;
  }
}
