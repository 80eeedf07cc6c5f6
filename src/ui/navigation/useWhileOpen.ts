import { NavigationContext } from '@react-navigation/native';
import { createContext, use } from 'react';

/** False in a modal window that is closing. */
export const IsWindowOpenContext = createContext(true);

/**
 * For the buttons of a window or a screen that closes at a press, or is covered by the next screen for good. Until that
 * has happened it still takes presses, and a second one would act twice, or on the screen beneath.
 */
export function useWhileOpen() {
  const isWindowOpen = use(IsWindowOpenContext);
  // None around the windows of the app itself.
  const navigation = use(NavigationContext);
  return <Arguments extends unknown[]>(press?: (...values: Arguments) => unknown) =>
    (...values: Arguments) => {
      if (isWindowOpen && navigation?.isFocused() !== false) press?.(...values);
    };
}
