import { legacyEAPI } from '@/core/http/legacyClients';
import { list, type Read, record, text } from '@/core/http/shapes';

const districtEntry = record({
  /** "CW" */
  code: text,
  /** "Central and Western": what an address holds of its district. */
  name: text,
});
export type DistrictEntry = Read<typeof districtEntry>;

/** The districts of Hong Kong; nothing after a failure, or if they don't come in time. */
export function fetchDistricts(): Promise<DistrictEntry[] | undefined> {
  return legacyEAPI.reading(list(districtEntry)).get('districts', {}, { timeoutMs: 30_000 });
}
