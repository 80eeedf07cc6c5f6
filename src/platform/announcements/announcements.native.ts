import { AccessibilityInfo } from 'react-native';
import type { Announcements } from './types';

export const announcements: Announcements = {
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
};
