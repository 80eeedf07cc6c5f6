/*
 * Joins motion's two reducers and three listeners into one value for the store, so the slice names
 * here must match the keys of `MotionSlices`.
 */
import type { Feature } from '@/core/store/feature';
import { listenForMotionEntries } from './historySagas';
import { listenForMotionLog } from './logSagas';
import { listenForMotionTracker } from './profileSagas';
import { type MotionSlices, motionDetailsReducer, motionTrackerReducer } from './reducer';

export const motionFeature: Feature<MotionSlices> = {
  slices: { motionTracker: motionTrackerReducer, motionDetails: motionDetailsReducer },
  listeners: [listenForMotionTracker, listenForMotionLog, listenForMotionEntries],
};
