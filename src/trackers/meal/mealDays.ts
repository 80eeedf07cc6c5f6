import { timeProcessing } from '@/core/dates/timeProcessing';
import type { MealDashboard } from './api';

/** The day on the phone, as the meal tracker's back end writes days: "17-05-2024". */
export function todaysLogDate(): string {
  return timeProcessing.format(new Date(), 'DD-MM-YYYY');
}

/** The month of a day, or else the present one, as that back end writes months: "01-05-2024". */
export function getMealCalendarTimeframe(day = new Date()): string {
  return `01-${timeProcessing.format(day, 'MM-YYYY')}`;
}

/** The goal that held on that day, or else the member's present one. */
export function getDayGoal({ meal_daily_goal, goal }: MealDashboard): number {
  return meal_daily_goal || goal;
}
