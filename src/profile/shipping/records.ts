import type { ShippingAddress } from '@/app/member/profile/orderRecords';
import type { State } from '@/core/configuration/states';
import type { DistrictEntry } from '@/profile/shipping/districts/api';

/** An address with its phone number in the formats that the app adds. Each is null if the number can't be parsed. */
export interface Address extends Omit<ShippingAddress, 'phoneNumber'> {
  /** "1 (212) 555-0123" */
  phoneNumber?: string | null;
  /** "(212) 555-0123" in the list, "+12125550123" in an address that is being saved. */
  phoneFormNumber: string | null;
  /** "US" */
  phoneFormCountry: string | null;
}

/** One of the member's saved addresses. */
export interface ListedAddress extends Address {
  addressId: string;
}

/** What the address form hands over, untrimmed. A field that the member's market doesn't show is absent. */
export interface ShippingFormValues {
  firstName: string;
  lastName: string;
  addressLine1: string;
  addressLine2: string;
  city?: string;
  state?: State;
  district?: DistrictEntry;
  zip?: string;
  country: string;
  /** The selected country of the phone number, with its calling code: "+1". */
  phonePrefix: { phonePrefix: string };
  phoneNumber: string;
  /** Absent where the edited address is the default already. */
  default?: boolean;
}
