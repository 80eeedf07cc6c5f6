// What analytics and the back ends call things of the trackers.

export const HABIT_WEIGHT_NAME = 'weight';
export const HABIT_MOTION_NAME = 'motion';

export enum EntrySourceModel {
  manual = 'manual',
  appleHealth = 'apple_health',
}

/** Screens hold the number, requests carry the name: `BodyCompositionModel[1]` is "fat-percentage". */
export enum BodyCompositionModel {
  bmi,
  'fat-percentage',
  'lean-mass',
}
