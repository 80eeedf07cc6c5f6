/*
 * Keeps a list of payment cards for each member and answers requests to list them, choose the
 * default and delete one. The list starts from a fixed wallet, cut to a length that depends on the
 * member's history. The routes that change something first find the named card among the member's
 * own cards, then alter that list in place.
 */
import { homeAddress } from './addresses';
import { markDefault } from './defaults';
import type { Member } from './members';
import {
  bodyFields,
  type Operation,
  operations,
  Refusal,
  readText,
  signedInMember,
} from './operations';
import { perMember } from './state';

/**
 * The order matters: the first card becomes p1 and the default.
 */
const wallet = [
  { creditCardType: 'Visa', lastfourDigits: '4242', expirationMonth: '04', expirationYear: '2031' },
  {
    creditCardType: 'Mastercard',
    lastfourDigits: '4444',
    expirationMonth: '11',
    expirationYear: '2029',
  },
  { creditCardType: 'Amex', lastfourDigits: '0005', expirationMonth: '08', expirationYear: '2030' },
];

/** Cards come from the web shop: one with the kit, and another every half year. */
function startingCards(member: Member) {
  const { account, historyDays } = member;
  const address = homeAddress(member);
  // A kit buyer with 365 days of history gets 1 + 2 = 3 cards. A longer history gives no more, as
  // slice stops at the end of the wallet.
  const count = account.hasPurchasedKit ? 1 + Math.floor(historyDays / 180) : 0;
  return wallet.slice(0, count).map((card, index) => ({
    paymentId: `p${index + 1}`,
    default: index === 0,
    ...card,
    accountHolderName: `${address.firstName} ${address.lastName}`,
    // What the shop charges the card with. The app has no use for it and must not keep it.
    paymentToken: `charge-${account.userId}-${index + 1}`,
    // Billing phone numbers come without the country code.
    billingAddress: { ...address, phoneNumber: address.phoneNumber.replace(/^\d+ /, '') },
  }));
}

const cardsOf = perMember(startingCards);

/**
 * Undefined for a member without cards.
 */
export const defaultCard = (member: Member) => cardsOf(member).find((card) => card.default);

/**
 * Returns the list along with the card, because both changes need the two together.
 */
function namedCard(context: Operation) {
  const cards = cardsOf(signedInMember(context));
  const card = cards.find(({ paymentId }) => paymentId === context.req.param('id'));
  if (!card) throw new Refusal(404, 'No such card');
  return { cards, card };
}

export function paymentOperations() {
  return operations()
    .get('/user/payments', (context) => context.json(cardsOf(signedInMember(context))))
    .put('/user/payments/:id/default', (context) => {
      const { cards, card } = namedCard(context);
      // The value is not used, but a body without it is refused before the default changes.
      readText(bodyFields(context), 'market');
      markDefault(cards, card);
      return context.json({});
    })
    .delete('/user/payments/:id', (context) => {
      const { cards, card } = namedCard(context);
      if (card.default) throw new Refusal(400, 'The default card cannot be deleted');
      // splice changes the list itself, where filter would only produce a new one.
      cards.splice(cards.indexOf(card), 1);
      return context.json({ success: true });
    });
}
