import { call, delay, race, select, take } from 'typed-redux-saga';
import { getUserProfile } from '@/app/member/journeyProfile/selectors';
import { ENABLE_DISABLE_MEAL_NOTIFICATIONS } from '@/app/member/profile/actions';
import {
  getAreMealNotificationsChanging,
  getMealNotificationsChoice,
} from '@/app/member/profile/selectors';
import { unitsSettingsService } from '@/app/member/units/api';
import { sfmc } from '@/app/session/sfmc';
import type { Reminders } from './api';

/** The longest that a change waits for the member's record. */
const RECORD_MS = 5000;

/**
 * The reminders as the member last chose them, or else as her record has them: off until it has loaded. The back end
 * wants the contact key left out rather than empty.
 */
export function* remindersFromStore() {
  const opt_in = yield* select(getMealNotificationsChoice);
  return { contact_key: sfmc.contactKey || undefined, opt_in } satisfies Reminders;
}

/**
 * For changes that the member makes. Loads her record first if it is missing: the default, "off", would end reminders
 * that are on.
 */
export function* loadReminders() {
  const areKnown =
    (yield* select(getUserProfile)) || (yield* select(getAreMealNotificationsChanging));
  if (areKnown) return yield* remindersFromStore();
  const { answer } = yield* race({
    answer: call(unitsSettingsService.getUserProfile, true),
    chosen: take(ENABLE_DISABLE_MEAL_NOTIFICATIONS.TRIGGER),
    tooLate: delay(RECORD_MS),
  });
  const held = yield* remindersFromStore();
  const record = answer?.data?.data;
  return record ? { ...held, opt_in: record.meal_notifications_enabled } : held;
}
