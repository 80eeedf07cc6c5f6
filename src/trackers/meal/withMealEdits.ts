import type { EditMealRequest } from './actions';
import type { MealDashboard, MealLog } from './api';

function withEdit(
  log: MealLog,
  { types, lean_type, notes, log_time, ...portions }: EditMealRequest,
): MealLog {
  const { greens = log.greens, fats = log.fats, condiments = log.condiments } = portions;
  return { ...log, types, lean_type, notes, log_time, greens, fats, condiments };
}

/** The day with these changes of its meals, oldest first. A meal that was moved to another day has left it. */
export function withMealEdits(
  day: MealDashboard,
  edits: readonly EditMealRequest[],
): MealDashboard {
  const meal_logs = day.meal_logs.flatMap((log) => {
    const edit = edits.findLast(({ id }) => id === log.id);
    if (!edit) return log;
    return edit.date === undefined || edit.date === day.log_date ? withEdit(log, edit) : [];
  });
  return { ...day, meal_logs };
}
