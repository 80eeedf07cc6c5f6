import type { Feature } from '@/core/store/feature';
import { listenForBodyMeasurements } from './sagas';

/** Its state is part of the member's journey profile. */
export const measurementsFeature: Feature = { slices: {}, listeners: [listenForBodyMeasurements] };
