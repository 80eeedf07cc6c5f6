/*
 * Holds the district list, which is empty at first. Each load replaces it as a whole, so loading
 * twice adds no duplicates.
 */
import { createReducer } from '@reduxjs/toolkit';
import { GET_DISTRICTS } from './actions';
import type { DistrictEntry } from './api';

export interface DistrictSlice {
  district: { districts: DistrictEntry[] };
}

const initialState: DistrictSlice['district'] = { districts: [] };

export const districtReducer = createReducer(initialState, (builder) =>
  builder.addCase(GET_DISTRICTS, (_, { payload }) => ({ districts: payload })),
);
