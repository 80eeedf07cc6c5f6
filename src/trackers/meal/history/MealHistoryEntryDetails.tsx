import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import { GET_MEAL_HISTORY_ENTRY } from '@/trackers/meal/actions';
import type { MealTrackerSlice } from '@/trackers/meal/reducer';
import {
  getMealHistoryEntryData,
  getMealHistoryEntryHasFailed,
  getMealHistoryEntryIsLoading,
  getMealHistoryEntryIsOfDay,
} from '@/trackers/meal/selectors';
import { AddMealEntryErrorPopup } from '@/trackers/meal/tile/MealPopups';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { LoadingScreen } from '@/ui/loading/LoadingScreen';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { Page } from '@/ui/screen/pages';
import { testIDs } from '@/ui/testIDs/testIDs';
import { DeleteEntryButton } from '@/ui/trackerForm/DeleteEntryButton';
import { DeleteAllModal } from './DeleteAllModal';
import type { MealDayParams } from './MealDayParams';
import { MealHistoryTracker } from './MealHistoryTracker';
import { useDayActions } from './useDayActions';

const Day = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, justifyContent: 'space-between', paddingBottom: 30 },
})``;

const DayNotLoaded = styled(NotLoaded)`
  flex: 1;
`;

/** One day of the history, where meals can be added, changed and deleted. */
export function MealHistoryEntryDetails({
  route: { params },
}: ScreenProps<'Meal History Entry Details'>) {
  return (
    <Page>
      <OwnDay {...params} />
      <AddMealEntryErrorPopup />
    </Page>
  );
}

/** The store holds only the day that was loaded last: don't show or delete another day under this one's title. */
function OwnDay(params: MealDayParams) {
  const dispatch = useDispatch();
  const date = getCorrectDate(params.initialDate);
  const isLoading = useSelector(getMealHistoryEntryIsLoading);
  const isHeld = useSelector((state: MealTrackerSlice) => getMealHistoryEntryIsOfDay(state, date));
  const hasFailed = useSelector((state: MealTrackerSlice) =>
    getMealHistoryEntryHasFailed(state, date),
  );
  const reload = useCallback(() => {
    dispatch(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date }));
  }, [dispatch, date]);

  // A slow save may have loaded another day in place of this one: then reload this day. Do so only while focused, or a
  // screen that is sliding away would replace the next one's day.
  const isDisplaced = useIsFocused() && !isHeld && !isLoading && !hasFailed;
  useEffect(() => {
    if (isDisplaced) reload();
  }, [isDisplaced, reload]);

  // Show the error even if the store holds this day: its copy may lack what the member has just saved.
  if (hasFailed) return <DayNotLoaded onRetry={reload} />;
  if (isLoading || !isHeld) return <LoadingScreen />;
  return <LoadedDay {...params} />;
}

function LoadedDay(params: MealDayParams) {
  const { t } = i18nService.useTranslation();
  const day = useSelector(getMealHistoryEntryData);
  const { openMeal, deleteAll } = useDayActions(day, params);
  const [isAsking, setIsAsking] = useState(false);

  return (
    <Day>
      <DeleteAllModal isShown={isAsking} setIsShown={setIsAsking} onConfirm={deleteAll} />
      <MealHistoryTracker day={day} onOpen={openMeal} />
      {day.meal_logs.length > 0 && (
        <DeleteEntryButton
          title={t('trackers.meal.deleteAllMeals')}
          onPress={() => setIsAsking(true)}
          testID={testIDs.healthyHabitsLog('meal').deleteButton}
        />
      )}
    </Day>
  );
}
