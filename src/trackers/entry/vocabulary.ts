// Names that analytics and the back ends use for the trackers and their data.

export const HABIT_WEIGHT_NAME = 'weight';
export const HABIT_MOTION_NAME = 'motion';

export enum EntrySourceModel {
  manual = 'manual',
  appleHealth = 'apple_health',
}
