import { AccessibilityInfo } from 'react-native';
import type { Announcements } from './types';

const announce: Announcements['announce'] = (text) =>
  AccessibilityInfo.announceForAccessibility(text);

export const announcements: Announcements = {
  announce,
  announceInTurn: (text) =>
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  announceAlert: announce,
};
