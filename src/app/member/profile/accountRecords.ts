import type { Market } from '@/core/configuration/Market';
import {
  anything,
  boolean,
  dayText,
  identifierText,
  Misfit,
  number,
  only,
  optional,
  type Read,
  record,
  type Shape,
  text,
  textOrNumber,
  unlessRefused,
  withFallback,
} from '@/core/http/shapes';

/** Only `userId` is required: no other missing detail keeps a member from signing in. */
export const account = record({
  userId: identifierText,
  firstName: withFallback(text, ''),
  lastName: withFallback(text, ''),
  emailAddress: withFallback(text, ''),
  /** "1 (212) 555-0123" */
  phoneNumber: withFallback(text, ''),
  /** A market that this version doesn't know stays as it is, and so isn't taken for the United States. */
  marketCode: optional(text as Shape<`${Market}`>),
  /** Members can be coaches as well. */
  isCoach: optional(boolean),
  coachId: optional(identifierText),
  hasPurchasedKit: optional(boolean),
  avatarUrl: optional(text),
  /** "1985-04-12" */
  birthDate: optional(dayText),
  /** "MALE", "FEMALE" or "PREFERNOTTOSAY" */
  gender: optional(text),
  rewardsBalance: optional(number),
  /** A response with a success status can still be a refusal, which these three fields describe. */
  error: anything,
  errorCode: anything,
  errorDetails: optional(text),
});

/** The signed-in member: the account of the commerce back end, and what the app adds to it. */
export interface CurrentUser extends Read<typeof account> {
  paymentMethods?: PaymentMethod[];
  /** The member's credit balance. Undefined until the first load has ended; null if that failed. */
  bonapoints?: number | null;
}

export const billingAddress = only({
  firstName: optional(text),
  lastName: optional(text),
  addressLine1: optional(text),
  addressLine2: optional(text),
  city: optional(text),
  stateProvince: optional(text),
  postalCode: optional(text),
  /** Without the calling code. */
  phoneNumber: optional(text),
  country: optional(text),
});
export type BillingAddress = Read<typeof billingAddress>;

export const paymentMethod = only({
  paymentId: identifierText,
  default: optional(boolean),
  creditCardType: optional(text),
  lastfourDigits: optional(text),
  accountHolderName: optional(text),
  expirationMonth: optional(textOrNumber),
  /** "2031" */
  expirationYear: optional(text),
  billingAddress: optional(billingAddress),
});
export type PaymentMethod = Read<typeof paymentMethod>;
export type PaymentId = PaymentMethod['paymentId'];

/** The `coachId` of members without a coach of their own. */
export const NO_COACH_ID = '5';

export const coach = record({
  coachId: optional(identifierText),
  firstName: optional(text),
  lastName: optional(text),
  phoneNumber: optional(text),
  emailAddress: optional(text),
  avatarUrl: optional(text),
  isCoach: optional(boolean),
  /** Set if the member has no coach: the response has a success status all the same. */
  errorCode: anything,
});
export type Coach = Read<typeof coach>;

export const credits = unlessRefused(
  record({
    success: optional(boolean),
    totalBalance: optional(number),
  }),
);

const summaryRecord = record({
  /** An `AutoShipStatus`. A member without a membership has "NON_AUTOSHIP", or none. */
  autoshipStatus: (value, place) => (value ? text(value, place) : undefined),
  /** "USD" */
  currency: optional(text),
  nextAutoshipDate: optional(text),
});
export type AuralisSummary = Read<typeof summaryRecord>;

/** Throws if status and currency are both missing: such a response doesn't mean that there is no membership. */
export const auralisSummary: Shape<AuralisSummary> = (value, place) => {
  const summary = summaryRecord(value, place);
  if ('autoshipStatus' in summary || summary.currency) return summary;
  throw new Misfit(place, 'a summary of the membership');
};
