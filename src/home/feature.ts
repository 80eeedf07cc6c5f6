/*
 * Registers home's saga listener with the store, without slices.
 */
import type { Feature } from '@/core/store/feature';
import { listenForFetchUserExtraDataSaga } from '@/home/today/sagas';

export const homeFeature: Feature = { slices: {}, listeners: [listenForFetchUserExtraDataSaga] };
