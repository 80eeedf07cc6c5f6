import { timeProcessing } from '@/core/dates/timeProcessing';
import { getTwoDigitsNumber } from '@/trackers/entry/clockTime';
import type { MealDashboard } from './api';

/** The day on the phone, as the meal tracker's back end writes days: "17-05-2024". */
export function todaysLogDate(): string {
  return timeProcessing.format(new Date(), 'DD-MM-YYYY');
}

/** A month, counted from 1, as that back end writes months: "01-05-2024". */
export function getMealCalendarTimeframe(month: number, year: number): string {
  return `01-${getTwoDigitsNumber(month)}-${year}`;
}

/** The month on the phone. */
export function presentTimeframe(): string {
  const today = new Date();
  return getMealCalendarTimeframe(today.getMonth() + 1, today.getFullYear());
}

/** The goal that held on that day, or else the member's present one. */
export function getDayGoal({ meal_daily_goal, goal }: MealDashboard): number {
  return meal_daily_goal || goal;
}
