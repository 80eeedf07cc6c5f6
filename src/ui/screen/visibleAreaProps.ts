import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';

export interface VisibleAreaProps {
  /** Behind the navigation bar. */
  backgroundColor?: ColorValue;
  children: ReactNode;
}
