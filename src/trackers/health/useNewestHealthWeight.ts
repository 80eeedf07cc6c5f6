/*
 * Only dispatches the requests for the newest weight; the weight sagas read the health app,
 * compare the result with the entries and save it.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY,
  UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY,
} from '@/trackers/weight/actions';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { getIsAppleHealthConnected, getIsGoogleFitConnected } from './selectors';

/** Imports the health app's newest weight: on mount, when it is connected, and on each new day. */
export function useNewestHealthWeight(): void {
  const dispatch = useDispatch();
  const isAppleHealthConnected = useSelector(getIsAppleHealthConnected);
  const isGoogleFitConnected = useSelector(getIsGoogleFitConnected);

  // A change of either connection makes a new `ask`, which runs the effect below again. With no
  // health app connected, it dispatches nothing.
  const ask = useCallback(() => {
    if (isAppleHealthConnected) dispatch(UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY());
    if (isGoogleFitConnected) dispatch(UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY());
  }, [dispatch, isAppleHealthConnected, isGoogleFitConnected]);

  useEffect(ask, [ask]);
  useResetAtMidnight(ask);
}
