import type { ApiError } from '@/core/http/API';
import { isMaintenanceError, isServerError, isUnanswered } from '@/core/http/errors';

/** True if the shop may have added the address despite this error: it has answered 500 and 503 after saving one. */
export function mayBeAdded(error: ApiError | undefined): boolean {
  return isUnanswered(error) || (isServerError(error) && !isMaintenanceError(error));
}
