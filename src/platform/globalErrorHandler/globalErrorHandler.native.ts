import type { GlobalErrorHandler } from './types';

export const globalErrorHandler: GlobalErrorHandler = {
  get: () => ErrorUtils.getGlobalHandler(),
  set: (handler) => ErrorUtils.setGlobalHandler(handler),
};
