/*
 * Translates between country names and codes, and picks the kits of a market. Lookups are exact,
 * including letter case. For an unknown country the finders return undefined, while the address
 * functions set an empty string.
 */
import { Market } from '@/core/configuration/Market';

export const countryList = [
  { code: 'US', name: 'United States' },
  { code: 'SG', name: 'Singapore' },
  { code: 'HK', name: 'Hong Kong' },
] as const;

export function findCountryByCode(code: string): string | undefined {
  return countryList.find((country) => country.code === code)?.name;
}

export function findCountryCodeByName(name: string): string | undefined {
  return countryList.find((country) => country.name === name)?.code;
}

/**
 * Holds its own results as keys too, so a second pass changes nothing: "US" gives "USA", and "USA"
 * stays.
 */
const FULL_NAMES: Record<string, string> = {
  HK: 'Hong Kong',
  'Hong Kong': 'Hong Kong',
  SG: 'Singapore',
  Singapore: 'Singapore',
  US: 'USA',
  'United States': 'USA',
  USA: 'USA',
};

export function fullCountry<Address extends { country: string }>(address: Address): Address {
  return { ...address, country: FULL_NAMES[address.country] ?? '' };
}

const ABBREVIATIONS: Record<string, string> = {
  'Hong Kong': 'HK',
  Singapore: 'SG',
  'United States': 'US',
  USA: 'US',
};

/** Mutates the address, and returns it. */
export function abbreviateCountry<Address extends { country: string }>(address: Address): Address {
  address.country = ABBREVIATIONS[address.country] ?? '';
  return address;
}

interface Kit {
  country: string;
  kitId: number | string;
}

const KIT_COUNTRIES: Record<string, string> = {
  [Market.HK]: 'Default',
  [Market.SG]: 'Default',
  [Market.US]: 'US',
};

/** The kits of a market, newest first. */
export function userKits<MarketKit extends Kit>(kits: MarketKit[], market: string): MarketKit[] {
  // `filter` returns a new array, so `sort` leaves the caller's order alone. An unknown market
  // matches no kit.
  return kits
    .filter((kit) => kit.country === KIT_COUNTRIES[market])
    .sort((a, b) => Number(b.kitId) - Number(a.kitId));
}
