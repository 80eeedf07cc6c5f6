/*
 * Reads the journey slice and derives what its branches only imply, such as whether a failure
 * matters or whether an empty list is an answer. Where a change can be pending, the choice
 * selectors search the requested lists from the newest edit backwards and fall back to the
 * confirmed record. The body part history is memoized with its pending edits applied, and the
 * lookup of a single day reads that same result.
 */
import { createSelector } from 'reselect';
import { isNotFound } from '@/core/http/errors';
import type { RequestState } from '@/core/store/requestCases';
import type { JourneyProfileSlice as State } from './reducer';
import { withMeasurementEdits } from './withMeasurementEdits';

/**
 * The flag is optional in the state; the comparison turns undefined into false.
 */
const hasFailed = (request: RequestState) => request.hasFailed === true;

export const getRootJourneyProfileState = ({ journeyProfile }: State) => journeyProfile;

export const getIsGetMyWhyLoading = ({ journeyProfile }: State) => journeyProfile.myWhy.isLoading;
export const getMyWhy = ({ journeyProfile }: State) => journeyProfile.myWhy.myWhy;
/** For a member who has written none, the back end answers 404: that is no failure. */
export const getHasMyWhyLoadFailed = ({ journeyProfile: { myWhy } }: State) =>
  hasFailed(myWhy) && !isNotFound(myWhy.error);
export const getIsAddMyWhyLoading = ({ journeyProfile }: State) =>
  journeyProfile.addMyWhy.isLoading;

export const getIsGetPlanStartDateLoading = ({ journeyProfile }: State) =>
  journeyProfile.myPlanStartDate.isLoading;
export const getIsAddPlanStartDateLoading = ({ journeyProfile }: State) =>
  journeyProfile.addMyPlanStartDate.isLoading;
/**
 * Undefined means not loaded yet, an empty string means that the member hasn't chosen. Both are
 * falsy, so a caller that needs the difference must compare.
 */
export const getPlanStartDate = ({ journeyProfile }: State) =>
  journeyProfile.myPlanStartDate.startDate;
export const getHasStartDateLoadFailed = ({ journeyProfile }: State) =>
  hasFailed(journeyProfile.myPlanStartDate);
export const getPlans = ({ journeyProfile }: State) => journeyProfile.myPlans.plans;
/**
 * A failed reload doesn't count while an earlier list is stored, and even an empty list counts as
 * stored. getHasPlanLoadFailed makes no such exception.
 */
export const getHasPlansLoadFailed = ({ journeyProfile: { myPlans } }: State) =>
  !myPlans.plans && hasFailed(myPlans);
export const getHasPlanLoadFailed = ({ journeyProfile }: State) => hasFailed(journeyProfile.myPlan);
export const getPlan = ({ journeyProfile }: State) => journeyProfile.myPlan.plan;
/** The member's last choice, even while it is still being saved (optimistic update). */
export function getPlanChoice({ journeyProfile: { requestedPlans, myPlans, myPlan } }: State) {
  // With pending choices 'gout' and then 'noPlan', the id is 'noPlan'. With none pending it is
  // undefined, nothing matches and the confirmed plan is returned, as it is when the catalogue
  // isn't loaded or lacks the id.
  const requestedId = requestedPlans.at(-1)?.mealPlanId;
  return myPlans.plans?.find(({ id }) => id === requestedId) ?? myPlan.plan;
}

export const getActivityLevels = ({ journeyProfile }: State) =>
  journeyProfile.activityLevels.levels;
export const getHaveActivityLevelsFailed = ({ journeyProfile }: State) =>
  hasFailed(journeyProfile.activityLevels);
export const getUserProfile = ({ journeyProfile }: State) => journeyProfile.userProfile;
/**
 * The confirmed value only; getEnergyChoice also considers a pending edit.
 */
