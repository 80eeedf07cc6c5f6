import { useDispatch, useSelector } from 'react-redux';
import type { TrackerPeriods } from './TrackerPeriods';

/** Loads a year's list page by page. */
export function useNextPage<State>({ selectors, loadList }: TrackerPeriods<State>) {
  const dispatch = useDispatch();
  const offset = useSelector(selectors.getNextOffset);
  const isLoading = useSelector(selectors.getIsListLoading);
  return {
    hasMorePages: offset !== undefined,
    loadNextPage: () => {
      // After a change of period, the old year's list stays until the new one is loaded: it must not get another page.
      if (offset !== undefined && !isLoading) dispatch(loadList({ offset }));
    },
  };
}
