/*
 * Keeps a list of shipping addresses for each member and serves the requests that list, add, edit
 * and delete them or choose the default. What a client sends goes through `readDetails` before the
 * list changes, so a refused request leaves it as it was. The default then moves through
 * `markDefault`, which the handlers call whenever another address has to take over.
 */
import { randomUUID } from 'node:crypto';
import { markDefault } from './defaults';
import type { Market, Member } from './members';
import {
  bodyFields,
  type Fields,
  type Operation,
  operations,
  Refusal,
  readText,
  signedInMember,
} from './operations';
import { perMember } from './state';

/**
 * The entries keep the order written here, which is alphabetical by name and not by code: ST comes
 * before SS.
 */
const districts = Object.entries({
  CW: 'Central and Western',
  EA: 'Eastern',
  IS: 'Islands',
  KC: 'Kowloon City',
  KI: 'Kwai Tsing',
  KU: 'Kwun Tong',
  NO: 'North',
  SK: 'Sai Kung',
  ST: 'Sha Tin',
  SS: 'Sham Shui Po',
  SO: 'Southern',
  TP: 'Tai Po',
  TW: 'Tsuen Wan',
  TM: 'Tuen Mun',
  WC: 'Wan Chai',
  WT: 'Wong Tai Sin',
  YT: 'Yau Tsim Mong',
  YL: 'Yuen Long',
}).map(([code, name]) => ({ code, name }));

/**
 * Serves three purposes: the type of the details, the value of fields that are left empty, and the
 * list of names that `readDetails` accepts. A field added here is therefore also read from
 * requests and returned.
 */
const blank = {
  firstName: '',
  lastName: '',
  addressLine1: '',
  addressLine2: '',
  city: '',
  country: '',
  districtCounty: '',
  postalCode: '',
  providence: '',
  stateProvince: '',
  phoneNumber: '',
};

type Details = typeof blank;

export interface Address extends Details {
  addressId: string;
  default: boolean;
}

const texas = { providence: 'Texas', stateProvince: 'TX' };

/** Where the members of a market live, and where else they have had parcels sent. */
const places: Record<Market, [Partial<Details>, ...Partial<Details>[]]> = {
  US: [
    { addressLine1: '100 Main St', city: 'Austin', postalCode: '78701', ...texas },
    { addressLine1: '2400 Elm St', city: 'Dallas', postalCode: '75226', ...texas },
  ],
  SG: [{ addressLine1: '12 Tiong Bahru Road', city: 'Singapore', postalCode: '163012' }],
  HK: [{ addressLine1: '88 Hennessy Road', city: 'Hong Kong', districtCounty: 'Wan Chai' }],
};

/**
 * The order of the spreads matters: `blank` fills every field first, and `place` comes last so
 * that its values win over those from the account.
 */
function ownAddress({ account }: Member, place: Partial<Details>): Details {
  const { firstName, lastName, phoneNumber, marketCode } = account;
  return { ...blank, firstName, lastName, phoneNumber, country: marketCode, ...place };
}

/** Where the member lived on joining, whatever has been saved or deleted since. */
export const homeAddress = (member: Member) =>
  ownAddress(member, places[member.account.marketCode][0]);

/**
 * Members who have bought a kit start with the places of their market, the first being the
 * default: in the US, a1 in Austin is the default and a2 in Dallas is not. Others start with an
 * empty list.
 */
const addressesOf = perMember((member): Address[] =>
  (member.account.hasPurchasedKit ? places[member.account.marketCode] : []).map((place, index) => ({
    addressId: `a${index + 1}`,
    default: index === 0,
    ...ownAddress(member, place),
  })),
);

/**
 * Undefined for a member without addresses.
 */
export const defaultAddress = (member: Member) =>
  addressesOf(member).find((address) => address.default);

/**
 * What a market needs beyond the fields that `readDetails` requires everywhere.
 */
const required: Record<Market, (keyof Details)[]> = {
  US: ['stateProvince', 'postalCode'],
  SG: ['postalCode'],
  HK: ['districtCounty'],
};

/**
 * Goes through the names in `blank`, not those in the body, so an `addressId` or `default` sent by
 * the client doesn't get into the result.
 */
function readDetails({ account: { marketCode } }: Member, body: Fields): Details {
  const details = { ...blank };
  for (const name of Object.keys(blank) as (keyof Details)[]) {
    // Null and absent fields both become empty texts. Optional ones such as `addressLine2` may
    // thus be left out, while required ones fail the check below.
    details[name] = readText({ [name]: body[name] ?? '' }, name);
  }
  const everywhere = ['firstName', 'lastName', 'addressLine1', 'city', 'phoneNumber'] as const;
  // Reports the first gap only: without city and postal code, a US address is refused for "city".
  const missing = [...everywhere, ...required[marketCode]].find((name) => !details[name]);
  if (missing) throw new Refusal(400, `"${missing}" must not be empty`);
  if (details.country !== marketCode) throw new Refusal(400, 'Parcels stay within the market');
  return details;
}

/**
 * Searches the signed-in member's own list, so another member's address ID gives 404 as well. The
 * array and the address are the stored ones, which callers change in place.
 */
function namedAddress(context: Operation) {
  const member = signedInMember(context);
  const addresses = addressesOf(member);
  const address = addresses.find(({ addressId }) => addressId === context.req.param('id'));
  if (!address) throw new Refusal(404, 'No such address');
  return { member, addresses, address };
}

export function addressOperations() {
  return operations()
    .get('/districts', (context) => context.json(districts))
    .get('/user/shippingAddress', (context) => context.json(addressesOf(signedInMember(context))))
    .post('/user/shippingAddress', (context) => {
      const member = signedInMember(context);
      const body = bodyFields(context);
      const address = { addressId: randomUUID(), default: false, ...readDetails(member, body) };
      const addresses = addressesOf(member);
      addresses.push(address);
      // A member's first address becomes the default even if the request doesn't ask for it.
      if (body.default === true || addresses.length === 1) markDefault(addresses, address);
      return context.json(address);
    })
    .put('/user/shippingAddress/:id', (context) => {
      const { member, addresses, address } = namedAddress(context);
      const body = bodyFields(context);
      // `readDetails` throws before anything is assigned, so a refused edit leaves the address
      // whole. Its result has no `addressId` or `default`, so both survive the edit.
      Object.assign(address, readDetails(member, body));
      // Ignore `default: false`: an address stays the default until another one takes its place.
      if (body.default === true) markDefault(addresses, address);
      return context.json(address);
    })
    .put('/user/shippingAddress/:id/default', (context) => {
      const { addresses, address } = namedAddress(context);
      readText(bodyFields(context), 'market');
      markDefault(addresses, address);
      return context.json({});
    })
    .delete('/user/shippingAddress/:id', (context) => {
      const { addresses, address } = namedAddress(context);
      addresses.splice(addresses.indexOf(address), 1);
      // Must follow the removal: before it, `addresses[0]` could be the very address being
      // deleted. With a1 and a2, deleting the default a1 makes a2 the default.
      if (address.default) markDefault(addresses, addresses[0]);
      return context.json({});
    });
}
