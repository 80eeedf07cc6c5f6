import { fullCountry } from '@/ui/format/countries';

/** Returns the country's name as in an address, "USA", or null for an unknown market. */
export function getCountryNameByMarket(market = ''): string | null {
  return fullCountry({ country: market }).country || null;
}
