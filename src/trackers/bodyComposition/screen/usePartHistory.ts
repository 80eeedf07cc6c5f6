import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import {
  appleHealthImports,
  CLEAR_BODY_COMPOSITION_PART_HISTORY,
  GET_BODY_COMPOSITION_PART_HISTORY,
} from '@/trackers/bodyComposition/actions';
import {
  type BodyCompositionModel,
  getBodyCompositionPartName,
} from '@/trackers/bodyComposition/parts';
import type { BodyCompositionSlice } from '@/trackers/bodyComposition/reducer';
import {
  getBodyCompositionEntries,
  getBodyCompositionHistoryPart,
  getIsBodyCompositionEntriesLoading,
  getIsBodyCompositionLoading,
  getIsBodyCompositionSyncLoading,
} from '@/trackers/bodyComposition/selectors';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';

/** Loads the part's entries at each visit. `entries` is null until a load has succeeded. */
export function usePartHistory(part: BodyCompositionModel) {
  const { dispatch, getState } = useStore<BodyCompositionSlice>();
  const name = getBodyCompositionPartName(part);
  const isAppleHealthActive = useSelector(getAppleHealthIsActive);
  const entries = useSelector(getBodyCompositionEntries);
  const isOnItsWay = useSelector(
    (state: BodyCompositionSlice) =>
      getIsBodyCompositionLoading(state) ||
      getIsBodyCompositionEntriesLoading(state) ||
      getIsBodyCompositionSyncLoading(state),
  );
  // For one render after the part has changed, the store still has the previous part's list.
  const isOfOtherPart = useSelector(getBodyCompositionHistoryPart) !== name;

  const load = useCallback(() => {
    // Clear only another part's list: on a return to the same part, the old entries stay visible until the new ones
    // have loaded.
    if (getBodyCompositionHistoryPart(getState()) !== name) {
      dispatch(CLEAR_BODY_COMPOSITION_PART_HISTORY(name));
    }
    if (isAppleHealthActive) dispatch(appleHealthImports[name]());
    else dispatch(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER(name));
  }, [dispatch, getState, name, isAppleHealthActive]);
  useLoadAtEachVisit(load);

  return { entries, isLoading: isOfOtherPart || (isOnItsWay && !entries?.length), load };
}
