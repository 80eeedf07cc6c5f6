/*
 * Registers the `ui` slice's reducer as a feature without listeners.
 */
import type { Feature } from '@/core/store/feature';
import { type UiSlice, uiReducer } from '@/ui/state/uiSlice';

export const uiFeature: Feature<UiSlice> = { slices: { ui: uiReducer }, listeners: [] };
