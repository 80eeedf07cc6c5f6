import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { styledTheme } from '@/ui/theme/styledTheme';

const inApp = ({ children }: PropsWithChildren) => (
  <ThemeProvider theme={styledTheme}>{children}</ThemeProvider>
);

/** Renders the element with the app's theme. */
export const renderWithProviders = (element: ReactElement) => render(element, { wrapper: inApp });
