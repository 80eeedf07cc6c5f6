/*
 * Lays out the water tracker's screen around the same tile that the home tabs use, here with a
 * press that leads back. Today's figures live in the store: the screen asks for a load when it
 * opens, again when the history entries change, and once more on leaving. The settings link and
 * the call to action share one handler.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { HabitsTagsEnum } from '@/trackers/journal/habits';
import { CallToAction } from '@/trackers/trackerScreen/CallToAction';
import { HabitJournal } from '@/trackers/trackerScreen/HabitJournal';
import { TrackerLinks } from '@/trackers/trackerScreen/TrackerLinks';
import { TrackerPage } from '@/trackers/trackerScreen/TrackerPage';
import {
  type TrackerScreenParams,
  useTrackerViewEvent,
} from '@/trackers/trackerScreen/useTrackerViewEvent';
import { GET_WATER_PROFILE } from '@/trackers/water/actions';
import { waterGoalCTAFlag } from '@/trackers/water/deviceFlags';
import { getWaterTrackerEntries, getWaterTrackerIsActive } from '@/trackers/water/selectors';
import { WaterTrackingTile } from '@/trackers/water/tile/WaterTrackingTile';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { Content, StatusBarRoom } from '@/ui/trackerForm/trackerDetailsParts';
import { WaterAdvice } from './WaterAdvice';

/**
 * Merged into the navigation's own list of screens. This key is what gives `route.params` its type
 * through `ScreenProps<'Water Tracker'>` below, so the two names must stay the same.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Water Tracker': TrackerScreenParams;
  }
}

/** The water tracker's own screen. */
export function EnableWaterTracker({ route }: ScreenProps<'Water Tracker'>) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate, goBack } = useNavigation();
  // Not shown here: the entries are read only as a trigger for the effect below.
  const entries = useSelector(getWaterTrackerEntries);

  useTrackerViewEvent('water', useSelector(getWaterTrackerIsActive), route.params);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reload, as a change in the history may concern today
  useEffect(() => {
    dispatch(GET_WATER_PROFILE.TRIGGER());
  }, [dispatch, entries]);

  // The load is asked for before going back, so that the screen underneath gets the day's latest
  // figures. It runs in the store and doesn't need this screen to stay mounted.
  const leave = () => {
    dispatch(GET_WATER_PROFILE.TRIGGER());
    goBack();
  };
  const openSettings = () => navigate(screens.WaterSettings);

  return (
    <TrackerPage overlays={<StatusBarRoom />}>
      <Content>
        <WaterTrackingTile isMain={false} onPress={leave} />
      </Content>
      <TrackerLinks
        settings={{
          title: t('trackers.hydration.hydrationSettings'),
          testId: testIDs.waterTracker.settingsLink,
          onPress: openSettings,
        }}
        history={{
          lead: t('trackers.hydration.view'),
          title: t('trackers.hydration.hydrationHistory'),
          testId: testIDs.waterTracker.viewAllEntriesLink,
          onPress: () => navigate(screens.WaterEntries),
        }}
      />
      <CallToAction
        title="Set water goal"
        flag={waterGoalCTAFlag}
        event={{ habit: 'water', cta_text: 'water_goal', target_location: 'hydration_settings' }}
        onPress={openSettings}
      />
      <HabitJournal tag={HabitsTagsEnum.Hydration} screenName="hydration_details" />
      <WaterAdvice />
    </TrackerPage>
  );
}
