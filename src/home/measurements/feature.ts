import type { Feature } from '@/core/store/feature';
import { listenForBodyMeasurements } from './sagas';

/** This feature has no slice: the measurements are part of the member's journey profile. */
export const measurementsFeature: Feature = { slices: {}, listeners: [listenForBodyMeasurements] };
