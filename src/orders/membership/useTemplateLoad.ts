import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { FETCH_AUTOSHIP_DETAILS } from '@/app/member/profile/actions';

/** Loads the membership's next order. A failure shows the `banner`, if any, and the promise resolves all the same. */
export function useTemplateLoad(banner?: string): () => Promise<void> {
  const dispatch = useDispatch();
  return useCallback(
    () =>
      new Promise((onSettled) => {
        dispatch(FETCH_AUTOSHIP_DETAILS.TRIGGER({ banner, onSettled }));
      }),
    [dispatch, banner],
  );
}
