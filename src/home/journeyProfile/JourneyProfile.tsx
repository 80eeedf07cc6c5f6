import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { GET_MY_PLAN, GET_MY_PLAN_START_DATE } from '@/app/member/journeyProfile/actions';
import { getLanguage } from '@/app/member/links';
import { askForUnits, useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { BodyCompositionTile } from '@/trackers/bodyComposition/tile/BodyCompositionTile';
import { MealNonTrackingTile } from '@/trackers/meal/tile/MealNonTrackingTile';
import { useOpenMealTracker } from '@/trackers/meal/tile/useOpenMealTracker';
import { MotionTrackerDisabled } from '@/trackers/motion/tile/MotionTrackerDisabled';
import { useOpenMotionTracker } from '@/trackers/motion/tile/useOpenMotionTracker';
import { useOpenWaterTracker } from '@/trackers/water/tile/useOpenWaterTracker';
import { WaterNonTrackingTile } from '@/trackers/water/tile/WaterNonTrackingTile';
import {
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
} from '@/trackers/weight/actions';
import { WeightTrackerTile } from '@/trackers/weight/progress/WeightTrackerTile';
import { DeitaryPreferencesTile, HealthConditionsTile } from './checklistTiles';
import { MindTile, SleepTile, SurroundingsTile } from './habits/habitTiles';
import { ContentContainer, ContentScroll, SectionTitle, Wrapper } from './journeyParts';
import { StartDate } from './StartDate';

/** The My Journey tab. */
export function JourneyProfile() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch<Dispatch>();
  const openMealTracker = useOpenMealTracker('journey_profile');
  const openWaterTracker = useOpenWaterTracker('journey_profile');
  const openMotionTracker = useOpenMotionTracker('journey_profile');

  useEffect(() => {
    // Before the member first opens this tab: Today's suggestions depend on them.
    dispatch(GET_MY_PLAN_START_DATE.TRIGGER());
    dispatch(GET_MY_PLAN.TRIGGER(getLanguage()));
    dispatch(askForUnits());
  }, [dispatch]);

  useUnitsAtEachVisit();
  useFocusEffect(
    useCallback(() => {
      dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
      dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
      dispatch(GET_MY_PLAN_START_DATE.TRIGGER());
      dispatch(GET_MY_PLAN.TRIGGER(getLanguage()));
      dispatch(GET_WEIGHT_GOAL.TRIGGER());
    }, [dispatch]),
  );

  return (
    <Wrapper>
      <ContentScroll>
        <ContentContainer>
          <SectionTitle>{t('journey.healthDetails.healthDetails')}</SectionTitle>
          <WeightTrackerTile />
          <BodyCompositionTile />
          <StartDate />
          <SectionTitle>{t('journey.healthProfile')}</SectionTitle>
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
    </Wrapper>
  );
}
