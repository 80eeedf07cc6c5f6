import type { ReactNode } from 'react';
import type { StatusBarStyle } from 'react-native';

/** Sets the colour of the status bar's text and icons, such as the clock and the battery. */
export type SetStatusBarStyle = (style: StatusBarStyle) => void;

export interface StatusBarRootProps {
  /** The whole app. */
  children: ReactNode;
}
