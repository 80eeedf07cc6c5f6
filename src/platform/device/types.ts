export interface DeviceInfo {
  /** Stays the same for as long as the app is installed. */
  uniqueId: string;
  /** "1.11.3" */
  version: string;
  buildNumber: string;
  /** Version and build number in one: "1.11.3.204" */
  readableVersion: string;
}
