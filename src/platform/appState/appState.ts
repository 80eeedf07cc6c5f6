import { AppState, type AppStateStatus } from 'react-native';

function onChangeTo(wanted: AppStateStatus, listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === wanted) listener();
  });
  return () => subscription.remove();
}

/** `onActive` and `onBackground` call back every time; what they return ends it. */
export const appState = {
  isActive: (): boolean => AppState.currentState === 'active',

  /** The member is in another app. A question of an iPhone only makes this one inactive. */
  isInBackground: (): boolean => AppState.currentState === 'background',

  /** The member returns to the app. */
  onActive: (listener: () => void) => onChangeTo('active', listener),

  /** The member returns from an absence of that length, and not just from a question of the phone. */
  onReturnAfter(absenceMs: number, listener: () => void): () => void {
    let leftAt = Number.POSITIVE_INFINITY;
    const stopNotingStart = appState.onBackground(() => {
      leftAt = Date.now();
    });
    const stopListening = appState.onActive(() => {
      if (Date.now() - leftAt >= absenceMs) listener();
      leftAt = Number.POSITIVE_INFINITY;
    });
    return () => {
      stopNotingStart();
      stopListening();
    };
  },

  /** At once while the member is in the app, and otherwise when they return to it. */
  whenActive(action: () => void): void {
    if (appState.isActive()) {
      action();
      return;
    }
    const stop = appState.onActive(() => {
      stop();
      action();
    });
  },

  /** The member has left the app, which the phone may end from now on. */
  onBackground: (listener: () => void) => onChangeTo('background', listener),
};
