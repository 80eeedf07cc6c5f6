/*
 * Merges the parameters of the two measurement screens into the app's shared `ScreenParameters` by
 * module augmentation. `isNewEntry` discriminates the union, so checking it narrows
 * `initialValue`.
 */
import type { BodyPartEntry } from '@/app/member/journeyProfile/records';
import type { BodyParts } from './bodyParts';

type MeasurementsEntryParams = { bodyPart: BodyParts } & (
  | { isNewEntry: true; initialValue: Record<string, never> }
  | { isNewEntry: false; initialValue: BodyPartEntry }
);

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    MeasurementsHistory: { bodyPart: BodyParts };
    MeasurementsEntry: MeasurementsEntryParams;
  }
}
