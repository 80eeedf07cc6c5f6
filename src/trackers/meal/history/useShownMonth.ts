import { useCallback, useEffect, useMemo, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { GET_NEW_MEAL_ENTRIES } from '@/trackers/meal/actions';
import { getMealCalendarTimeframe, presentTimeframe } from '@/trackers/meal/mealDays';
import type { MealTrackerSlice } from '@/trackers/meal/reducer';
import { getNewMealEntriesTimeframe, getNewMealHistoryEntries } from '@/trackers/meal/selectors';

/** Keeps the calendar's month loaded: the month in which the calendar was opened, until the member turns to another. */
export function useShownMonth() {
  const { dispatch, getState } = useStore<MealTrackerSlice>();
  const askedMonth = useSelector(getNewMealEntriesTimeframe);
  const [openedIn] = useState(presentTimeframe);
  const [turnedTo, setTurnedTo] = useState<string>();
  const shownMonth = turnedTo ?? openedIn;
  // Undefined makes the back end return the current month. The month is sent once the member has turned to it, or once
  // it is no longer the current one.
  const timeframe = shownMonth === presentTimeframe() ? turnedTo : shownMonth;

  const load = useCallback(() => {
    dispatch(GET_NEW_MEAL_ENTRIES.TRIGGER({ timeframe }));
  }, [dispatch, timeframe]);
  useEffect(load, [load]);
  // A slow save reloads its own month, although the member may have turned to another: then load the shown month again.
  // Read the store directly, because the effect above may have just requested the shown month.
  useEffect(() => {
    if (askedMonth !== shownMonth && getNewMealEntriesTimeframe(getState()) !== shownMonth) load();
  }, [askedMonth, shownMonth, getState, load]);

  const showMonth = useCallback(
    (month: number, year: number) => setTurnedTo(getMealCalendarTimeframe(month, year)),
    [],
  );

  // Until the shown month has loaded, or if it fails to load, the store holds the days of the month shown before.
  const held = useSelector(getNewMealHistoryEntries);
  const days = useMemo(
    () => held.filter(({ log_date }) => log_date.endsWith(shownMonth.slice(2))),
    [held, shownMonth],
  );

  return { days, timeframe, load, showMonth };
}
