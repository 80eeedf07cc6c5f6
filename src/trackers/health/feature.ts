import type { Feature } from '@/core/store/feature';
import { listenForSyncAppleHealthBodyComposition } from './bodyCompositionSagas';
import { listenForAppleHealth, listenForGoogleFit } from './stepSagas';
import {
  listenForGoogleFitWeightEntries,
  listenForSyncAppleHeightEntries,
  listenForSyncAppleWeightEntries,
} from './weightSagas';

/** Has no slice of its own: it fills the trackers with the health apps' data. */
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
