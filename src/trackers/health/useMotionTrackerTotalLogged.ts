/*
 * Chooses which of the step counts in the store stands for today, letting a health app's count
 * through only while that app is connected.
 */
import { useSelector } from 'react-redux';
import {
  getAppleHealthDailySteps,
  getGoogleFitDailySteps,
  getMotionDailyTotalLogged,
} from '@/trackers/motion/selectors';
import { getIsAppleHealthConnected, getIsGoogleFitConnected } from './selectors';

/** Returns today's steps: the connected health app's count if it has any, and otherwise the logged steps. */
export function useMotionTrackerTotalLogged() {
  const appleHealthSteps = useSelector(getAppleHealthDailySteps);
  const googleFitSteps = useSelector(getGoogleFitDailySteps);
  const isAppleHealthConnected = useSelector(getIsAppleHealthConnected);
  const isGoogleFitConnected = useSelector(getIsGoogleFitConnected);
  const logged = useSelector(getMotionDailyTotalLogged);
  let counted: number | undefined;
  if (isAppleHealthConnected) counted = appleHealthSteps;
  if (isGoogleFitConnected) counted = googleFitSteps;
  // With `||`, a count of 0 gives way to the log just as a missing one does: 0 counted and 3000
  // logged give 3000.
  return { appleHealthSteps, googleFitSteps, totalLogged: counted || logged };
}
