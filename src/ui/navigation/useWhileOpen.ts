import { NavigationContext } from '@react-navigation/native';
import { createContext, use } from 'react';

/** In a modal window, which its screen doesn't speak for: whether it is open. */
export const IsWindowOpenContext = createContext<(() => boolean) | undefined>(undefined);

/**
 * For buttons. A window or a screen that closes, or is covered by the next screen, still takes presses for a moment:
 * they would act twice, or on the screen beneath. Asked at the press, so that no button is drawn again for it.
 */
export function useWhileOpen() {
  const isWindowOpen = use(IsWindowOpenContext);
  // None around banners and the snackbar, which stand on no screen.
  const navigation = use(NavigationContext);
  return <Arguments extends unknown[]>(press?: ((...values: Arguments) => unknown) | null) =>
    (...values: Arguments) => {
      const isOpen = isWindowOpen ? isWindowOpen() : navigation?.isFocused() !== false;
      if (isOpen) press?.(...values);
    };
}
