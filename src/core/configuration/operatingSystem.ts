/*
 * Tells the platforms apart; both answers are false for a third one.
 */
import { getOperatingSystem } from '@/platform/operatingSystem/operatingSystem';

export function isIos(): boolean {
  return getOperatingSystem() === 'ios';
}

export function isAndroid(): boolean {
  return getOperatingSystem() === 'android';
}
