/*
 * Passes on the platform's connection check as a promise.
 */
import { isConnected } from '@/platform/network/network';

export const NetworkUtils = {
  isNetworkAvailable(): Promise<boolean> {
    return isConnected();
  },
};
