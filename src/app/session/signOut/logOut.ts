import { deepLinking } from '@/app/session/deepLinking';
import { sfmc } from '@/app/session/sfmc';
import { logout, tokenUtils } from '@/app/session/tokens/tokenUtils';
import { appStorage } from '@/core/storage/appStorage';
import {
  MEAL_PROFILE_KEY,
  MOTION_PROFILE_KEY,
  WATER_PROFILE_KEY,
  WEIGHT_PROFILE_KEY,
} from '@/core/storage/trackerProfileKeys';
import { USER_LOGOUT } from '@/core/store/listeners';
import { storeAccess } from '@/core/store/storeAccess';
import { Logger } from '@/core/telemetry/Logger';
import { openLoginPage } from '@/ui/navigation/openLoginPage';

const TRACKER_PROFILE_KEYS = [
  WATER_PROFILE_KEY,
  MEAL_PROFILE_KEY,
  MOTION_PROFILE_KEY,
  WEIGHT_PROFILE_KEY,
];

let isUnderWay = false;

/**
 * Ends the sign-in on this phone, for whatever reason; returns at once. Only what the next sign-in with a
 * finger or a face needs stays behind.
 */
export function logOut(): void {
  if (isUnderWay) return;
  isUnderWay = true;
  // The member leaves even if the phone can't forget the tokens.
  logout()
    .finally(leave)
    .catch(Logger.error)
    .finally(() => {
      isUnderWay = false;
    });
}

function leave(): void {
  storeAccess.dispatch({ type: USER_LOGOUT });
  for (const key of TRACKER_PROFILE_KEYS) appStorage.setItem(key, 'false').catch(Logger.log);
  sfmc.deleteDataFromStorage().catch(Logger.log);
  tokenUtils.setAccessTokens('');
  openLoginPage();
  deepLinking.url = null;
}
