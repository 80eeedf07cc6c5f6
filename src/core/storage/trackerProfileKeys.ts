// Whether the member's profile of a tracker exists on the server: a flag each.
export const WATER_PROFILE_KEY = 'KELVORA::WATER_PROFILE_CREATED';
export const MEAL_PROFILE_KEY = 'KELVORA::MEAL_PROFILE_CREATED';
export const MOTION_PROFILE_KEY = 'KELVORA::MOTION_PROFILE_CREATED';
export const WEIGHT_PROFILE_KEY = 'KELVORA::WEIGHT_PROFILE_CREATED';

/** True while the message that the goal weight was reached should be shown. */
export const WEIGHT_GOAL_MESSAGE_KEY = 'KELVORA::WEIGHT_GOAL_MESSAGE_IS_ACTIVE';

/** A sign-out sets these flags to false, since they say nothing about the next member. */
export const MEMBER_FLAG_KEYS = [
  WATER_PROFILE_KEY,
  MEAL_PROFILE_KEY,
  MOTION_PROFILE_KEY,
  WEIGHT_PROFILE_KEY,
  WEIGHT_GOAL_MESSAGE_KEY,
];
