import { isAndroid, isIos } from '@/core/configuration/operatingSystem';
import type { MotionSlices } from '@/trackers/motion/reducer';
import { getAppleHealthIsActive, getGoogleFitIsActive } from '@/trackers/motion/selectors';

// Each health app counts on its own kind of phone only.
export const getIsAppleHealthConnected = (state: MotionSlices) =>
  isIos() && getAppleHealthIsActive(state);
export const getIsGoogleFitConnected = (state: MotionSlices) =>
  isAndroid() && getGoogleFitIsActive(state);
