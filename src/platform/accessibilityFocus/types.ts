import type { HostInstance } from 'react-native';

/** Moves the screen reader, and in a browser the keyboard too, to a rendered element. */
export type MoveAccessibilityFocus = (element: HostInstance) => void;
