import type { HostInstance } from 'react-native';

/** Moves the screen reader, and in a browser the keyboard too, to a drawn element. */
export type MoveAccessibilityFocus = (element: HostInstance) => void;
