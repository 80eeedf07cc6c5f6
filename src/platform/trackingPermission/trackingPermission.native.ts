import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { TrackingPermission, TrackingStatus } from './types';

async function statusFrom(ask: () => Promise<PermissionResponse>): Promise<TrackingStatus> {
  if (!isAvailable()) return 'unavailable';
  const { granted, status } = await ask();
  if (granted) return 'authorized';
  return status === 'undetermined' ? 'not-determined' : 'denied';
}

export const trackingPermission: TrackingPermission = {
  getStatus: () => statusFrom(getTrackingPermissionsAsync),
  request: () => statusFrom(requestTrackingPermissionsAsync),
};
