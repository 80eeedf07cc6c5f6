import { isAndroid, isIos } from '@/core/configuration/operatingSystem';
import type { MotionSlices } from '@/trackers/motion/reducer';
import { getAppleHealthIsActive, getGoogleFitIsActive } from '@/trackers/motion/selectors';

// Apple Health counts as connected only on an iPhone, and Google Fit only on Android.
export const getIsAppleHealthConnected = (state: MotionSlices) =>
  isIos() && getAppleHealthIsActive(state);
export const getIsGoogleFitConnected = (state: MotionSlices) =>
  isAndroid() && getGoogleFitIsActive(state);
