/*
 * Shows a month of meals and connects its calendar and list to the store. `useShownMonth` supplies
 * the days and the timeframe, and the calendar and the pull to refresh call its functions. A press
 * on a card or on a calendar day goes through `openDay`, which navigates and requests that day. A
 * new meal goes through the editor, whose handlers dispatch the request or track the abandoned
 * entry.
 */
import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import { AddEntryButton } from '@/trackers/history/AddEntryButton';
import { HistoryList } from '@/trackers/history/HistoryList';
import { ADD_NEW_MEAL, GET_MEAL_HISTORY_ENTRY } from '@/trackers/meal/actions';
import { toMealFields } from '@/trackers/meal/editor/mealEntry';
import { trackAbandonedMeal } from '@/trackers/meal/historyEvents';
import { todaysLogDate } from '@/trackers/meal/mealDays';
import type { MealTrackerSlice } from '@/trackers/meal/reducer';
import {
  getMealHistoryEntryData,
  getNewMealEntriesHasFailed,
  getNewMealEntriesStateIsLoading,
} from '@/trackers/meal/selectors';
import { AddMealEntryErrorPopup } from '@/trackers/meal/tile/MealPopups';
import { navigationService } from '@/ui/navigation/navigationService';
import { screens } from '@/ui/navigation/screens';
import { Page } from '@/ui/screen/pages';
import type { OpenDay } from './MealDayParams';
import { MealEntryCard } from './MealEntryCard';
import { MealHistoryCalendar } from './MealHistoryCalendar';
import { useShownMonth } from './useShownMonth';

/** A month of meals: its calendar, and a card for each day on which one was logged. */
export function MealHistory() {
  const { t } = i18nService.useTranslation();
  // Takes `getState` from the store so that a handler can read the state when it runs, without
  // rendering this screen on each change of it.
  const { dispatch, getState } = useStore<MealTrackerSlice>();
  const isLoading = useSelector(getNewMealEntriesStateIsLoading);
  const hasFailed = useSelector(getNewMealEntriesHasFailed);
  const { days, timeframe, load, showMonth } = useShownMonth();

  // Memoised because the cards and the calendar are: a new function on each render would make them
  // all render again.
  const openDay = useCallback<OpenDay>(
    (initialDate, viewType) => {
      // The title is for reading only: "2024-05-06" becomes "May 06", without the year. The full
      // date travels along as `initialDate`.
      const date = timeProcessing.formatString(initialDate, 'MMMM DD');
      navigationService.navigate(screens.MealHistoryEntryDetails, { date, initialDate, viewType });
      // This request carries the `viewType`. The day screen's own reload leaves it out, so it
      // can't stand in for this one.
      dispatch(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: getCorrectDate(initialDate), viewType }));
    },
    [dispatch],
  );

  // Passes no `entryDetails`, so the editor starts empty and without a delete button. It also
  // passes no `date`, so the day starts as today, and `isHistoryEntry` lets the member change it.
  const addMeal = () =>
    navigationService.navigate(screens.MealDetails, {
      isHistoryEntry: true,
      // `date` is the day chosen in the editor, while `log_date` is today's, so the two differ for
      // a meal added to an earlier day. `timeframe` is the one that was shown when the editor was
      // opened.
      handleEditPress: (meal) =>
        dispatch(
          ADD_NEW_MEAL.TRIGGER({
            ...toMealFields(meal),
            date: meal.date,
            log_date: todaysLogDate(),
            history: true,
            timeframe,
            viewType: 'history',
          }),
        ),
      // The state is read on cancelling, not on opening the editor.
      handleCancelPress: (meal) =>
        trackAbandonedMeal(meal, getMealHistoryEntryData(getState()), 'history'),
    });

  // The list gets all of `days`, but a day with a count of 0 renders nothing. The same `isLoading`
  // drives both the loading state and the refresh indicator.
  return (
    <Page>
      <HistoryList
        tracker="meal"
        data={days}
        renderItem={({ item }) =>
          item.meals_logged > 0 ? <MealEntryCard item={item} onCardPress={openDay} /> : null
        }
        ListHeaderComponent={<MealHistoryCalendar handlePress={openDay} onChange={showMonth} />}
        isLoading={isLoading}
        hasFailed={hasFailed}
        isRefreshing={isLoading}
        onRefresh={load}
      />
      <AddEntryButton tracker="meal" title={t('trackers.meal.addMeal')} onPress={addMeal} />
      <AddMealEntryErrorPopup />
    </Page>
  );
}
