/*
 * Defines the actions that load and change the member's language; COMPLETED carries the back end's
 * spelling after a load and the app's own code after an edit.
 */
import type { Language } from '@/core/i18n/Language';
import { actionFamily, none, payload } from '@/core/store/actionFamily';

export const GET_USER_PREFERENCES = actionFamily('Get User Preferences', {
  /** As the back end writes it: "ES". */
  COMPLETED: payload<string>(),
});

export const EDIT_USER_PREFERENCES = actionFamily('Edit User Preferences', {
  TRIGGER: payload<`${Language}`>(),
  COMPLETED: payload<`${Language}`>(),
  FAILED: none,
});
