import { useEffect, useReducer } from 'react';
import { useSelector, useStore } from 'react-redux';
import { appState } from '@/platform/appState/appState';
import { SET_APPLE_HEALTH_DAILY_STEPS } from '@/trackers/motion/actions';
import type { MotionSlices } from '@/trackers/motion/reducer';
import {
  getAppleHealthDailySteps,
  getMotionDailyTotalLogged,
  getMotionTrackerIsLoading,
} from '@/trackers/motion/selectors';
import { appleHealthService } from './appleHealthService';
import { googleFitService } from './googleFitService';
import { getIsAppleHealthConnected, getIsGoogleFitConnected } from './selectors';

/**
 * Skips the read after a refusal, because it would ask for permission again: after a second refusal, Android never
 * shows the prompt again.
 */
function readGoogleFitSteps(): void {
  if (googleFitService.permissionStatus === 'granted') googleFitService.getDailySteps();
}

/**
 * Keeps today's steps up to date with the connected health app. A new count from Apple Health goes to `saveSteps`, like
 * a typed one. Google Fit's is saved by the saga `listenForGoogleFit`.
 */
export function useHealthSteps(saveSteps: (steps: number) => void): void {
  const { dispatch, getState } = useStore<MotionSlices>();
  const isAppleHealthConnected = useSelector(getIsAppleHealthConnected);
  const isGoogleFitConnected = useSelector(getIsGoogleFitConnected);
  const isLoading = useSelector(getMotionTrackerIsLoading);

  // Read the steps again after each load: a refresh of Today and a new day both load the tracker.
  useEffect(() => {
    if (isGoogleFitConnected && !isLoading) readGoogleFitSteps();
  }, [isGoogleFitConnected, isLoading]);

  // Read the steps on each return to the app too: the step counter pauses while the member is away, and the steps that
  // it adds are not sent to the back end.
  useEffect(() => {
    if (isGoogleFitConnected) return appState.onActive(readGoogleFitSteps);
  }, [isGoogleFitConnected]);

  // Apple Health doesn't notify the app of new steps, so read them after every render, and re-render on each return to
  // the app.
  const [, rerender] = useReducer((draws: number) => draws + 1, 0);
  useEffect(() => appState.onActive(rerender), []);
  useEffect(() => {
    if (!isAppleHealthConnected) return;
    appleHealthService.getDailySteps().then((today) => {
      // Check the store, not this render's values: since then, the member may have signed out, or another tile may have
      // received the same count.
      const state = getState();
      if (!today || !getIsAppleHealthConnected(state)) return;
      const steps = Math.round(today.value);
      if (steps === getAppleHealthDailySteps(state)) return;
      dispatch(SET_APPLE_HEALTH_DAILY_STEPS(today.value));
      if (steps > 0 && steps !== getMotionDailyTotalLogged(state)) saveSteps(steps);
    });
  });
}
