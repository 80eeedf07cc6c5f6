import type { ReactNode } from 'react';
import type { StatusBarStyle } from 'react-native';

/** Colours the signs of the phone's status bar: its clock and battery. */
export type SetStatusBarStyle = (style: StatusBarStyle) => void;

export interface StatusBarRootProps {
  /** The whole app. */
  children: ReactNode;
}
