/*
 * Stores one flag on the device under the meal profile key; reading turns `false` into null.
 */
import { deviceFlag } from '@/core/storage/deviceFlag';
import { MEAL_PROFILE_KEY } from '@/core/storage/trackerProfileKeys';

const profileCreated = deviceFlag(MEAL_PROFILE_KEY);
export const setMealProfileCreated = profileCreated.write;
export const getMealProfileCreated = () => profileCreated.read() || null;
