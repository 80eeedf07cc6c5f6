import { recordCall } from '@/platform/callLog/callLog';
import type { BundleUpdates } from './types';

/** A browser always loads the newest build, so there is never a package to fetch. */
export const bundleUpdates: BundleUpdates = {
  remotePackage: async () => undefined,
  installedPackage: async () => undefined,
  download: async (remote) => recordCall('bundleUpdates', 'download', remote.label),
  install: async (remote) => recordCall('bundleUpdates', 'install', remote.label),
};
