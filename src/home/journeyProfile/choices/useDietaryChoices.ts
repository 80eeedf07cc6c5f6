/*
 * Loads the dietary catalogue into local state, reads the member's saved choices from the store,
 * and hands both to a screen together with flags for loading and completeness. Both requests are
 * dispatched at once, so isLoading lasts until the slower one is done. The screen can call load
 * again for another attempt.
 */
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES,
  GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
} from '@/app/member/journeyProfile/actions';
import type { DietaryCatalogue } from '@/app/member/journeyProfile/records';
import {
  getAvoidances,
  getDietaryPreferences,
  getIsHealthProfileKnown,
  getIsHealthProfileLoading,
} from '@/app/member/journeyProfile/selectors';
import { getDietaryPreferencesAndAvoidances } from './dietaryItems';

/** The items on offer and those that the member has saved. Both are fetched on mount. */
export function useDietaryChoices() {
  const dispatch = useDispatch();
  const avoidances = useSelector(getAvoidances);
  const dietaryPreferences = useSelector(getDietaryPreferences);
  const isSavedLoading = useSelector(getIsHealthProfileLoading);
  const isSavedKnown = useSelector(getIsHealthProfileKnown);
  // Starts as true because the effect that loads runs after the first render, which would
  // otherwise look finished without a catalogue.
  const [isCatalogueLoading, setIsCatalogueLoading] = useState(true);
  const [catalogue, setCatalogue] = useState<DietaryCatalogue>();

  const load = useCallback(() => {
    setIsCatalogueLoading(true);
    // When called without a catalogue it also clears the previous one, which makes isComplete
    // false.
    const onComplete = (loaded?: DietaryCatalogue) => {
      setCatalogue(loaded);
      setIsCatalogueLoading(false);
    };
    dispatch(GET_ALL_DIETARY_PREFERENCES_AND_AVOIDANCES({ onComplete }));
    dispatch(GET_USER_DIETARY_PREFERENCES_AND_AVOIDANCES.TRIGGER());
  }, [dispatch]);
  useEffect(load, [load]);

  return {
    sections: getDietaryPreferencesAndAvoidances(catalogue),
    saved: { avoidances, dietaryPreferences },
    isLoading: isCatalogueLoading || isSavedLoading,
    // A save replaces both lists whole, so nothing may be ticked before they are known.
    isComplete: catalogue !== undefined && isSavedKnown,
    load,
  };
}
