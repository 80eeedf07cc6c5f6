import type { Feature } from '@/core/store/feature';
import { listenForSyncAppleHealthBodyComposition } from './bodyCompositionSagas';
import { listenForAppleHealth, listenForGoogleFit } from './stepSagas';
import {
  listenForGoogleFitWeightEntries,
  listenForSyncAppleHeightEntries,
  listenForSyncAppleWeightEntries,
} from './weightSagas';

/** It fills the trackers, and keeps nothing of its own. */
export const healthFeature: Feature = {
  slices: {},
  listeners: [
    listenForGoogleFit,
    listenForAppleHealth,
    listenForSyncAppleWeightEntries,
    listenForGoogleFitWeightEntries,
    listenForSyncAppleHeightEntries,
    listenForSyncAppleHealthBodyComposition,
  ],
};
