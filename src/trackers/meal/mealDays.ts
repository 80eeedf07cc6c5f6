import { timeProcessing } from '@/core/dates/timeProcessing';
import type { MealDashboard } from './api';

/** The day on the phone, as the meal tracker's back end writes days: "17-05-2024". */
export function todaysLogDate(): string {
  return timeProcessing.format(new Date(), 'DD-MM-YYYY');
}

/** The month on the phone, as that back end writes months: "01-05-2024". */
export function presentTimeframe(): string {
  return `01${todaysLogDate().slice(2)}`;
}

/** The goal that held on that day, or else the member's present one. */
export function getDayGoal({ meal_daily_goal, goal }: MealDashboard): number {
  return meal_daily_goal || goal;
}
