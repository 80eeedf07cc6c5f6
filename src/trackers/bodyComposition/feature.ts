/*
 * Bundles the body-composition reducer with the saga that listens for its actions, for
 * registration in a store.
 */
import type { Feature } from '@/core/store/feature';
import { type BodyCompositionSlice, bodyCompositionReducer } from './reducer';
import { listenForBodyComposition } from './sagas';

export const bodyCompositionFeature: Feature<BodyCompositionSlice> = {
  slices: { bodyComposition: bodyCompositionReducer },
  listeners: [listenForBodyComposition],
};
