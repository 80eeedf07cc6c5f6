import { deviceFlag } from '@/core/storage/deviceFlag';
import { WATER_PROFILE_KEY } from '@/core/storage/trackerProfileKeys';

export const { read: getWaterProfileCreated, write: setWaterProfileCreated } =
  deviceFlag(WATER_PROFILE_KEY);

/** The switch that shows the tracker on Today. It outlasts a sign-out. */
export const { read: getWaterIsActiveFromStorage, write: setWaterIsActiveToStorage } = deviceFlag(
  'KELVORA::WATER_TRACKER_IS_ACTIVE',
);

/** True once the row "Set water goal" was pressed or closed. */
export const waterGoalCTAFlag = deviceFlag('KELVORA::WATER_GOAL_IS_ACTIVE');
