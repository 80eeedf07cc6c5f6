/*
 * Works out for each row name whether the row has something to offer. Selectors deliver the
 * member's records, `afterLoad` turns the load state of each record into a gate, and the returned
 * object passes a condition through the gate of the record it rests on. Rows that need no such
 * record get a plain boolean. The answers are worked out again at each render.
 */
import { useSelector } from 'react-redux';
import {
  getHasPlanLoadFailed,
  getHasStartDateLoadFailed,
  getPlan,
  getPlanStartDate,
  getUserProfile,
} from '@/app/member/journeyProfile/selectors';
import { NO_COACH_ID } from '@/app/member/profile/accountRecords';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { getRemoteConfigVariables } from '@/app/member/remoteConfig/selectors';
import { getHasUserProfileFailed } from '@/app/member/units/selectors';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { useSyncWithHealthAppsCTAIsShown } from '@/trackers/health/syncOffer';
import { getAreConnectionsKnown } from '@/trackers/motion/selectors';
import { getWeightProfileState } from '@/trackers/weight/selectors';
import type { RowName } from './rowFlags';

/** Whether a row has anything to offer this member, or why that can't be said. */
type Need = boolean | 'loading' | 'failed';

/** Replaces a condition by "loading" or "failed" for as long as the data that it depends on is unknown. */
function afterLoad(isKnown: boolean, hasFailed = false) {
  // Matters only while the record is missing. Data already held wins over a failure:
  // `afterLoad(true, true)(false)` gives false, and `afterLoad(false, true)(false)` gives
  // "failed".
  const unknown = hasFailed ? 'failed' : 'loading';
  return (isNeeded: boolean): Need => (isKnown ? isNeeded : unknown);
}

export function useNeeds(): Record<RowName, Need> {
  // Without a user both values are undefined, so `orderCTA` is true and `coachCTA` is false.
  const { hasPurchasedKit: hasKit, coachId } = useSelector(getCurrentUser) ?? {};
  const {
    data: body,
    isKnown: isBodyKnown,
    hasFailed: hasBodyFailed,
  } = useSelector(getWeightProfileState);
  const startDate = useSelector(getPlanStartDate);
  const hasStartDateFailed = useSelector(getHasStartDateLoadFailed);
  const plan = useSelector(getPlan);
  const hasPlanFailed = useSelector(getHasPlanLoadFailed);
  const userProfile = useSelector(getUserProfile);
  const hasUserProfileFailed = useSelector(getHasUserProfileFailed);
  const areConnectionsKnown = useSelector(getAreConnectionsKnown);
  const remoteConfig = useSelector(getRemoteConfigVariables);
  const { isSyncWithHealthAppsCTAShown } = useSyncWithHealthAppsCTAIsShown();

  // Builds for automation don't render My Journey beside Today, so nothing loads the plan.
  const isAlone = isSwitchOn('QA_AUTOMATION_BUILD');
  // Only undefined means "not loaded". A null start date counts as known, and makes `startDateCTA`
  // true.
  const afterStartDate = afterLoad(startDate !== undefined || isAlone, hasStartDateFailed);
  const afterPlan = afterLoad(plan !== undefined || isAlone, hasPlanFailed);
  const afterUserProfile = afterLoad(userProfile !== undefined, hasUserProfileFailed);
  // No failure is passed, so this gate says "loading" until both records are there, and never
  // "failed".
  const afterHealthApps = afterLoad(areConnectionsKnown === true && remoteConfig !== undefined);
  const afterBody = afterLoad(isBodyKnown, hasBodyFailed);
  const mswl = userProfile?.mswl;

  // `medicationCTA` and `mswlCTA` are never both true: no `mswl` gives true and false, "No" gives
  // false twice, and another answer gives false and true.
  return {
    setHeightCTA: afterBody(!body.height_imperial && !body.height_metric),
    coachCTA: !hasKit && Boolean(coachId) && coachId !== NO_COACH_ID,
    orderCTA: !hasKit,
    startDateCTA: afterStartDate(!startDate),
    planCTA: afterPlan(!plan?.id),
    medicationCTA: afterUserProfile(!mswl),
    mswlCTA: afterUserProfile(Boolean(mswl) && mswl !== 'No'),
    healthCondtionsCTA: true,
    setWeightCTA: afterBody(!body.starting_weight_imperial),
    dietaryPreferencesCTA: true,
    healthAppsCTA: afterHealthApps(isSyncWithHealthAppsCTAShown),
    bodyMeasurementsCTA: true,
    bodyCompositionCTA: true,
  };
}
