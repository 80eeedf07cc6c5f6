/*
 * Shows the month's calendar and colours its days from the history entries in the store. The shown
 * month and today's date are local state. Turning the page changes the month here first and then
 * tells the parent through `onChange`. The marks follow when the store's entries change.
 */
import { memo, useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { getNewMealHistoryEntries } from '@/trackers/meal/selectors';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { MonthPage } from '@/ui/pickers/MonthPage';
import { colors } from '@/ui/theme/colors';
import { afterPaint } from '@/ui/touch/afterPaint';
import { singleTapHandler } from '@/ui/touch/withSingleTap';
import { CalendarDayComponent } from './CalendarDayComponent';
import { getMarkedDates } from './dayMarks';
import type { OpenDay } from './MealDayParams';

interface MealHistoryCalendarProps {
  handlePress: OpenDay;
  /** The month is counted from 1. */
  onChange: (month: number, year: number) => void;
}

const CalendarWrapper = styled.View`
  margin: 0 12px 4px;
`;

/**
 * Gives the day as text, both for `handlePress` and for finding its mark. It must have the same
 * form as the keys of `getMarkedDates`, or no day would be coloured.
 */
const dayOf = (date: Date) => timeProcessing.formatToLocaleTime(date);

/** A month's calendar, up to today. The colour of a day shows how many of its meals were logged. */
export const MealHistoryCalendar = memo(function MealHistoryCalendar({
  handlePress,
  onChange,
}: MealHistoryCalendarProps) {
  const markedDates = getMarkedDates(useSelector(getNewMealHistoryEntries));
  const [month, setMonth] = useState(() => new Date());
  // Starts as the same date as `month` but changes separately: midnight moves the last day that
  // can be chosen and leaves the shown month as it is.
  const [today, setToday] = useState(month);
  useResetAtMidnight(() => setToday(new Date()));

  const turnTo = (next: Date) => {
    setMonth(next);
    // `getMonth` counts from 0, so May is 4 and is passed on as 5. Calling `onChange` after the
    // paint lets the new page appear before the parent's work begins.
    afterPaint(() => onChange(next.getMonth() + 1, next.getFullYear()));
  };

  return (
    <CalendarWrapper>
      <MonthPage
        month={month}
        onMonthChange={turnTo}
        maximumDate={today}
        onChoose={(date) => singleTapHandler(() => handlePress(dayOf(date), 'day_view_calendar'))}
        renderDay={(day) => (
          <CalendarDayComponent {...day} marking={markedDates[dayOf(day.date)]} />
        )}
        tintColor={colors.blackLogo}
        withTodayButton
      />
    </CalendarWrapper>
  );
});
