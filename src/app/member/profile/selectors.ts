/*
 * Reads the profile slice for screens, analytics and other logic. The selectors hand out the
 * stored objects themselves, so a result keeps its identity until the reducer changes it. Birth
 * date, gender and the choice of meal notifications have two sources: requests still in the queue
 * come before the saved value, so a screen shows an edit at once and falls back when the request
 * leaves the queue.
 */
import { getSexNumber, type Sex } from '@/app/member/sexVocabulary';
import type { CurrentUser } from './accountRecords';
import { ageOf } from './ageOf';
import { getAuralisStatus } from './membershipStatus';
import type { ProfileSlice } from './reducer';

export const getProfileState = ({ profile }: ProfileSlice) => profile;

/**
 * Undefined until the first account load has succeeded.
 */
export const getCurrentUser = ({ profile }: ProfileSlice) => profile.currentUser;
/** For what runs only while a member is signed in. */
export const getExistingCurrentUser = (state: ProfileSlice) => getCurrentUser(state) as CurrentUser;
export const getMarketCode = ({ profile }: ProfileSlice) => profile.currentUser?.marketCode;
export const getIsCurrentUserACoach = ({ profile }: ProfileSlice) => profile.currentUser?.isCoach;
/**
 * Undefined while no cards are loaded, unlike an empty list.
 */
export const getPaymentMethods = ({ profile }: ProfileSlice) => profile.currentUser?.paymentMethods;
export const getMyCoach = ({ profile }: ProfileSlice) => profile.myCoach;
export const getHasMyCoachFailed = ({ profile }: ProfileSlice) => profile.hasMyCoachFailed;
/**
 * The value last loaded, which may differ from `getMealNotificationsChoice` while a change is
 * under way.
 */
export const getMealNotificationsEnabled = ({ profile }: ProfileSlice) =>
  profile.mealNotificationsEnabled;
/** The member's last choice, even while it is still being saved (optimistic update). */
export const getMealNotificationsChoice = ({ profile }: ProfileSlice) =>
  profile.requestedMealNotifications.at(-1)?.enable ?? profile.mealNotificationsEnabled;
export const getAreMealNotificationsChanging = ({ profile }: ProfileSlice) =>
  profile.requestedMealNotifications.length > 0;

export const getAuralisDetails = ({ profile }: ProfileSlice) => profile.auralisDetails;
export const getHasAuralisDetailsFailed = ({ profile }: ProfileSlice) =>
  profile.hasAuralisDetailsFailed;
/** The membership as analytics events name it. */
export const getMembershipStatus = (state: ProfileSlice) =>
  getAuralisStatus(getAuralisDetails(state));
export const getAutoShipDetails = ({ profile }: ProfileSlice) => profile.autoshipDetails;
/**
 * May still be the previous order while another is loading, and is null if there is none to show.
 */
export const getOrderDetails = ({ profile }: ProfileSlice) => profile.orderDetails;
export const getIsShowSetDefaultPaymentMethodConfirmation = ({ profile }: ProfileSlice) =>
  profile.isShowSetDefaultPaymentMethodConfirmation;

/** The member's last choice, even while it is still being saved (optimistic update). */
function getDetail({ profile }: ProfileSlice, name: 'birthDate' | 'gender') {
  // From the oldest to the newest: the saved account, then the requests.
  const holders = [profile.currentUser, ...profile.requestedDetails];
  // Skips holders without a value for this field. With a saved birth date and the requests [birth
  // date, gender], the birth date comes from the first request, although the second is newer. Null
  // and an empty string count as no value, and the result is then undefined.
  return holders.findLast((holder) => holder?.[name])?.[name] ?? undefined;
}

export const getUserBirthDate = (state: ProfileSlice) => getDetail(state, 'birthDate');

export function getUserSex(state: ProfileSlice): Sex | undefined {
  return getSexNumber(getDetail(state, 'gender'));
}

/** In whole years. */
export function getUserAge(state: ProfileSlice): number | undefined {
  // Follows an unsaved edit too, so the age changes together with the birth date on screen.
  const birthDate = getUserBirthDate(state);
  return birthDate ? ageOf(birthDate) : undefined;
}
