/*
 * Declares which params the body composition screens take, by merging them into the app-wide
 * `ScreenParameters`.
 */
import type { BodyCompositionRecord } from './api';
import type { BodyCompositionModel } from './parts';

/**
 * `isNewEntry` decides the type of `initialValue`: checking it narrows the value to an empty
 * object or a record.
 */
type BodyCompositionEntryParams = { bodyCompositionPart: BodyCompositionModel } & (
  | { isNewEntry: true; initialValue: Record<string, never> }
  | { isNewEntry: false; initialValue: BodyCompositionRecord }
);

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Body Composition': { bcPart?: BodyCompositionModel } | undefined;
    'Body Composition History': { bodyCompositionPart: BodyCompositionModel };
    'Body Composition Entry': BodyCompositionEntryParams;
  }
}
