/*
 * Fills the shared card with fixed texts for a locked account and passes the caller's props on.
 */
import { AuthBaseModal, type AuthModalProps } from './AuthBaseModal';

/** In English for every member. */
export function LockedModal(props: AuthModalProps) {
  return (
    <AuthBaseModal
      {...props}
      title="Your account is locked"
      bodyText="To protect your security we have locked your account for 60 minutes"
    />
  );
}
