import { select } from 'typed-redux-saga';
import { getMealNotificationsEnabled } from '@/app/member/profile/selectors';
import { sfmc } from '@/app/session/sfmc';
import type { Reminders } from './api';

/** As they are at this moment. The back end wants no key rather than an empty one. */
export function* readReminders() {
  const opt_in = yield* select(getMealNotificationsEnabled);
  return { contact_key: sfmc.contactKey || undefined, opt_in } satisfies Reminders;
}
