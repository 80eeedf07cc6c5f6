import type { HostInstance } from 'react-native';

/** Not needed on a phone: the cursor is at the end from the start. */
export function moveCursorToEnd(_field: HostInstance): void {}
