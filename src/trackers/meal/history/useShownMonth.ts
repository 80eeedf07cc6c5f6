import { useCallback, useEffect, useMemo, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { GET_NEW_MEAL_ENTRIES } from '@/trackers/meal/actions';
import { getMealCalendarTimeframe, presentTimeframe } from '@/trackers/meal/mealDays';
import type { MealTrackerSlice } from '@/trackers/meal/reducer';
import { getNewMealEntriesTimeframe, getNewMealHistoryEntries } from '@/trackers/meal/selectors';

/** Keeps the month loaded that the calendar shows: the present one until the member turns to another. */
export function useShownMonth() {
  const { dispatch, getState } = useStore<MealTrackerSlice>();
  const askedMonth = useSelector(getNewMealEntriesTimeframe);
  const [openedIn] = useState(presentTimeframe);
  const [turnedTo, setTurnedTo] = useState<string>();
  const shownMonth = turnedTo ?? openedIn;
  // None until the member turns to a month: the back end answers for the present one.
  const timeframe = shownMonth === presentTimeframe() ? turnedTo : shownMonth;

  const load = useCallback(() => {
    dispatch(GET_NEW_MEAL_ENTRIES.TRIGGER({ timeframe }));
  }, [dispatch, timeframe]);
  useEffect(load, [load]);
  // A late save reloads its own month, from which the member may have turned away. The store is asked again: the load
  // above may just have set it right.
  useEffect(() => {
    if (askedMonth !== shownMonth && getNewMealEntriesTimeframe(getState()) !== shownMonth) load();
  }, [askedMonth, shownMonth, getState, load]);

  const showMonth = useCallback(
    (month: number, year: number) => setTurnedTo(getMealCalendarTimeframe(month, year)),
    [],
  );

  // Until another month has come, and if it fails to, the store holds the days of the one before.
  const held = useSelector(getNewMealHistoryEntries);
  const days = useMemo(
    () => held.filter(({ log_date }) => log_date.endsWith(shownMonth.slice(2))),
    [held, shownMonth],
  );

  return { days, timeframe, load, showMonth };
}
