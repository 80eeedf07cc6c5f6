import { isDay } from '../days';
import { bodyFields, type Operation, operations, Refusal, readText } from '../operations';
import { billAnswer, cardAnswer, SHIPPING } from './answers';
import { currentRecipient, type Membership, nextBill } from './Customer';
import { amount, MARKETS } from './markets';
import type { Shop } from './shop';
import { DAY, processingTime, timestamp } from './time';

const MOST_DAYS_AHEAD = 90;

function readProcessingTime(context: Operation, now: number): number {
  const day = readText(bodyFields(context), 'autoshipDate');
  const time = processingTime(day);
  if (!isDay(day) || time <= now || time > now + MOST_DAYS_AHEAD * DAY) {
    throw new Refusal(400, `"autoshipDate" must be one of the next ${MOST_DAYS_AHEAD} days`);
  }
  return time;
}

export function membershipOperations(shop: Shop) {
  const withMembership = (context: Operation, state: Membership['state']) => {
    const { customer, now } = shop.serve(context);
    const { membership } = customer;
    if (membership?.state !== state) throw new Refusal(400, `There is no ${state} membership`);
    return { membership, now };
  };

  return operations()
    .get('/user/US/credits', (context) =>
      context.json({
        success: true,
        totalBalance: amount(shop.serve(context).customer.creditsCents),
      }),
    )
    .get('/user/auralisSummary', (context) => {
      const { member, membership } = shop.serve(context).customer;
      return context.json({
        autoshipStatus: `${membership?.state.toUpperCase() ?? 'NON'}_AUTOSHIP`,
        currency: MARKETS[member.account.marketCode].currency,
        nextAutoshipDate: membership?.state === 'active' ? timestamp(membership.nextAt) : null,
      });
    })
    .get('/user/autoshipTemplate', (context) => {
      const { customer } = shop.serve(context);
      const { member, membership } = customer;
      if (!membership) throw new Refusal(404, 'The member has no membership');
      const bill = nextBill(customer, membership);
      const recipient = currentRecipient(member);
      return context.json({
        ...billAnswer(bill, context),
        orderNumber: `70${member.account.userId}`,
        status: 'open',
        nextAutoshipDate: timestamp(membership.nextAt),
        lastAutoshipDate: timestamp(membership.lastAt),
        shippingAddress: recipient.address,
        shippingDeliveryDays: SHIPPING.description,
        paymentInfo: cardAnswer(recipient),
        credits: { amount: amount(bill.cents.credits) },
      });
    })
    .put('/user/autoshipDate', (context) => {
      const { membership, now } = withMembership(context, 'active');
      membership.nextAt = readProcessingTime(context, now);
      return context.json({});
    })
    .put('/user/cancelAutoship', (context) => {
      withMembership(context, 'active').membership.state = 'cancelled';
      return context.json({});
    })
    .put('/user/reinstateAutoship', (context) => {
      const { membership, now } = withMembership(context, 'cancelled');
      membership.nextAt = readProcessingTime(context, now);
      membership.state = 'active';
      return context.json({});
    });
}
