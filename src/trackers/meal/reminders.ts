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

/** Longer than this no meal is held back for the member's record. */
const RECORD_MS = 5000;

/**
 * As the member has last chosen, or else as her record says: off until it is in. The back end wants no key rather than
 * an empty one.
 */
export function* remindersFromStore() {
  const opt_in = yield* select(getMealNotificationsChoice);
  return { contact_key: sfmc.contactKey || undefined, opt_in } satisfies Reminders;
}

/** For what the member changes: sent along before the record is in, "off" would end reminders that are on. */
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
