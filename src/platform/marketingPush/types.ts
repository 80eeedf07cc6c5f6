/** The service that sends members marketing messages, addressed by contact key. */
export interface MarketingPush {
  setContactKey(contactKey: string): void;
  /** Writes the service's own state to the phone's log, for its support team. */
  logSdkState(): void;
}
