import { deviceFlag } from '@/core/storage/deviceFlag';
import { MOTION_PROFILE_KEY } from '@/core/storage/trackerProfileKeys';

export const { read: getMotionProfileCreated, write: setMotionProfileCreated } =
  deviceFlag(MOTION_PROFILE_KEY);

/** The switch that shows the tracker on Today. It outlasts a sign-out. */
export const { read: getMotionIsActiveFromStorage, write: setMotionIsActiveToStorage } = deviceFlag(
  'KELVORA::MOTION_TRACKER_IS_ACTIVE',
);

/** True once the row "Set a daily step goal" was pressed or closed. */
export const motionGoalCTAFlag = deviceFlag('KELVORA::MOTION_GOAL_CTA_IS_ACTIVE');
