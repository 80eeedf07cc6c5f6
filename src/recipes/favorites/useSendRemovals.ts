import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { appState } from '@/platform/appState/appState';
import { FETCH_REMOTE_REMOVE_FROM_FAVORITES } from '@/recipes/actions';

/**
 * Sends the pending removals when the member leaves the screen, or the app: at its next start the recipes would be
 * favourites again.
 */
export function useSendRemovals(isResponsible = true): void {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isResponsible) return;
    const send = () => {
      dispatch(FETCH_REMOTE_REMOVE_FROM_FAVORITES.TRIGGER());
    };
    const stopListening = appState.onBackground(send);
    return () => {
      stopListening();
      send();
    };
  }, [dispatch, isResponsible]);
}
