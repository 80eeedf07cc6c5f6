/*
 * Defines the action that hands the complete district list to the reducer.
 */
import { createAction } from '@reduxjs/toolkit';
import type { DistrictEntry } from './api';

export const GET_DISTRICTS = createAction<DistrictEntry[]>('DISTRICT::GET_DISTRICTS');
