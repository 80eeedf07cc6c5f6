import { NavigationContext } from '@react-navigation/native';
import { createContext, use } from 'react';

/** Tells whether the surrounding modal window is open. The focus of the window's screen doesn't show that. */
export const IsWindowOpenContext = createContext<(() => boolean) | undefined>(undefined);

/**
 * Wraps a button's press handler so that it does nothing once its window or screen is closing or covered by the next
 * screen. Presses still arrive for a moment then, and would act twice or on the screen beneath. Checked at the press,
 * so that no button re-renders for it.
 */
export function useWhileOpen() {
  const isWindowOpen = use(IsWindowOpenContext);
  // Undefined around banners and the snackbar, which aren't on a screen.
  const navigation = use(NavigationContext);
  return <Arguments extends unknown[]>(press?: ((...values: Arguments) => unknown) | null) =>
    (...values: Arguments) => {
      const isOpen = isWindowOpen ? isWindowOpen() : navigation?.isFocused() !== false;
      if (isOpen) press?.(...values);
    };
}
