import { useState } from 'react';
import { useSelector } from 'react-redux';
import {
  getHasPlanLoadFailed,
  getHasStartDateLoadFailed,
  getPlan,
  getPlanStartDate,
  getUserProfile,
} from '@/app/member/journeyProfile/selectors';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { getRemoteConfigVariables } from '@/app/member/remoteConfig/selectors';
import { getHasUserProfileFailed } from '@/app/member/units/selectors';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { useSyncWithHealthAppsCTAIsShown } from '@/trackers/health/syncOffer';
import { getAreConnectionsKnown } from '@/trackers/motion/selectors';
import { getWeightProfileState } from '@/trackers/weight/selectors';
import type { RowName } from './rowFlags';

/** Holds conditions back until a load has ended for the first time: a reload doesn't take a row away. */
function useAfterLoad(hasEnded: unknown) {
  const [hasEverEnded, setHasEverEnded] = useState(false);
  if (hasEnded && !hasEverEnded) setHasEverEnded(true);
  return (isNeeded: boolean) => (hasEverEnded ? isNeeded : undefined);
}

/** Whether each row has anything to offer this member; undefined while what it goes by is on its way. */
export function useNeeds(): Record<RowName, boolean | undefined> {
  const hasKit = useSelector(getCurrentUser)?.hasPurchasedKit;
  const { data: body, isLoading: isBodyLoading } = useSelector(getWeightProfileState);
  const startDate = useSelector(getPlanStartDate);
  const hasStartDateFailed = useSelector(getHasStartDateLoadFailed);
  const plan = useSelector(getPlan);
  const hasPlanFailed = useSelector(getHasPlanLoadFailed);
  const userProfile = useSelector(getUserProfile);
  const hasUserProfileFailed = useSelector(getHasUserProfileFailed);
  const areConnectionsKnown = useSelector(getAreConnectionsKnown);
  const remoteConfig = useSelector(getRemoteConfigVariables);
  const { isSyncWithHealthAppsCTAShown } = useSyncWithHealthAppsCTAIsShown();

  // Builds for automation have no My Journey beside Today, so nobody is loading the plan.
  const isAlone = isSwitchOn('QA_AUTOMATION_BUILD');
  const afterStartDate = useAfterLoad(startDate !== undefined || hasStartDateFailed || isAlone);
  const afterPlan = useAfterLoad(plan || hasPlanFailed || isAlone);
  const afterUserProfile = useAfterLoad(userProfile || hasUserProfileFailed);
  const afterHealthApps = useAfterLoad(areConnectionsKnown && remoteConfig !== undefined);
  const afterBody = useAfterLoad(!isBodyLoading);
  const mswl = userProfile?.mswl;

  return {
    setHeightCTA: afterBody(!body.height_imperial && !body.height_metric),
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
