import type { Identifier } from '@/core/http/shapes';
import { withEdits } from '@/core/store/withEdits';
import type { EditMealRequest } from './actions';
import type { MealDashboard, MealLog } from './api';

function change(log: MealLog, edit: EditMealRequest): MealLog {
  const { types, lean_type, notes, log_time } = edit;
  const { greens = log.greens, fats = log.fats, condiments = log.condiments } = edit;
  return { ...log, types, lean_type, notes, log_time, greens, fats, condiments };
}

/** Returns the day with these edits applied (oldest first), without the meals that they moved to another day. */
export function withMealEdits(
  day: MealDashboard,
  edits: readonly EditMealRequest[],
): MealDashboard {
  const dayOf = (mealId: Identifier) =>
    edits.findLast(({ id }) => id === mealId)?.date ?? day.log_date;
  const edited = withEdits(day.meal_logs, edits, change);
  return { ...day, meal_logs: edited.filter(({ id }) => dayOf(id) === day.log_date) };
}
