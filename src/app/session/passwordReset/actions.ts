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
  FAILED: payload<ApiError | undefined>(),
});

/** The toast that confirms the sent e-mail: STARTED shows it, COMPLETED clears the flag once it shows. */
export const RESET_TOAST = actionFamily('Reset Toast', {
  TRIGGER: none,
  STARTED: none,
  COMPLETED: none,
});
