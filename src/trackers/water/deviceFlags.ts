import { appStorage } from '@/core/storage/appStorage';
import { deviceFlag } from '@/core/storage/deviceFlag';
import { WATER_PROFILE_KEY } from '@/core/storage/trackerProfileKeys';

export const { read: getWaterProfileCreated, write: setWaterProfileCreated } =
  deviceFlag(WATER_PROFILE_KEY);

/** A stored "null" was never switched either, and must not read as off as it would for any other flag. */
async function readSwitch(key: string): Promise<boolean | null> {
  const stored: unknown = JSON.parse((await appStorage.getItem(key)) || 'null');
  return stored === null ? null : stored === true;
}

/** The switch that shows the tracker on Today. It outlasts a sign-out. */
export const { read: getWaterIsActiveFromStorage, write: setWaterIsActiveToStorage } = deviceFlag(
  'KELVORA::WATER_TRACKER_IS_ACTIVE',
  readSwitch,
);

/** The invitation to set a goal was pressed or closed. */
export const waterGoalCTAFlag = deviceFlag('KELVORA::WATER_GOAL_IS_ACTIVE');
