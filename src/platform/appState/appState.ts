import { AppState } from 'react-native';

export const appState = {
  isActive: (): boolean => AppState.currentState === 'active',

  /** Calls back each time the member returns to the app; gives the function that ends it. */
  onActive(listener: () => void): () => void {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') listener();
    });
    return () => subscription.remove();
  },
};
