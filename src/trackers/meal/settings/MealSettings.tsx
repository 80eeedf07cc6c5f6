/*
 * Puts together the settings page of the meal tracker and holds its controls back until the
 * member's data has come. The goal, interval and TEE settings get no props from the page; it hands
 * down just what comes from the route, the remote config and the tracker's enabled flag. Changes
 * to the two switches go to the store as actions, and switching reminders on also starts a delayed
 * reload of the day. The route's parameters are declared here as well.
 */
import { useDispatch, useSelector } from 'react-redux';
import { FETCH_USER_EXTRA_DATA } from '@/app/member/profile/actions';
import { getIsNotificationsShown } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { MEAL_TRACKER_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { askToShowReminders, useMealReminders } from '@/profile/notifications/mealReminders';
import { ENABLE_DISABLE_MEAL_TRACKER, GET_NEW_MEAL_TRACKER } from '@/trackers/meal/actions';
import {
  getNewMealTrackerHasFailed,
  getNewMealTrackerIsEnabled,
  getNewMealTrackerIsLoading,
} from '@/trackers/meal/selectors';
import { FeedbackCard } from '@/trackers/settings/FeedbackCard';
import { ShowOnTodayRow } from '@/trackers/settings/ShowOnTodayRow';
import { SwitchRow } from '@/trackers/settings/SwitchRow';
import { SettingNote, SettingsPage } from '@/trackers/settings/settingsParts';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { KelvoraTextLogo } from '@/ui/text/KelvoraTextLogo';
import { ManageFirstMealTime } from './ManageFirstMealTime';
import { ManageMealGoal } from './ManageMealGoal';
import { ManageMealInterval } from './ManageMealInterval';
import { ManageTEE } from './ManageTEE';

/**
 * Merges this route into the shared interface, which is how `ScreenProps<'Meal Settings'>` knows
 * the type of `route.params`. It has no effect at run time.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    /** Opens the dialog for the first meal's time, for a member who has just switched reminders on. */
    'Meal Settings': { asksFirstMealTime: true } | undefined;
  }
}

const RELOAD_AFTER_MS = 500;
/** The tracker's screen closes after this time: by then, the settings above it have slid away. */
const LEAVE_TRACKER_AFTER_MS = 500;

const { mealSettings, mealDetails } = testIDs.mealTracker;

export function MealSettings({ route }: ScreenProps<'Meal Settings'>) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isEnabled = useSelector(getNewMealTrackerIsEnabled);
  const isNotificationsShown = useSelector(getIsNotificationsShown);
  const isLoading = useSelector(getNewMealTrackerIsLoading);
  const hasFailed = useSelector(getNewMealTrackerHasFailed);

  // Until the member's settings have loaded, the store holds default values.
  if (isLoading) {
    // A failure is looked at only within this branch. While `isLoading` is false, a failed request
    // doesn't replace settings that can already be used.
    return (
      <SettingsPage>
        {hasFailed ? (
          <NotLoaded onRetry={() => dispatch(FETCH_USER_EXTRA_DATA.TRIGGER())} />
        ) : (
          <LoadingIndicator.Inline />
        )}
      </SettingsPage>
    );
  }
  // `route.params` is undefined when the page is opened without parameters, and `Boolean` turns
  // that into a dialog that stays closed. The first meal's time is rendered with or without
  // notifications, so it is told which case applies, whereas `Reminders` is left out entirely.
  return (
    <SettingsPage>
      <ManageMealGoal />
      <ManageMealInterval />
      <SettingNote {...accessibilityProps(mealSettings.description)}>
        {t('trackers.meal.onAll')} <KelvoraTextLogo /> {t('trackers.meal.programs')}
      </SettingNote>
      <ManageTEE />
      <ManageFirstMealTime
        open={Boolean(route.params?.asksFirstMealTime)}
        isNotificationsShown={isNotificationsShown}
      />
      {isNotificationsShown && <Reminders />}
      <ShowOnTodayRow
        label={t('trackers.meal.showOnToday')}
        labelId={mealDetails.showOnHomeScreen}
        value={isEnabled}
        onValueChange={(isOn) => dispatch(ENABLE_DISABLE_MEAL_TRACKER.TRIGGER(isOn))}
        trackerScreen={screens.MealTracker}
        leaveTrackerAfterMs={LEAVE_TRACKER_AFTER_MS}
        enableLabel="Enable meal tracking"
        disableLabel="Disable meal tracking"
        testID={mealDetails.switchBtn}
      />
      <FeedbackCard surveyId={MEAL_TRACKER_FEEDBACK_ID} screenName="meal-settings" isAtFoot />
    </SettingsPage>
  );
}

/**
 * A component of its own, so that `useMealReminders` runs only where notifications are offered; a
 * hook can't be called conditionally inside the page.
 */
function Reminders() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { areOn, switchReminders } = useMealReminders('meal_settings');

  // The order counts. The switch is handled in both directions, but switching off ends there. When
  // switching on, the reload is scheduled before the phone is asked, so it doesn't wait for the
  // member's answer. The timer isn't tied to the component: leaving the page within 500 ms doesn't
  // stop the reload.
  const toggleEnableNotifications = (enable: boolean) => {
    switchReminders(enable);
    if (!enable) return;
    setTimeout(() => dispatch(GET_NEW_MEAL_TRACKER.TRIGGER()), RELOAD_AFTER_MS);
    askToShowReminders();
  };

  // The accessibility label names what a press will do, not the present state: it says "Disable"
  // while reminders are on.
  return (
    <>
      <SwitchRow
        label={t('trackers.meal.notifications')}
        labelId={mealDetails.notifications}
        value={areOn}
        onValueChange={toggleEnableNotifications}
        accessibilityLabel={`${areOn ? 'Disable' : 'Enable'} meal tracker notifications`}
        testID={mealDetails.notificationsSwithcBtn}
      />
      <SettingNote>{t('trackers.meal.enableNotifications')}</SettingNote>
    </>
  );
}
