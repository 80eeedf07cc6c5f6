import { homeAddress } from '../addresses';
import { dayIn } from '../days';
import type { Member } from '../members';
import { defaultCard } from '../payments';
import { type Customer, type Membership, ORDER_INTERVAL, openReturn, placeOrder } from './Customer';
import { priceBasket, type Terms } from './pricing';
import { MEMBERSHIP_BASKET, type Purchase, STORIES, type Story } from './stories';
import { DAY, MINUTE, processingTime } from './time';

const CREDITS_CENTS = 1250;
/** What the coach gives towards each order of the membership. */
const MONTHLY_CREDITS_CENTS = 500;

function startingMembership(member: Member, story: Story, start: Date): Membership | undefined {
  if (!member.membership) return undefined;
  const { sinceLast, between } = story.days ?? { sinceLast: 18, between: 30 };
  const lastAt = processingTime(dayIn(member.timeZone, start)) - sinceLast * DAY;
  return {
    state: member.membership,
    basket: MEMBERSHIP_BASKET,
    lastAt,
    nextAt: lastAt + between * DAY,
  };
}

/** Returns the membership's last order, and earlier ones back to when the member began recording. */
function membershipPurchases({ member, membership }: Customer, now: number) {
  if (!membership) return [];
  const lastAgo = now - membership.lastAt;
  const earlier = Math.floor(Math.max(0, member.historyDays * DAY - lastAgo) / ORDER_INTERVAL);
  return Array.from({ length: 1 + earlier }, (_, index) => ({
    ago: lastAgo + index * ORDER_INTERVAL,
    basket: membership.basket,
    isMembership: true,
  }));
}

export function startingCustomer(member: Member, start: Date): Customer {
  const { account, historyDays, shopping } = member;
  const now = Math.floor(start.getTime() / MINUTE) * MINUTE;
  const story = account.hasPurchasedKit ? STORIES[shopping ?? 'plain'] : {};
  const customer: Customer = {
    member,
    membership: startingMembership(member, story, start),
    creditsCents: historyDays > 0 ? CREDITS_CENTS : 0,
    orders: [],
    returns: [],
  };
  const recipient = { address: homeAddress(member), card: defaultCard(member) };
  const purchases: (Purchase & { isMembership?: boolean })[] = [
    ...membershipPurchases(customer, now),
    ...(story.purchases ?? []),
  ].sort((one, other) => other.ago - one.ago);

  let rewardsCents = 0;
  for (const { ago, basket, isMembership, cancelledAgo, sentBack, ...fortune } of purchases) {
    const terms: Terms = isMembership
      ? { type: 'Auralis', hasBenefits: true, rewardsCents, creditsCents: MONTHLY_CREDITS_CENTS }
      : { type: 'On-Demand' };
    const order = placeOrder(customer, {
      ...priceBasket(basket, account.marketCode, terms),
      ...recipient,
      ...fortune,
      placedAt: now - ago,
      cancellationAskedAt: cancelledAgo === undefined ? undefined : now - cancelledAgo,
    });
    if (isMembership) rewardsCents = order.cents.rewardsEarned;
    if (sentBack) {
      const lines = order.lines
        .slice(0, 1)
        .map((line) => ({ ...line, quantity: line.quantity - 1 }));
      openReturn(customer, { ...sentBack, order, lines, createdAt: now - sentBack.ago });
    }
  }
  return customer;
}
