import { useSelector } from 'react-redux';
import {
  getAppleHealthDailySteps,
  getGoogleFitDailySteps,
  getMotionDailyTotalLogged,
} from '@/trackers/motion/selectors';
import { getIsAppleHealthConnected, getIsGoogleFitConnected } from './selectors';

/** Today's steps: a connected health app's count stands in for what the member has typed. */
export function useMotionTrackerTotalLogged() {
  const appleHealthSteps = useSelector(getAppleHealthDailySteps);
  const googleFitSteps = useSelector(getGoogleFitDailySteps);
  const isAppleHealthConnected = useSelector(getIsAppleHealthConnected);
  const isGoogleFitConnected = useSelector(getIsGoogleFitConnected);
  let totalLogged = useSelector(getMotionDailyTotalLogged);
  if (isAppleHealthConnected) totalLogged = appleHealthSteps;
  if (isGoogleFitConnected) totalLogged = googleFitSteps;
  return { appleHealthSteps, googleFitSteps, totalLogged };
}
