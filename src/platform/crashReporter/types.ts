export interface CrashReporter {
  recordError(error: Error): void;
  /** Done when the errors recorded so far would outlive the app. */
  flush(): Promise<void>;
  /** Adds one line to the next report. */
  log(line: string): void;
  setUserId(userId: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
}
