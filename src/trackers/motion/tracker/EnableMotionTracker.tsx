/*
 * Shows the motion tracker's details and leads on to its settings and history. On opening, it
 * reports the view with the route's parameters and loads the motion profile; the parts below then
 * take what they need themselves, apart from the texts, test ids and press handlers passed to them
 * here.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import { SyncWithHealthAppsCTA } from '@/trackers/health/SyncWithHealthAppsCTA';
import { HabitsTagsEnum } from '@/trackers/journal/habits';
import { GET_MOTION_PROFILE } from '@/trackers/motion/actions';
import { motionGoalCTAFlag } from '@/trackers/motion/deviceFlags';
import { getMotionTrackerEntries, getMotionTrackerIsActive } from '@/trackers/motion/selectors';
import { CallToAction } from '@/trackers/trackerScreen/CallToAction';
import { HabitJournal } from '@/trackers/trackerScreen/HabitJournal';
import { TrackerLinks } from '@/trackers/trackerScreen/TrackerLinks';
import { TrackerPage } from '@/trackers/trackerScreen/TrackerPage';
import {
  type TrackerScreenParams,
  useTrackerViewEvent,
} from '@/trackers/trackerScreen/useTrackerViewEvent';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { Content, StatusBarRoom } from '@/ui/trackerForm/trackerDetailsParts';
import { MotionAdvice } from './MotionAdvice';
import { MotionTrackerDetailsHeader } from './MotionTrackerDetailsHeader';

/**
 * Adds this screen's route to the shared interface by declaration merging. ScreenProps<'Motion
 * Tracker'> below takes the type of route.params from this entry, so the two names must stay the
 * same.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Motion Tracker': TrackerScreenParams;
  }
}

const ids = testIDs.motionTracker.trackerDetailsScreen;

/** The motion tracker's own screen. */
export function EnableMotionTracker({ route }: ScreenProps<'Motion Tracker'>) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation(true);
  const entries = useSelector(getMotionTrackerEntries);

  useTrackerViewEvent(HABIT_MOTION_NAME, useSelector(getMotionTrackerIsActive), route.params);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reload, as a change in the history may concern today
  useEffect(() => {
    // Runs on opening and again whenever the selector returns another entries reference. The
    // selector must therefore keep its reference while nothing has changed, and this load must not
    // replace the entries, or each load would start the next.
    dispatch(GET_MOTION_PROFILE.TRIGGER());
  }, [dispatch, entries]);

  // Shared by the settings link and the step goal prompt. It sends no event itself: the link
  // reports its click in the handler below, while the prompt hands its own event data to
  // CallToAction. Tracking added here would count for both.
  const openSettings = () => navigate(screens.MotionSettings);
  const onMotionSettingsPress = () => {
    tealium.trackEvent(
      'CTA_Click',
      withMembership({
        cta_text: 'motion-settings',
        cta_type: 'button',
        screen_name: 'motion details',
        target_location: 'motion-settings',
      }),
    );
    openSettings();
  };

  return (
    <TrackerPage overlays={<StatusBarRoom />}>
      <Content>
        <MotionTrackerDetailsHeader />
      </Content>
      <TrackerLinks
        settings={{
          title: t('trackers.motion.settings'),
          testId: ids.motionSettings,
          onPress: onMotionSettingsPress,
        }}
        history={{
          lead: t('trackers.motion.view'),
          title: t('trackers.motion.history'),
          testId: ids.viewAllEntries,
          onPress: () => navigate(screens.MotionEntries),
        }}
      />
      <SyncWithHealthAppsCTA />
      <CallToAction
        title="Set a daily step goal"
        flag={motionGoalCTAFlag}
        event={{
          habit: HABIT_MOTION_NAME,
          cta_text: 'step_goal',
          target_location: 'motion_settings',
        }}
        onPress={openSettings}
      />
      <HabitJournal tag={HabitsTagsEnum.Motion} screenName="motion_details" />
      <MotionAdvice />
    </TrackerPage>
  );
}
