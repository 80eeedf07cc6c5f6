/*
 * Lays out the tab as one scrolling column of tiles under section titles and holds what those
 * tiles share. It reads only the TEE flag and result from the store itself, while blocks such as
 * MyWhy and StartDate select their own data. The scroll view and its content container are shared
 * through refs, so that a block opened from Today can be scrolled to. The start date and the
 * medication card each trigger that scroll themselves, through a callback passed down from here.
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getUserTEE } from '@/app/member/journeyProfile/selectors';
import { getRemoteConfigShowTee } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import {
  DeitaryPreferencesTile,
  HealthConditionsTile,
} from '@/home/journeyProfile/choices/checklistTiles';
import { MindTile, SleepTile, SurroundingsTile } from '@/home/journeyProfile/habits/habitTiles';
import { HealthDetails } from '@/home/journeyProfile/healthDetails/HealthDetails';
import { MedicationCard } from '@/home/journeyProfile/medication/MedicationCard';
import { PlanTile } from '@/home/journeyProfile/plan/PlanTile';
import { TeeTile } from '@/home/journeyProfile/tee/TeeTile';
import { BodyMeasurementsTile } from '@/home/measurements/BodyMeasurementsTile';
import { BodyCompositionTile } from '@/trackers/bodyComposition/tile/BodyCompositionTile';
import { MealNonTrackingTile } from '@/trackers/meal/tile/MealNonTrackingTile';
import { useOpenMealTracker } from '@/trackers/meal/tile/useOpenMealTracker';
import { MotionTrackerDisabled } from '@/trackers/motion/tile/MotionTrackerDisabled';
import { useOpenMotionTracker } from '@/trackers/motion/tile/useOpenMotionTracker';
import { useOpenWaterTracker } from '@/trackers/water/tile/useOpenWaterTracker';
import { WaterNonTrackingTile } from '@/trackers/water/tile/WaterNonTrackingTile';
import { WeightTrackerTile } from '@/trackers/weight/progress/WeightTrackerTile';
import { DeferredRender } from '@/ui/tabs/DeferredRender';
import { ContentContainer, ContentScroll, SectionTitle, Wrapper } from './journeyParts';
import { MyWhy } from './MyWhy';
import { StartDate } from './StartDate';
import { useBringIntoView } from './useBringIntoView';
import { useJourneyLoads } from './useJourneyLoads';

/** The My Journey tab. */
export function JourneyProfile() {
  const { t } = i18nService.useTranslation();
  // The medication card gets this as onAsk, so the card decides when it is called, while the loads
  // stay with the tab.
  const { skipNextReload } = useJourneyLoads();
  const showTee = useSelector(getRemoteConfigShowTee);
  const tee = useSelector(getUserTEE);
  // The argument is the same 'journey_profile' that MyWhy and StartDate send as screen_name, so
  // keep them equal if one is renamed.
  const openMealTracker = useOpenMealTracker('journey_profile');
  const openWaterTracker = useOpenWaterTracker('journey_profile');
  const openMotionTracker = useOpenMotionTracker('journey_profile');
  // Both refs are null until the scroll view and its content have mounted, so they can be used in
  // callbacks and effects but not during render.
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // Each call serves one block: its ref goes on the View around the block, and its bringIntoView
  // goes to the block itself. Both calls share the same scroller and content.
  const startDate = useBringIntoView(scroller, content);
  const medication = useBringIntoView(scroller, content);

  // The wrappers with a ref set collapsable to false because Android may otherwise flatten a View
  // that only does layout, leaving no native view to measure or scroll to. Keep that property when
  // moving a block.
  return (
    <Wrapper>
      <DeferredRender>
        <ContentScroll ref={scroller}>
          <ContentContainer ref={content} collapsable={false}>
            <MyWhy />
            <SectionTitle>{t('journey.healthDetails.healthDetails')}</SectionTitle>
            <WeightTrackerTile />
            <BodyCompositionTile />
            <BodyMeasurementsTile />
            <PlanTile />
            {showTee && <TeeTile teeResult={tee} />}
            <View ref={startDate.ref} collapsable={false}>
              <StartDate onOpenedFromToday={startDate.bringIntoView} />
            </View>
            <SectionTitle>{t('journey.healthProfile')}</SectionTitle>
            <View ref={medication.ref} collapsable={false}>
              <MedicationCard onAsk={skipNextReload} onOpenedFromToday={medication.bringIntoView} />
            </View>
            <HealthDetails />
            <HealthConditionsTile />
            <DeitaryPreferencesTile />
            <SectionTitle>{t('journey.habits')}</SectionTitle>
            <MealNonTrackingTile onPress={openMealTracker} />
            <WaterNonTrackingTile onPress={openWaterTracker} />
            <MotionTrackerDisabled onPress={openMotionTracker} />
            <MindTile />
            <SleepTile />
            <SurroundingsTile />
          </ContentContainer>
        </ContentScroll>
      </DeferredRender>
    </Wrapper>
  );
}
