import { useSelector } from 'react-redux';
import {
  getAppleHealthDailySteps,
  getGoogleFitDailySteps,
  getMotionDailyTotalLogged,
} from '@/trackers/motion/selectors';
import { getIsAppleHealthConnected, getIsGoogleFitConnected } from './selectors';

/** Today's steps: a connected health app's count, once it has any, stands in for what the log holds. */
export function useMotionTrackerTotalLogged() {
  const appleHealthSteps = useSelector(getAppleHealthDailySteps);
  const googleFitSteps = useSelector(getGoogleFitDailySteps);
  const isAppleHealthConnected = useSelector(getIsAppleHealthConnected);
  const isGoogleFitConnected = useSelector(getIsGoogleFitConnected);
  const logged = useSelector(getMotionDailyTotalLogged);
  let counted: number | undefined;
  if (isAppleHealthConnected) counted = appleHealthSteps;
  if (isGoogleFitConnected) counted = googleFitSteps;
  return { appleHealthSteps, googleFitSteps, totalLogged: counted || logged };
}
