export interface CrashReporter {
  recordError(error: Error): void;
  /** Resolves when the errors recorded so far are kept even if the app ends. */
  flush(): Promise<void>;
  /** Adds one line to the next report. */
  log(line: string): void;
  setUserId(userId: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
}