export const getUserTEE = ({ journeyProfile }: State) => journeyProfile.userProfile?.tee;
/** The member's activity level and daily energy, even while they are still being saved (optimistic update). */
export const getEnergyChoice = ({ journeyProfile: { requestedActivity, userProfile } }: State) =>
  requestedActivity.findLast((edit) => 'tee' in edit) ?? userProfile;
/** The member's last choice, even while it is still being saved (optimistic update). */
export function getMedicationChoice({ journeyProfile: { requestedActivity, userProfile } }: State) {
  // The two operators treat an empty string differently. A pending '' wins over the stored value,
  // because ?? passes it through, whereas a stored '' becomes undefined through ||. Edits of the
  // activity level are skipped, as they have no mswl key.
  return (
    requestedActivity.findLast((edit) => 'mswl' in edit)?.mswl ?? (userProfile?.mswl || undefined)
  );
}

export const getIsHealthProfileLoading = ({ journeyProfile }: State) =>
  journeyProfile.healthProfile.isLoading;
/** False after a failed load: the lists in the store may be stale. */
export const getIsHealthProfileKnown = ({ journeyProfile: { healthProfile } }: State) =>
  healthProfile.isKnown && !hasFailed(healthProfile);
/**
 * Empty before the first load as well as for a member without preferences; getIsHealthProfileKnown
 * tells these apart. The same goes for getAvoidances.
 */
export const getDietaryPreferences = ({ journeyProfile }: State) =>
  journeyProfile.healthProfile.dietaryPreferences;
export const getAvoidances = ({ journeyProfile }: State) => journeyProfile.healthProfile.avoidances;

export const getIsBodyMeasurementsLoading = ({ journeyProfile }: State) =>
  journeyProfile.bodyMeasurements.isLoading;
export const getHaveBodyMeasurementsFailed = ({ journeyProfile }: State) =>
  hasFailed(journeyProfile.bodyMeasurements);
/**
 * Leaves out the edits in requestedMeasurements, which getBodyPartEntries includes.
 */
export const getBodyMeasurements = ({ journeyProfile }: State) =>
  journeyProfile.bodyMeasurements.measurements;
/**
 * Covers the load that replaces the history; a further page reports through isLoadingMore.
 */
export const getIsBodyPartEntriesLoading = ({ journeyProfile }: State) =>
  journeyProfile.bodyPartEntries.isLoading;
export const getIsMoreBodyPartEntriesLoading = ({ journeyProfile }: State) =>
  journeyProfile.bodyPartEntries.isLoadingMore;
/**
 * Separate from getHaveBodyPartEntriesFailed because the entries loaded so far remain in the store
 * when a further page fails.
 */
export const getHaveMoreBodyPartEntriesFailed = ({ journeyProfile }: State) =>
  journeyProfile.bodyPartEntries.hasMoreFailed;
/**
 * Null before the first page as well as after the last one, so null alone doesn't prove that the
 * history is complete.
 */
export const getBodyPartHistoryCursor = ({ journeyProfile }: State) =>
  journeyProfile.bodyPartEntries.cursor;
export const getHaveBodyPartEntriesFailed = ({ journeyProfile }: State) =>
  hasFailed(journeyProfile.bodyPartEntries);
/**
 * Written with a hyphen: compare it with "right-arm", not with the key right_arm of
 * BodyMeasurements.
 */
export const getShownBodyPart = ({ journeyProfile }: State) =>
  journeyProfile.bodyPartEntries.bodyPart;
/** Includes pending edits (optimistic update). */
export const getBodyPartEntries = createSelector(
  [
    getShownBodyPart,
    ({ journeyProfile }: State) => journeyProfile.bodyPartEntries.entries,
    ({ journeyProfile }: State) => journeyProfile.requestedMeasurements,
  ],
  withMeasurementEdits,
);
/** Undefined while the store holds another body part's history. */
export const getBodyPartEntry = (state: State, bodyPart: string, day: string) =>
  bodyPart === getShownBodyPart(state)
    ? getBodyPartEntries(state)?.find(({ log_date }) => log_date === day)
    : undefined;
