import { useDispatch, useSelector } from 'react-redux';
import type { TrackerPeriods } from './TrackerPeriods';

/** The list of a year comes page by page. */
export function useNextPage<State>({ selectors, loadList }: TrackerPeriods<State>) {
  const dispatch = useDispatch();
  const offset = useSelector(selectors.getNextOffset);
  const isLoading = useSelector(selectors.getIsListLoading);
  return {
    hasMorePages: offset !== undefined,
    loadNextPage: () => {
      // After a change of period the old year's list stands until the new one has come.
      if (offset !== undefined && !isLoading) dispatch(loadList({ offset }));
    },
  };
}
