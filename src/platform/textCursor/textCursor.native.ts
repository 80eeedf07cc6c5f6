import type { HostInstance } from 'react-native';

/** On a phone it stands there from the start. */
export function moveCursorToEnd(_field: HostInstance): void {}
