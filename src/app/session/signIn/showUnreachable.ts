import { ERROR_NETWORK, isMaintenanceError } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';

/** The requests of a sign-in are silent, and the member would face the login form without a word. */
export function showUnreachable(error: unknown): void {
  // Maintenance has a message of its own.
  if (!isMaintenanceError(error)) Message.showAlert(ERROR_NETWORK);
}
