import { appStorage } from '@/core/storage/appStorage';
import { deviceFlag } from '@/core/storage/deviceFlag';
import { KELVORA_KEYS, syncStorage } from '@/core/storage/syncStorage';

// All of these outlast a sign-out.
const GOOGLE_FIT_KEY = 'KELVORA::GOOGLE_FIT_ON';
const GOOGLE_FIT_USER_EMAIL_KEY = 'KELVORA::GOOGLE_FIT_USER_EMAIL';
const GOOGLE_FIT_USER_ID_KEY = 'KELVORA::GOOGLE_FIT_USER_ID';

export const { read: getGoogleFitOn, write: setGoogleFitOn } = deviceFlag(GOOGLE_FIT_KEY);

export const getAppleHealthOn = () => syncStorage.getBool(KELVORA_KEYS.APPLE_HEALTH);
export const setAppleHealthOn = (flag: boolean) =>
  syncStorage.setBool(KELVORA_KEYS.APPLE_HEALTH, flag);

/** The ID of the member to whom both flags above belong. In spite of its name, it is used for Apple Health too. */
export const getUserIdForGoogleFit = () => appStorage.getItem(GOOGLE_FIT_USER_ID_KEY);
export const setUserIdForGoogleFit = (userId: string) =>
  appStorage.setItem(GOOGLE_FIT_USER_ID_KEY, userId);

/** The e-mail address by which earlier versions knew that member. Nothing writes it any more. */
export const getUserEmailForGoogleFit = () => appStorage.getItem(GOOGLE_FIT_USER_EMAIL_KEY);
export const removeUserEmailForGoogleFit = () => appStorage.removeItem(GOOGLE_FIT_USER_EMAIL_KEY);
