import { ERROR_NETWORK, isMaintenanceError } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';

/**
 * Most requests of a sign-in show no banner themselves. Without this one, the member could face the login form without
 * an explanation.
 */
export function showUnreachable(error: unknown): void {
  // Maintenance has a message of its own.
  if (!isMaintenanceError(error)) Message.showAlert(ERROR_NETWORK);
}
