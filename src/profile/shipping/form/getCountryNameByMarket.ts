import { fullCountry } from '@/ui/format/countries';

/** As an address names it: "USA". */
export function getCountryNameByMarket(market = ''): string | null {
  return fullCountry({ country: market }).country || null;
}
