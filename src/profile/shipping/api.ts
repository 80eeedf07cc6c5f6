import { shippingAddress } from '@/app/member/profile/orderRecords';
import { eAPI } from '@/core/http/clients';
import { identifierText, listOrNothingYet, record, type Shape } from '@/core/http/shapes';
import { addressLookup, getSearchQuery, melissaAPI } from '@/profile/shipping/verification/api';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import type { Address, ListedAddress } from './records';

const ADDRESSES = 'user/shippingAddress';

const pathOf = (addressId: string) => `${ADDRESSES}/${encodeURIComponent(addressId)}`;

const identified = record({ addressId: identifierText });

/** An address without an identifier could be neither changed nor deleted, and is left out. */
const listedAddress: Shape<ListedAddress> = (value, place) => {
  const { addressId } = identified(value, place);
  const address = shippingAddress(value, place);
  const phoneNumber = address.phoneNumber && phoneFormatters.formatPhone(address.phoneNumber);
  return {
    ...address,
    addressId,
    phoneNumber,
    phoneFormNumber: phoneFormatters.getPhoneNationalNumber(phoneNumber),
    phoneFormCountry: phoneFormatters.getPhoneCountryCode(phoneNumber),
  };
};

class ShippingAPI {
  /** The API client shows no banner after a failure: `GET_SHIPPING_ADDRESSES.TRIGGER` can name its own. */
  getShippingAddresses = () =>
    eAPI
      .reading(listOrNothingYet(listedAddress))
      .get(ADDRESSES, {}, { timeoutMs: 60_000, silent: true });

  setAsDefaultShippingAddress = (addressId: string, market: string | undefined) =>
    eAPI.put(`${pathOf(addressId)}/default`, { market });

  getSuggestedAddress = (address: Address) =>
    melissaAPI.reading(addressLookup).get('doGlobalAddress', getSearchQuery(address));

  /**
   * The API client shows no banner after a failure, because it would ask to try again. The back end may have processed
   * the request; only the response was lost.
   */
  addShippingAddress = (address: Address) => eAPI.post(ADDRESSES, address, {}, { silent: true });

  editShippingAddress = (address: Address, addressId: string) =>
    eAPI.put(pathOf(addressId), address);

  deleteShippingAddress = (addressId: string) => eAPI.delete(pathOf(addressId));
}

export const shippingAPI = new ShippingAPI();
