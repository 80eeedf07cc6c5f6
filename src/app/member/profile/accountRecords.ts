import type { Market } from '@/core/configuration/Market';

/** The signed-in member: the account of the commerce back end, and what the app adds to it. */
export interface CurrentUser {
  userId: string;
  firstName: string;
  lastName: string;
  emailAddress: string;
  /** "1 (212) 555-0123" */
  phoneNumber: string;
  marketCode?: `${Market}`;
  /** Members can be coaches as well. */
  isCoach?: boolean;
  coachId?: string;
  hasPurchasedKit?: boolean;
  avatarUrl?: string | null;
  /** "1985-04-12" */
  birthDate?: string | null;
  /** "MALE", "FEMALE" or "PREFERNOTTOSAY" */
  gender?: string | null;
  rewardsBalance?: number;
  /** Added when the record is stored: the country of `phoneNumber`, "US". */
  phoneFormCountry?: string | null;
  /** Added when the record is stored: `phoneNumber` as written in its country. */
  phoneFormNumber?: string | null;
  paymentMethods?: PaymentMethod[];
  /** The member's credit balance. */
  bonapoints?: number;
}

export interface PaymentMethod {
  paymentId: string | number;
  default?: boolean;
  creditCardType?: string;
  lastfourDigits?: string;
  accountHolderName?: string;
  expirationMonth?: string;
  expirationYear?: string;
  billingAddress?: BillingAddress;
}

export interface BillingAddress {
  firstName?: string;
  lastName?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  stateProvince?: string;
  postalCode?: string;
  /** Without the calling code. */
  phoneNumber?: string;
  country?: string;
}

export interface Coach {
  /** "5" stands for no coach of one's own. */
  coachId?: string;
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
  emailAddress?: string;
  avatarUrl?: string | null;
  isCoach?: boolean;
  /** Says in an accepted answer that there is no coach. */
  errorCode?: number;
}

export interface Credits {
  success?: boolean;
  totalBalance?: number;
}

export interface AuralisSummary {
  /** An `AutoShipStatus`, or "NON_AUTOSHIP" for a member without a membership. */
  autoshipStatus?: string;
  /** "USD" */
  currency?: string;
  nextAutoshipDate?: string | null;
}
