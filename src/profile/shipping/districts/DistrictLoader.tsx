/*
 * Fetches the districts on mount if the store has none, and offers another attempt after a
 * failure. The list itself goes to the store; only the success flag comes back here.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Dispatch } from '@/core/store/storeAccess';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { districtActions } from './districtActions';
import { getDistricts } from './selectors';

/** Loads the districts unless they are in the store already. Renders nothing unless that fails. */
export function DistrictLoader() {
  const dispatch = useDispatch<Dispatch>();
  // The placeholder has an empty code, so a list with nothing else in it doesn't count as loaded.
  const areHeld = useSelector(getDistricts).some(({ code }) => code);
  const [hasFailed, setHasFailed] = useState(false);

  const load = useLatestHandler(async () => {
    // Hides the failure while the new attempt runs.
    setHasFailed(false);
    setHasFailed(!(await dispatch(districtActions.getDistricts())));
  });

  useEffect(() => {
    if (!areHeld) load();
  }, [areHeld]);

  return hasFailed ? <NotLoaded onRetry={load} /> : null;
}
