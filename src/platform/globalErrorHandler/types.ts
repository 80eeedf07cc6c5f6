/** What was thrown can be any value. */
export type ErrorHandler = (thrown: unknown, isFatal?: boolean) => void;

export interface GlobalErrorHandler {
  get(): ErrorHandler;
  set(handler: ErrorHandler): void;
}
