import { AccessibilityInfo } from 'react-native';
import type { MoveAccessibilityFocus } from './types';

export const moveAccessibilityFocus: MoveAccessibilityFocus = (element) =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
