import type { ErrorHandler, GlobalErrorHandler } from './types';

/** The browser itself prints an uncaught error, and the page goes on. */
let current: ErrorHandler = () => undefined;

function handleEvent(event: ErrorEvent): void {
  current(event.error, false);
}

export const globalErrorHandler: GlobalErrorHandler = {
  get: () => current,
  set(handler) {
    current = handler;
    window.addEventListener('error', handleEvent);
  },
};
