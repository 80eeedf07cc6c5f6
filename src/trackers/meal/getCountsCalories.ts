import type { MemberState } from '@/app/member/feature';
import {
  VITAMORA_3_AND_3_ACTIVE_PLAN_ID,
  VITAMORA_3_AND_3_PLAN_ID,
} from '@/app/member/journeyProfile/planIds';
import { getPlan } from '@/app/member/journeyProfile/selectors';
import { getRemoteConfigShowNutritionTrackingTee } from '@/app/member/remoteConfig/selectors';

/** Only the plans that maintain a weight do, and only where that is switched on. */
export function getCountsCalories(state: MemberState): boolean {
  if (!getRemoteConfigShowNutritionTrackingTee(state)) return false;
  const planId = getPlan(state)?.id;
  return planId === VITAMORA_3_AND_3_PLAN_ID || planId === VITAMORA_3_AND_3_ACTIVE_PLAN_ID;
}
