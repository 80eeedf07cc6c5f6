export interface BuildInfo {
  /** When the app was built, as it came from the store. */
  getBuildTime: () => Promise<Date>;
}
