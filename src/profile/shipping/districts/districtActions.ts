/*
 * Fetches the districts and stores them behind a placeholder entry. A failure dispatches nothing,
 * so the store keeps what it had.
 */
import type { Thunk } from '@/core/store/storeAccess';
import { GET_DISTRICTS } from './actions';
import { fetchDistricts } from './api';

const PLACEHOLDER = { code: '', name: 'Select Your District' };

/** Resolves with true if the districts have loaded. */
function getDistricts(): Thunk<Promise<boolean>> {
  return async (dispatch) => {
    const districts = await fetchDistricts();
    if (districts) dispatch(GET_DISTRICTS([PLACEHOLDER, ...districts]));
    // An empty list counts as loaded.
    return districts !== undefined;
  };
}

export const districtActions = { getDistricts };
