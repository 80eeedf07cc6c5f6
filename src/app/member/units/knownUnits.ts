import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch, Thunk } from '@/core/store/storeAccess';
import type { UnitsSettingsSlice } from './reducer';
import { getAreUnitsKnown, getUnitsSettingsState } from './selectors';

/** Loads the record with the member's units, unless they are known, being changed or already loading. */
export function askForUnits(): Thunk<void> {
  return (dispatch, getState) => {
    const { status, load } = getUnitsSettingsState(getState() as UnitsSettingsSlice);
    if (status === 'known' || status === 'changing' || load === 'running') return;
    dispatch(GET_USER_PROFILE.TRIGGER());
  };
}

/** For every screen that shows a value in units: loads the member's units at each visit until they are known. */
export function useUnitsAtEachVisit(hasUnits = true): void {
  const dispatch = useDispatch<Dispatch>();
  useFocusEffect(
    useCallback(() => {
      if (hasUnits) dispatch(askForUnits());
    }, [dispatch, hasUnits]),
  );
}

/**
 * For every form that takes a value in units: if the back end has other units, it would misread the value. Save only if
 * `maySave` returns true; otherwise leave the form as it is and show `warning`.
 */
export function useUnitsGuard(hasUnits = true) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isReady = useSelector((state: UnitsSettingsSlice) => !hasUnits || getAreUnitsKnown(state));
  const [wasRefused, setWasRefused] = useState(false);
  if (wasRefused && isReady) setWasRefused(false);
  useUnitsAtEachVisit(hasUnits);

  const maySave = () => {
    if (isReady) return true;
    setWasRefused(true);
    // Load even if another load is running: the member is waiting now, and that one may never get a response.
    dispatch(GET_USER_PROFILE.TRIGGER());
    return false;
  };

  const warning = wasRefused ? t('profile.tiles.settings.units.notLoaded') : undefined;
  return { maySave, warning };
}
