import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { VerdaloGuideDrawing } from '@/assets/drawings/VerdaloGuideDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { HabitsTagsEnum } from '@/trackers/journal/habits';
import { getNewMealTrackerIsEnabled, getNewMealTrackerIsLoading } from '@/trackers/meal/selectors';
import { MealPopups } from '@/trackers/meal/tile/MealPopups';
import { MealTrackingTile } from '@/trackers/meal/tile/MealTrackingTile';
import { HabitJournal } from '@/trackers/trackerScreen/HabitJournal';
import { TrackerPage } from '@/trackers/trackerScreen/TrackerPage';
import {
  type TrackerScreenParams,
  useTrackerViewEvent,
} from '@/trackers/trackerScreen/useTrackerViewEvent';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import {
  ResourcesSmallText,
  ResourcesText,
  ResourcesWrapper,
} from '@/ui/trackerForm/trackerDetailsParts';
import { MealCallsToAction } from './MealCallsToAction';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Meal Tracker': TrackerScreenParams;
  }
}

const TileWrapper = styled.View`
  margin: 8px 16px -8px;
`;

const ResourcesTexts = styled.View`
  flex: 1;
`;

/** Today's meals in full, with links to their history, settings and guides. */
export function EnableMealTracker({ route }: ScreenProps<'Meal Tracker'>) {
  const { t } = i18nService.useTranslation();
  const { navigate, goBack } = useNavigation();
  const isLoading = useSelector(getNewMealTrackerIsLoading);
  useTrackerViewEvent('meal', useSelector(getNewMealTrackerIsEnabled), route.params);

  return (
    <TrackerPage overlays={<MealPopups />} bottomSpace={50}>
      <TileWrapper>
        <MealTrackingTile isMain={false} onPress={goBack} />
      </TileWrapper>
      {/* A deep link may open this screen before it is known what the member has already set. */}
      {!isLoading && <MealCallsToAction />}
      <HabitJournal tag={HabitsTagsEnum.Eating} screenName="meal_details" />
      <ResourcesWrapper onPress={withSingleTap(() => navigate(screens.ResourcesScreen))}>
        <ResourcesTexts>
          <ResourcesText>{t('trackers.meal.resources.resourcesTile')}</ResourcesText>
          <ResourcesSmallText>
            {t('trackers.meal.resources.resourcesDescription')}
          </ResourcesSmallText>
        </ResourcesTexts>
        <VerdaloGuideDrawing width={44} height={44} />
      </ResourcesWrapper>
    </TrackerPage>
  );
}
