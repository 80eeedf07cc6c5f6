import { recordSdkCall } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { BundleUpdates } from './types';

/** A browser always loads the newest build, so there is never a package to fetch. */
export const bundleUpdates: BundleUpdates = {
  remotePackage: async () => undefined,
  installedPackage: async () => undefined,
  download: async (remote) => recordSdkCall('bundleUpdates', 'download', remote.label),
  install: async (remote) => recordSdkCall('bundleUpdates', 'install', remote.label),
};
