import { AppState, type AppStateStatus } from 'react-native';

function onChangeTo(wanted: AppStateStatus, listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === wanted) listener();
  });
  return () => subscription.remove();
}

/** `onActive` and `onBackground` call back every time, until the function that they return is called. */
export const appState = {
  isActive: (): boolean => AppState.currentState === 'active',

  /** True while the member is in another app. A system dialog on an iPhone only makes this app inactive. */
  isInBackground: (): boolean => AppState.currentState === 'background',

  /** The member returns to the app. */
  onActive: (listener: () => void) => onChangeTo('active', listener),

  /** Calls back when the member returns after at least `absenceMs`. A system dialog on an iPhone is no absence. */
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

  /** Runs the action at once while the member is in the app, and otherwise when they return to it. */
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

  /** The member has left the app, which the phone may kill from now on. */
  onBackground: (listener: () => void) => onChangeTo('background', listener),
};
