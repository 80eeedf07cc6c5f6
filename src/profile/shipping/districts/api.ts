import { legacyEAPI } from '@/core/http/legacyClients';
import { list, type Read, record, text } from '@/core/http/shapes';

const districtEntry = record({
  /** "CW" */
  code: text,
  /** "Central and Western". An address is saved with this name of its district. */
  name: text,
});
export type DistrictEntry = Read<typeof districtEntry>;

/** Returns the districts of Hong Kong, or undefined after a failure or a time-out. */
export function fetchDistricts(): Promise<DistrictEntry[] | undefined> {
  return legacyEAPI.reading(list(districtEntry)).get('districts', {}, { timeoutMs: 30_000 });
}
