import * as Updates from 'expo-updates';
import type { BundlePackage, BundleUpdates } from './types';

interface Manifest {
  id?: string;
  createdAt?: string;
}

function secondsText(time: string): string {
  return String(Math.floor(new Date(time).getTime() / 1000));
}

function describe({ id, createdAt }: Manifest): BundlePackage | undefined {
  if (!id) return undefined;
  return { packageHash: id, label: id, description: createdAt && secondsText(createdAt) };
}

/**
 * Updates are on only in builds that carry a certificate (app.config.ts). The SDK refuses a package that isn't signed
 * with that certificate.
 */
export const bundleUpdates: BundleUpdates = {
  remotePackage: async () => {
    if (!Updates.isEnabled) return undefined;
    const answer = await Updates.checkForUpdateAsync();
    return answer.isAvailable ? describe(answer.manifest) : undefined;
  },
  installedPackage: async () => describe(Updates.manifest as Manifest),
  download: async () => {
    await Updates.fetchUpdateAsync();
  },
  // The SDK keeps what it has downloaded and starts it next time.
  install: async () => undefined,
};
