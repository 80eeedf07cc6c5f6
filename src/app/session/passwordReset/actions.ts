import type { ApiError } from '@/core/http/API';
import { actionFamily, none, payload } from '@/core/store/actionFamily';

interface ResetRequest {
  email: string;
  onSuccessCallback?: () => void;
  onErrorCallback?: (error?: ApiError) => void;
}

export const RESET = actionFamily('Reset', {
  TRIGGER: payload<ResetRequest>(),
  STARTED: none,
  COMPLETED: none,
  /** Without an error when the back end answered, but not with a plain 200. */
  FAILED: payload<ApiError | undefined>(),
});

/** The toast that tells of the sent e-mail: STARTED asks for it, COMPLETED takes note that it shows. */
export const RESET_TOAST = actionFamily('Reset Toast', {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: none,
});
