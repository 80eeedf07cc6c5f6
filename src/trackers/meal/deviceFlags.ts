import { deviceFlag } from '@/core/storage/deviceFlag';
import { MEAL_PROFILE_KEY } from '@/core/storage/trackerProfileKeys';
import { Logger } from '@/core/telemetry/Logger';

const profileCreated = deviceFlag(MEAL_PROFILE_KEY);
/** Never fails: today's meals are loaded after it, also on a phone that is full. */
export const setMealProfileCreated = (value: boolean) =>
  profileCreated.write(value).catch(Logger.error);
export const getMealProfileCreated = async () => (await profileCreated.read()) || null;
