import type { Market } from './members';
import { operations, Refusal } from './operations';
import { type Street, streets } from './streets';

type Query = Partial<Record<'a1' | 'a2' | 'loc' | 'postal' | 'ctry', string>>;

const shortWords = new Map([
  ['street', 'st'],
  ['road', 'rd'],
  ['avenue', 'ave'],
  ['boulevard', 'blvd'],
]);

/** Normalises what people write in several ways: capitals, punctuation, spaces, and "Street" for "St". */
function plain(text = ''): string {
  const words = text.toLowerCase().replace(/[.,']/g, '').split(/\s+/);
  return words.map((word) => shortWords.get(word) ?? word).join('');
}

/** True if the texts are equal, or differ in one letter that is wrong, missing or extra. */
function isAlike(one: string, other: string): boolean {
  const slip = [...one].findIndex((letter, index) => letter !== other[index]);
  if (slip < 0) return other.length - one.length <= 1;
  const [rest, otherRest] = [one.slice(slip), other.slice(slip)];
  return (
    rest.slice(1) === otherRest.slice(1) ||
    rest.slice(1) === otherRest ||
    rest === otherRest.slice(1)
  );
}

/** A name alone is not enough, as many towns have a Main Street: the town or the postal code must agree. */
function findStreet(market: Market, name: string, { loc, postal }: Query): Street | undefined {
  const named = streets[market].filter((street) => isAlike(plain(street.name), plain(name)));
  return (
    named.find(({ city }) => isAlike(plain(city), plain(loc))) ??
    named.find(({ postalCode }) => postalCode && postal?.startsWith(postalCode))
  );
}

function postalCodeOf(market: Market, street: Street, house: string, entered = ''): string {
  if (market === 'SG') {
    return street.postalCode + String(Number.parseInt(house, 10) % 1000).padStart(3, '0');
  }
  const isLongZip = /^\d{5}-\d{4}$/.test(entered) && entered.startsWith(street.postalCode);
  return market === 'US' && isLongZip ? entered : street.postalCode;
}

const isMarket = (code = ''): code is Market => Object.hasOwn(streets, code);

function verified(query: Query) {
  const market = query.ctry;
  // What follows a comma, such as a flat or a floor, is taken as it is.
  const [, house, name, rest] = query.a1?.trim().match(/^(\d+[a-z]?),? +([^,]+)(.*)$/i) ?? [];
  if (!isMarket(market) || !house || !name) return [];
  const street = findStreet(market, name, query);
  if (!street) return [];

  const postalCode = postalCodeOf(market, street, house, query.postal);
  // The address lines are as on an envelope, which in Hong Kong has no line for city and postal code.
  const lastLine = postalCode && [street.city, street.area, postalCode].filter(Boolean).join(' ');
  const [AddressLine2 = '', AddressLine3 = ''] = [query.a2, lastLine].filter(Boolean);
  return [
    {
      AddressLine1: `${house.toUpperCase()} ${street.name}${rest}`,
      AddressLine2,
      AddressLine3,
      PostalCode: postalCode,
      AdministrativeArea: street.area,
      Locality: street.city,
    },
  ];
}

/** The third-party service that returns an address in its correct form, or no record if it doesn't know it. */
export function addressVerificationOperations() {
  return operations().get('/v3/WEB/GlobalAddress/doGlobalAddress', (context) => {
    if (!context.req.query('id')) throw new Refusal(401, 'The access id is missing');
    return context.json({ Records: verified(context.req.query()) });
  });
}
