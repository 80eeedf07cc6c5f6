import { deviceFlag } from '@/core/storage/deviceFlag';
import { WEIGHT_GOAL_MESSAGE_KEY, WEIGHT_PROFILE_KEY } from '@/core/storage/trackerProfileKeys';

const profileCreated = deviceFlag(WEIGHT_PROFILE_KEY);
export const setWeightProfileCreated = profileCreated.write;
export const getWeightProfileCreated = () => profileCreated.read() || null;

export const { read: getWeightGoalIsActiveFromStorage, write: setWeightGoalIsActiveToStorage } =
  deviceFlag('KELVORA::WEIGHT_GOAL_IS_ACTIVE');

/** True once the member has closed the invitation to set a goal. */
export const {
  read: getWeightGoalCTAIsDisabledFromStorage,
  write: setWeightGoalCTAIsDisabledToStorage,
} = deviceFlag('KELVORA::WEIGHT_GOAL_CTA_IS_DISABLED');

/** True if the weight lost counts from the profile's starting weight, not from the first entry. */
export const { read: getStartingWeightFromStorage, write: setStartingWeightToStorage } = deviceFlag(
  'KELVORA::STARTING_WEIGHT',
);

/** True while the message that the goal was reached should be shown. */
export const {
  read: getWeightGoalMessageIsActiveFromStorage,
  write: setWeightGoalMessageIsActiveToStorage,
} = deviceFlag(WEIGHT_GOAL_MESSAGE_KEY);

/** True if the message that the goal was reached must no longer come up for the current goal. */
export const {
  read: getWeightGoalMessageWasShowedFromStorage,
  write: setWeightGoalMessageWasShowedToStorage,
} = deviceFlag('KELVORA::WEIGHT_GOAL_MESSAGE_WAS_SHOWED');
