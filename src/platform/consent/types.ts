interface ConsentStart {
  host: string;
  domainId: string;
  language: string;
  /** Whether the consent service shows its banner by itself. */
  showsBanner: boolean;
}

/** Consent is given for each outside service, under that service's own identifier. 1 means yes. */
export interface Consent {
  /** Completes when statuses can be read. */
  start(options: ConsentStart): Promise<void>;
  getStatus(sdkId: string): Promise<number>;
  /** Without this an iPhone reports no changes. */
  allowBroadcasts(sdkIds: string[]): void;
  listen(sdkId: string, onChange: (status: number) => void): void;
  stopListening(): void;
  showPreferenceCenter(): void;
}
