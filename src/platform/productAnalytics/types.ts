export interface ProductAnalytics {
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
  setSessionTimeout(durationMs: number): Promise<void>;
  setUserId(userId: string): Promise<void>;
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>;
  logScreen(parameters: Record<string, unknown>): Promise<void>;
  logSearch(term: string): Promise<void>;
}
