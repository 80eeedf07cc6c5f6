import { Platform } from 'react-native';
import type { OperatingSystem } from './types';

export function getOperatingSystem(): OperatingSystem {
  return Platform.OS === 'android' ? 'android' : 'ios';
}
