import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';

export interface VisibleAreaProps {
  /** Behind the content, on Android only. */
  backgroundColor?: ColorValue;
  children: ReactNode;
}
