import { timeProcessing } from '@/core/dates/timeProcessing';
import { getTwoDigitsNumber } from '@/trackers/entry/clockTime';
import type { MealDashboard } from './api';

/** Today by the phone's clock, in the format of the meal tracker's back end: "17-05-2024". */
export function todaysLogDate(): string {
  return timeProcessing.format(new Date(), 'DD-MM-YYYY');
}

/** Returns a month in the back end's format: "01-05-2024". `month` counts from 1. */
export function getMealCalendarTimeframe(month: number, year: number): string {
  return `01-${getTwoDigitsNumber(month)}-${year}`;
}

/** The current month by the phone's clock. */
export function presentTimeframe(): string {
  const today = new Date();
  return getMealCalendarTimeframe(today.getMonth() + 1, today.getFullYear());
}

/** The goal that held on that day, or else the member's present one. */
export function getDayGoal({ meal_daily_goal, goal }: MealDashboard): number {
  return meal_daily_goal || goal;
}
