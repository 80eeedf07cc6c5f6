import type { Store } from '@reduxjs/toolkit';
import { fireEvent, render } from '@testing-library/react';
import type { PropsWithChildren, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { styledTheme } from '@/ui/theme/styledTheme';

/** For tests: what the app has around every screen. Hooks are read in it with `renderHook`. */
export function inApp(store?: Store) {
  return ({ children }: PropsWithChildren) => {
    const themed = <ThemeProvider theme={styledTheme}>{children}</ThemeProvider>;
    return store ? <Provider store={store}>{themed}</Provider> : themed;
  };
}

/** For tests: draws this as a part of the app. What reads no state needs no store. */
export function renderWithProviders(element: ReactNode, store?: Store) {
  return render(element, { wrapper: inApp(store) });
}

/** For tests, in which no animation plays: a window is open, or gone, only when its own has ended. */
export function endAnimations(inner: Element | null) {
  for (let element = inner; element; element = element.parentElement) {
    fireEvent.animationEnd(element);
  }
}
