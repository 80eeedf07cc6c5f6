import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { getIncompleteMealLogs, getIncompleteMealLogsHome } from '@/trackers/meal/mealRows';
import {
  getMealTrackerLoading,
  getNewMealTrackerFirstMealTime,
  getNewMealTrackerHasFailed,
  getNewMealTrackerIsLoading,
  getNewMealTrackerState,
} from '@/trackers/meal/selectors';
import { GoalBanner } from '@/trackers/tile/GoalBanner';
import { MissingTile } from '@/trackers/tile/MissingTile';
import { TileCard, type TileProps } from '@/trackers/tile/tileParts';
import { useGoalBanner } from '@/trackers/tile/useGoalBanner';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { DayOfMeals, MEAL_ROW_GAP } from './DayOfMeals';
import { MEAL_LINK_HEIGHT, MealLink } from './MealLink';
import { KINDS_HEIGHT } from './MealSummary';
import { MealTileHeader } from './MealTileHeader';
import { MealTileTeeBlock } from './MealTileTeeBlock';
import { MEAL_ROW_HEIGHT } from './mealItemParts';
import { useMealEditor } from './useMealEditor';

const { tile: ids, mealHistory } = testIDs.mealTracker;

const HEIGHT_WITH_ONE_ROW = 240;
const BANNER_SLIDE = 80;

/** Clips the goal banner, which starts above this view and slides out from under the header to cover the counts. */
const Body = styled.View`
  overflow: hidden;
`;
const bannerStyle = { top: -BANNER_SLIDE, height: KINDS_HEIGHT };

interface MealTrackingTileProps extends TileProps {
  /** True on Today, where only the next meal is offered. The tracker's screen offers all that are left. */
  isMain: boolean;
}

export function MealTrackingTile({ isMain, ...header }: MealTrackingTileProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const day = useSelector(getNewMealTrackerState);
  const firstMealTime = useSelector(getNewMealTrackerFirstMealTime);
  const isLoading = useSelector(getNewMealTrackerIsLoading);
  const hasFailed = useSelector(getNewMealTrackerHasFailed);
  const isBusy = useSelector(getMealTrackerLoading);
  const banner = useGoalBanner({ slideBy: BANNER_SLIDE });
  const openEditor = useMealEditor(day, isMain, banner.play);

  const getRows = isMain ? getIncompleteMealLogsHome : getIncompleteMealLogs;
  const rows = getRows(day.meal_logs, day.goal, day.meal_interval, firstMealTime);

  if (isLoading) {
    const furtherRows = (rows.length - 1) * (MEAL_ROW_HEIGHT + MEAL_ROW_GAP);
    const link = isMain ? 0 : MEAL_LINK_HEIGHT;
    return (
      <MissingTile
        habit="meal"
        title={t('trackers.meal.mealTracking')}
        height={HEIGHT_WITH_ONE_ROW + (hasFailed ? 0 : furtherRows + link)}
        hasFailed={hasFailed}
      />
    );
  }
  return (
    <TileCard {...accessibilityProps(ids.container)}>
      <MealTileHeader day={day} isMain={isMain} {...header} />
      <Body>
        <GoalBanner banner={banner} testId={ids.successMessage} style={bannerStyle}>
          {t('trackers.meal.niceJob')}
        </GoalBanner>
        <DayOfMeals
          day={day}
          calories={<MealTileTeeBlock />}
          rows={rows}
          additionalFrom={isMain ? undefined : day.goal}
          isBusy={isBusy}
          onOpen={openEditor}
        >
          {!isMain && (
            <MealLink
              title={t('trackers.meal.mealHistory')}
              testId={mealHistory.mealHistoryBtn}
              onPress={() => navigate(screens.MealHistory)}
            />
          )}
        </DayOfMeals>
      </Body>
    </TileCard>
  );
}
