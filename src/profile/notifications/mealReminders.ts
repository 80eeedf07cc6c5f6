import { useDispatch, useSelector } from 'react-redux';
import { ENABLE_DISABLE_MEAL_NOTIFICATIONS } from '@/app/member/profile/actions';
import { getMealNotificationsChoice } from '@/app/member/profile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { setNotificationshOn } from '@/app/member/todayCtaFlags';
import { Logger } from '@/core/telemetry/Logger';
import { pushNotifications } from '@/core/telemetry/pushNotifications';
import { tealium } from '@/core/telemetry/tealium';
import { links } from '@/platform/links/links';

/** For both switches of the meal reminders. `screenName` is the switch's screen, as analytics events name it. */
export function useMealReminders(screenName: string) {
  const dispatch = useDispatch();
  const areOn = useSelector(getMealNotificationsChoice);

  const switchReminders = (enable: boolean) => {
    tealium.trackEvent(
      'user_preference',
      withMembership({
        habit: 'meal',
        screen_name: screenName,
        preference_type: 'meal_notifications',
        enabled: enable,
      }),
    );
    setNotificationshOn(enable).catch(Logger.error);
    dispatch(ENABLE_DISABLE_MEAL_NOTIFICATIONS.TRIGGER({ enable }));
  };

  return { areOn, switchReminders };
}

/** A phone asks only once; after a refusal, notifications can be allowed only in its settings. */
export async function askToShowReminders(): Promise<void> {
  try {
    if (!(await pushNotifications.requestUserPermission())) await links.openSettings();
  } catch (failure) {
    Logger.error(failure);
  }
}
