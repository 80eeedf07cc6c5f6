import { useSelector } from 'react-redux';
import { getMealNotificationsEnabled } from '@/app/member/profile/selectors';
import { getIsNotificationsShown } from '@/app/member/remoteConfig/selectors';
import { deviceFlag } from '@/core/storage/deviceFlag';
import { getNewMealTrackerFirstMealTime } from '@/trackers/meal/selectors';
import { CallToAction } from '@/trackers/trackerScreen/CallToAction';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';

// In spite of their names, true means that the row has been dealt with.
const reminderFlag = deviceFlag('KELVORA::MEAL_CTA_IS_ACTIVE');
const firstMealFlag = deviceFlag('KELVORA::FIRST_MEAL_CTA_IS_ACTIVE');
const intervalFlag = deviceFlag('KELVORA::MEAL_INTERVAL_CTA_IS_ACTIVE');

const eventOf = (cta_text: string) => ({
  habit: 'meal',
  cta_text,
  target_location: 'meal_settings',
});

/** Rows that lead to settings which a member may not have found yet. Their texts are English in every language. */
export function MealCallsToAction() {
  const { navigate } = useNavigation();
  const areRemindersOffered = useSelector(getIsNotificationsShown);
  const areRemindersOn = useSelector(getMealNotificationsEnabled);
  const firstMealTime = useSelector(getNewMealTrackerFirstMealTime);
  const openSettings = () => navigate(screens.MealSettings);

  return (
    <>
      <CallToAction
        badge="New"
        title="Get meal reminder notifications"
        flag={reminderFlag}
        event={eventOf('meal_notifications')}
        isOffered={areRemindersOffered}
        isFulfilled={areRemindersOn}
        onPress={() => navigate(screens.Notifications)}
      />
      <CallToAction
        title="Set First Meal"
        flag={firstMealFlag}
        event={eventOf('first_meal')}
        isFulfilled={Boolean(firstMealTime)}
        onPress={openSettings}
      />
      <CallToAction
        title="Set time between meals"
        flag={intervalFlag}
        event={eventOf('time_interval')}
        onPress={openSettings}
      />
    </>
  );
}
