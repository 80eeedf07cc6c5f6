/*
 * Reads the remote configuration out of the Redux store. The flag selectors go through
 * getRemoteConfigVariables and give undefined while there is no configuration, so a caller can't
 * tell that case from a flag that isn't set. The last two functions reduce flags to plain booleans
 * and also take into account whether the member is a coach.
 */
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getIsCurrentUserACoach } from '@/app/member/profile/selectors';
import type { EnvironmentSlice } from './reducer';

export const getEnvironmentState = (state: EnvironmentSlice) => state.environment;

/**
 * restoreRemoteConfig reads the stored copy only while this is falsy, so an empty object as a
 * placeholder would block the restore.
 */
export const getRemoteConfigVariables = (state: EnvironmentSlice) => state.environment.remoteConfig;

export const getRemoteConfigStates = (state: EnvironmentSlice) =>
  getRemoteConfigVariables(state)?.states;
export const getRemoteConfigAllowMissingPackage = (state: EnvironmentSlice) =>
  getRemoteConfigVariables(state)?.allowMissingPackage;
export const getRemoteConfigAllowCancelOrder = (state: EnvironmentSlice) =>
  getRemoteConfigVariables(state)?.allowCancelOrder;
export const getRemoteConfigShowTee = (state: EnvironmentSlice) =>
  getRemoteConfigVariables(state)?.showTee;
export const getRemoteConfigShowJournaling = (state: EnvironmentSlice) =>
  getRemoteConfigVariables(state)?.showJournaling;
export const getRemoteConfigShowJournalingPhase2 = (state: EnvironmentSlice) =>
  getRemoteConfigVariables(state)?.showJournalingPhase2;
export const getRemoteConfigShowNutritionTrackingTee = (state: EnvironmentSlice) =>
  getRemoteConfigVariables(state)?.showNutritionTrackingTee;

/** Coaches may get the reminders before everybody else. */
export function getAreMealRemindersOffered(state: EnvironmentSlice & ProfileSlice): boolean {
  const remoteConfig = getRemoteConfigVariables(state);
  // Without a configuration the expression is undefined for a coach, and Boolean makes that false.
  return Boolean(
    remoteConfig?.showMealNotifications ||
      (getIsCurrentUserACoach(state) && remoteConfig?.showNotificationsForCoachOnly),
  );
}

/** True if the remote configuration enables notifications and offers this member the meal reminders. */
export function getIsNotificationsShown(state: EnvironmentSlice & ProfileSlice): boolean {
  return (
    Boolean(getRemoteConfigVariables(state)?.showNotifications) && getAreMealRemindersOffered(state)
  );
}
