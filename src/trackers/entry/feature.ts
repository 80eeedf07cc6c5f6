/*
 * Registers the entry form's reducer under `form`, without any listeners.
 */
import type { Feature } from '@/core/store/feature';
import { type FormSlice, formReducer } from './formReducer';

export const entryFeature: Feature<FormSlice> = { slices: { form: formReducer }, listeners: [] };
