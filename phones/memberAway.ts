import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();

// React Native's mock of `AppState` doesn't call its listeners.
AppState.addEventListener = (_event, listener: (state: AppStateStatus) => void) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
};

function change(state: AppStateStatus) {
  AppState.currentState = state;
  for (const listener of listeners) listener(state);
}

export const leaveApp = () => change('background');
export const returnToApp = () => change('active');
