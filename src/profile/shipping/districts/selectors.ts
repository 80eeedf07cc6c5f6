import type { DistrictEntry } from './api';
import type { DistrictSlice } from './reducer';

export const getDistrictRootState = ({ district }: DistrictSlice) => district;

/** Empty until they are loaded; then the first entry is a placeholder without a code. */
export const getDistricts = (state: DistrictSlice) => getDistrictRootState(state).districts;

/** Returns the text if it is a district's name, otherwise undefined. */
export function isExistedDistrict(
  districts: readonly DistrictEntry[] | undefined,
  text: string | undefined,
): string | undefined {
  return districts?.find(({ name }) => name === text)?.name;
}
