import type { ViewStyle } from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';
import { colors } from './colors';

/** A negative height casts the shadow upwards. On Android, there is only `elevation`, which has no direction. */
function getShadow(
  height: number,
  shadowRadius: number,
  shadowOpacity = 0.12,
  shadowColor = '#5e51bc',
): ViewStyle {
  if (!isIos()) return { elevation: Math.ceil(shadowRadius / 8) };
  return { shadowColor, shadowOffset: { width: 0, height }, shadowOpacity, shadowRadius };
}

export const shadows = {
  getShadow,
  subtle: getShadow(0, 8),
  close: getShadow(4, 16),
  near: getShadow(6, 12),
  distant: getShadow(8, 24),
  far: getShadow(16, 32),
  bottom: getShadow(20, 15),
  none: getShadow(0, 0, 0, colors.transparent),
} as const;
