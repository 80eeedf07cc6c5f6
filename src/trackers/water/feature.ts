/*
 * Bundles the tracker's two slices of state with the sagas that listen for its actions, so that a
 * store can take them in together.
 */
import type { Feature } from '@/core/store/feature';
import { listenForWaterEntries } from './historySagas';
import { listenForWaterLog } from './logSagas';
import { listenForWaterTracker } from './profileSagas';
import { type WaterSlices, waterDetailsReducer, waterTrackerReducer } from './reducer';

export const waterFeature: Feature<WaterSlices> = {
  slices: { waterTracker: waterTrackerReducer, waterDetails: waterDetailsReducer },
  listeners: [listenForWaterTracker, listenForWaterLog, listenForWaterEntries],
};
