export interface BundlePackage {
  packageHash: string;
  label: string;
  /** When the bundle was built, in whole seconds since 1970. */
  description?: string;
}

export interface BundleUpdates {
  remotePackage: () => Promise<BundlePackage | undefined>;
  installedPackage: () => Promise<BundlePackage | undefined>;
  /** Fails unless the package is signed with the key that the build carries. */
  download: (remote: BundlePackage) => Promise<void>;
  /** The downloaded package takes effect at the next start. */
  install: (remote: BundlePackage) => Promise<void>;
}
