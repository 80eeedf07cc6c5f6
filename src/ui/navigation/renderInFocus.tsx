import { NavigationContext } from '@react-navigation/native';
import type { Store } from '@reduxjs/toolkit';
import { render } from '@testing-library/react';
import type { PropsWithChildren, ReactNode } from 'react';
import { inApp } from '@/ui/renderWithProviders';

const openScreen = { isFocused: () => true, addListener: () => () => {} } as never;

/** For tests: renders the element as if it were on the focused screen, without a navigator. */
export function renderInFocus(element: ReactNode, store?: Store) {
  const App = inApp(store);
  const wrapper = ({ children }: PropsWithChildren) => (
    <App>
      <NavigationContext value={openScreen}>{children}</NavigationContext>
    </App>
  );
  return render(element, { wrapper });
}
