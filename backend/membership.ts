/*
 * Serves a member's recurring order: a summary, the order that goes out next, and requests to move
 * its date or cancel it. Each route finds the signed-in member and then that member's record of
 * status and next date, which the routes share through `membershipOf`. The order itself is not
 * stored: `template` builds it anew for each request from the account and the record's date.
 */
import { addDays, dayIn, isDay } from './days';
import type { Member } from './members';
import { bodyFields, operations, Refusal, readText, signedInMember } from './operations';
import { currencies, orderLines, products } from './products';
import { perMember, type State } from './state';

/**
 * Only the names, the country and the phone number come from the account; the rest is the same for
 * each member.
 */
function shippingAddress({ account }: Member) {
  return {
    addressId: 'a1',
    default: true,
    firstName: account.firstName,
    lastName: account.lastName,
    addressLine1: '100 Main St',
    addressLine2: '',
    city: 'Austin',
    country: account.marketCode,
    districtCounty: '',
    postalCode: '78701',
    providence: 'Texas',
    stateProvince: 'TX',
    phoneNumber: account.phoneNumber,
  };
}

/** The order that is sent next, as long as the membership lasts. */
function template(member: Member, nextAutoshipDate: string) {
  const lines = orderLines([
    [products.kit, 1],
    [products.lemonBars, 2],
  ]);
  const subtotal = lines.reduce((sum, { total }) => sum + total, 0);
  const address = shippingAddress(member);
  // Both dates hang on the one argument: 2026-03-24 gives 2026-02-22 as the last date. The tax is
  // 22.5 in every market, so a subtotal of 100 makes a total of 122.5.
  return {
    nextAutoshipDate: `${nextAutoshipDate}T10:00:00Z`,
    lastAutoshipDate: `${addDays(nextAutoshipDate, -30)}T10:00:00Z`,
    orderNumber: `70${member.account.userId}`,
    status: 'open',
    orderType: 'Auralis',
    currency: currencies[member.account.marketCode],
    subtotal,
    tax: 22.5,
    total: subtotal + 22.5,
    shippingCharges: 0,
    shippingCode: 'STD',
    shippingDeliveryDays: '3-5 business days',
    orderLines: lines,
    shippingAddress: address,
    paymentInfo: {
      brand: 'visa',
      creditCardNumber: '**** 4242',
      expirationMonth: '4',
      expirationYear: '2031',
      address,
    },
    credits: { amount: 0 },
    rewardsBreakdown: {
      discount: { total: 0 },
      rewardsApplied: { total: 0 },
      rewardsEarned: 19.3,
      rewardsBasis: subtotal,
      percentage: 5,
    },
    orderPromotions: [],
  };
}

export function membershipOperations(state: State) {
  // Starts 12 days after today in the member's own time zone: 2026-03-12 there gives 2026-03-24.
  const membershipOf = perMember(({ membership, timeZone }) => ({
    status: membership,
    nextDate: addDays(dayIn(timeZone, state.now()), 12),
  }));
  return operations()
    .get('/user/auralisSummary', (context) => {
      const member = signedInMember(context);
      const { status, nextDate } = membershipOf(member);
      return context.json({
        autoshipStatus: status,
        currency: currencies[member.account.marketCode],
        nextAutoshipDate: status === 'ACTIVE_AUTOSHIP' ? `${nextDate}T10:00:00Z` : null,
      });
    })
    .get('/user/autoshipTemplate', (context) => {
      const member = signedInMember(context);
      const { status, nextDate } = membershipOf(member);
      if (status === 'NON_AUTOSHIP') throw new Refusal(404, 'The member has no membership');
      return context.json(template(member, nextDate));
    })
    .put('/user/autoshipDate', (context) => {
      const member = signedInMember(context);
      const membership = membershipOf(member);
      const date = readText(bodyFields(context), 'autoshipDate');
      if (membership.status !== 'ACTIVE_AUTOSHIP') throw new Refusal(400, 'No active membership');
      // `isDay` must come first, because the comparison is of plain text, which follows the
      // calendar only for days written year first. Today itself is refused.
      if (!isDay(date) || date <= dayIn(member.timeZone, state.now())) {
        throw new Refusal(400, '"autoshipDate" must be a day to come');
      }
      membership.nextDate = date;
      return context.json({});
    })
    .put('/user/cancelAutoship', (context) => {
      const membership = membershipOf(signedInMember(context));
      if (membership.status !== 'ACTIVE_AUTOSHIP') throw new Refusal(400, 'No active membership');
      membership.status = 'CANCELLED_AUTOSHIP';
      return context.json({});
    });
}
