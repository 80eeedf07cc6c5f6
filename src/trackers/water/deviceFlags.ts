import { appStorage } from '@/core/storage/appStorage';
import { deviceFlag } from '@/core/storage/deviceFlag';
import { WATER_PROFILE_KEY } from '@/core/storage/trackerProfileKeys';
import { Logger } from '@/core/telemetry/Logger';

export const { read: getWaterProfileCreated, write: setWaterProfileCreated } =
  deviceFlag(WATER_PROFILE_KEY);

/** The switch that shows the tracker on Today. It outlasts a sign-out. */
const STORAGE_KEY = 'KELVORA::WATER_TRACKER_IS_ACTIVE';

export const setWaterIsActiveToStorage = deviceFlag(STORAGE_KEY).write;

/** A stored "null" was never switched either, and must not read as off as it would for any other flag. */
export async function getWaterIsActiveFromStorage(): Promise<boolean | null> {
  try {
    const stored: unknown = JSON.parse((await appStorage.getItem(STORAGE_KEY)) || 'null');
    return stored === null ? null : stored === true;
  } catch (failure) {
    // All of Today is loaded after it.
    Logger.error(failure);
    return null;
  }
}

/** The invitation to set a goal was pressed or closed. */
export const waterGoalCTAFlag = deviceFlag('KELVORA::WATER_GOAL_IS_ACTIVE');
