import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { appState } from '@/platform/appState/appState';
import { FETCH_REMOTE_REMOVE_FROM_FAVORITES } from '@/recipes/actions';

/**
 * Sends the pending removals when the member leaves the screen or the app. If the phone killed the app before they were
 * sent, the recipes would be favourites again at its next start.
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
