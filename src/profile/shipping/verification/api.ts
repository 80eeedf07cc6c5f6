import axios from 'axios';
import { settingText } from '@/core/configuration/environmentConfig';
import { API } from '@/core/http/API';
import { NO_STORE } from '@/core/http/clients';
import type { Query } from '@/core/http/query';
import { listOrEmpty, optional, type Read, record, text } from '@/core/http/shapes';
import type { Address } from '@/profile/shipping/records';

/** The outside service that verifies addresses. It never gets the member's token. */
class MelissaAPI extends API {
  readonly api = axios.create({
    baseURL: `${settingText('ADDRESS_VERIFICATION_ROOT')}/v3/WEB/GlobalAddress`,
    headers: NO_STORE,
  });
}

export const melissaAPI = new MelissaAPI();

const addressLookupRecord = record({
  /** The lines of an envelope: the last one holds town and postal code, except in Hong Kong. */
  AddressLine1: optional(text),
  AddressLine2: optional(text),
  AddressLine3: optional(text),
  PostalCode: optional(text),
  /** A state of the US, or a region or district of Hong Kong. */
  AdministrativeArea: optional(text),
  /** The town; in Hong Kong it may be a district. */
  Locality: optional(text),
});
export type AddressLookupRecord = Read<typeof addressLookupRecord>;

export const addressLookup = record({ Records: listOrEmpty(addressLookupRecord) });

export function getSearchQuery(address: Address): Query {
  return {
    id: settingText('ADDRESS_VERIFICATION_ID'),
    format: 'JSON',
    a1: address.addressLine1,
    a2: address.addressLine2 || '',
    loc: address.city,
    admarea: address.providence || address.districtCounty,
    postal: address.postalCode,
    ctry: address.country,
  };
}
