import { call, put, select } from 'typed-redux-saga';
import {
  ENABLE_DISABLE_MEAL_NOTIFICATIONS,
  GET_MEAL_NOTIFICATIONS,
} from '@/app/member/profile/actions';
import { getMealNotificationsChoice } from '@/app/member/profile/selectors';
import { userAPI } from '@/app/member/profile/userAPI';
import { setNotificationshOn } from '@/app/member/todayCtaFlags';
import { unitsSettingsService } from '@/app/member/units/api';
import { sendWithUnits, trackerUserQueue } from '@/app/member/units/trackerUserQueue';
import { sfmc } from '@/app/session/sfmc';
import { inTurn, latest } from '@/core/store/listeners';

export function* listenForMealNotificationsSaga() {
  yield* inTurn(
    ENABLE_DISABLE_MEAL_NOTIFICATIONS.TRIGGER,
    enableDisableMealNotifications,
    trackerUserQueue,
  );
  yield* latest(GET_MEAL_NOTIFICATIONS.TRIGGER, getMealNotificationsSaga);
}

/** Refetches after a failure too. The back end may have processed the request; only the response was lost. */
function* enableDisableMealNotifications({
  payload: { enable },
}: ReturnType<typeof ENABLE_DISABLE_MEAL_NOTIFICATIONS.TRIGGER>) {
  const { error } = yield* sendWithUnits((isImperial) =>
    call(userAPI.editMealNotifications, enable, isImperial, sfmc.contactKey),
  );
  if (!error) yield* put(GET_MEAL_NOTIFICATIONS.COMPLETED(enable));

  yield* call(getMealNotificationsSaga);
  yield* put(ENABLE_DISABLE_MEAL_NOTIFICATIONS.COMPLETED());
  yield* call(setNotificationshOn, yield* select(getMealNotificationsChoice));
}

function* getMealNotificationsSaga() {
  const { data } = yield* call(unitsSettingsService.getUserProfile);
  if (data) yield* put(GET_MEAL_NOTIFICATIONS.COMPLETED(data.data.meal_notifications_enabled));
}
