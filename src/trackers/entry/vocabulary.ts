// What analytics and the back ends call things of the trackers.

export const HABIT_WEIGHT_NAME = 'weight';
export const HABIT_MOTION_NAME = 'motion';

export enum EntrySourceModel {
  manual = 'manual',
  appleHealth = 'apple_health',
}
