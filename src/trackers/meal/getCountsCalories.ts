/*
 * Decides from the remote config and the member's plan whether calories are counted, reading both
 * from the store's state.
 */
import {
  VITAMORA_3_AND_3_ACTIVE_PLAN_ID,
  VITAMORA_3_AND_3_PLAN_ID,
} from '@/app/member/journeyProfile/planIds';
import type { JourneyProfileSlice } from '@/app/member/journeyProfile/reducer';
import { getPlan } from '@/app/member/journeyProfile/selectors';
import type { EnvironmentSlice } from '@/app/member/remoteConfig/reducer';
import { getRemoteConfigShowNutritionTrackingTee } from '@/app/member/remoteConfig/selectors';

/** True for the plans that maintain a weight, where the remote config allows it. */
export function getCountsCalories(state: EnvironmentSlice & JourneyProfileSlice): boolean {
  // The remote config comes first: when it is off, no plan can turn the counting on.
  if (!getRemoteConfigShowNutritionTrackingTee(state)) return false;
  // Without a plan the ID is undefined, which matches neither constant, so the result is false.
  const planId = getPlan(state)?.id;
  return planId === VITAMORA_3_AND_3_PLAN_ID || planId === VITAMORA_3_AND_3_ACTIVE_PLAN_ID;
}
