import type { Store } from '@reduxjs/toolkit';
import { fireEvent, render } from '@testing-library/react';
import type { PropsWithChildren, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { styledTheme } from '@/ui/theme/styledTheme';

/** For tests: returns a wrapper with the app's theme and the store, for `render` or `renderHook`. */
export function inApp(store?: Store) {
  return ({ children }: PropsWithChildren) => {
    const themed = <ThemeProvider theme={styledTheme}>{children}</ThemeProvider>;
    return store ? <Provider store={store}>{themed}</Provider> : themed;
  };
}

/** For tests: renders the element with the app's theme. Components that don't use Redux need no store. */
export function renderWithProviders(element: ReactNode, store?: Store) {
  return render(element, { wrapper: inApp(store) });
}

/** For tests, where no animation plays: fires the end event that a modal window waits for as it opens or closes. */
export function endAnimations(inner: Element | null) {
  for (let element = inner; element; element = element.parentElement) {
    fireEvent.animationEnd(element);
  }
}
