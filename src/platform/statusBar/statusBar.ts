import { StatusBar } from 'react-native';
import type { SetStatusBarStyle, StatusBarRootProps } from './types';

export const setStatusBarStyle: SetStatusBarStyle = (style) => StatusBar.setBarStyle(style, true);

/** Only iOS needs this wrapper. */
export const StatusBarRoot = ({ children }: StatusBarRootProps) => children;
