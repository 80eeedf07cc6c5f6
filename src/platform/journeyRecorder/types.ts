export interface JourneyRecorder {
  start(): void;
  stop(): void;
  identify(userId: string): void;
  event(name: string, properties: Record<string, unknown>): void;
  log(line: string): void;
}
