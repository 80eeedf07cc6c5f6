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

/** Without the question that was just refused: after a second refusal Android never asks again. */
function readGoogleFitSteps(): void {
  if (googleFitService.permissionStatus === 'granted') googleFitService.getDailySteps();
}

/**
 * Keeps today's steps up with the connected health app. A new count of Apple Health goes to `saveSteps`, like a
 * typed one; Google Fit's is saved by its listener.
 */
export function useHealthSteps(saveSteps: (steps: number) => void): void {
  const { dispatch, getState } = useStore<MotionSlices>();
  const isAppleHealthConnected = useSelector(getIsAppleHealthConnected);
  const isGoogleFitConnected = useSelector(getIsGoogleFitConnected);
  const isLoading = useSelector(getMotionTrackerIsLoading);

  // After each load too, which a refresh of Today and a new day both bring.
  useEffect(() => {
    if (isGoogleFitConnected && !isLoading) readGoogleFitSteps();
  }, [isGoogleFitConnected, isLoading]);

  // The step counter rests while the member is away, and what it adds is not saved.
  useEffect(() => {
    if (isGoogleFitConnected) return appState.onActive(readGoogleFitSteps);
  }, [isGoogleFitConnected]);

  // Apple Health announces no steps, so it is asked at every draw, and there is one at each return to the app.
  const [, rerender] = useReducer((draws: number) => draws + 1, 0);
  useEffect(() => appState.onActive(rerender), []);
  useEffect(() => {
    if (!isAppleHealthConnected) return;
    appleHealthService.getDailySteps().then((today) => {
      // The store, not this draw: the member may have left since, or another block may have had the same answer.
      const state = getState();
      if (!today || !getIsAppleHealthConnected(state)) return;
      const steps = Math.round(today.value);
      if (steps === getAppleHealthDailySteps(state)) return;
      dispatch(SET_APPLE_HEALTH_DAILY_STEPS(today.value));
      if (steps > 0 && steps !== getMotionDailyTotalLogged(state)) saveSteps(steps);
    });
  });
}
