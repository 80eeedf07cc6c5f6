import { addDays } from './days';

export interface MealProfile {
  id: number;
  is_active: boolean;
  goal: number;
  meal_interval: number;
  /** "07:00:00" */
  first_meal_time: string | null;
  reset_time: string;
}

export interface Meal {
  types: number[];
  lean_type: number | null;
  greens: number;
  fats: number;
  condiments: number;
  notes: string;
  /** "08:05:00" */
  log_time: string;
}

export type MealLog = Meal & { id: number };

export interface MealDaily {
  id: number;
  /** "2026-03-12" */
  day: string;
  /** The goal that held on that day. */
  goal: number;
  logs: MealLog[];
}

const MEAL_TYPES = { vdo: 0, zestlets: 1, snack: 2, eaa: 4, whey: 5, other: 7 };
const { vdo, zestlets, snack, eaa, whey } = MEAL_TYPES;

const countOf = (logs: MealLog[], type: number) =>
  logs.filter(({ types }) => types.includes(type)).length;

/** Only Zestlets and Verdalo meals count towards the goal; a log that holds both is two meals. */
const mealsLogged = (logs: MealLog[]) => countOf(logs, zestlets) + countOf(logs, vdo);

function statusOf(meals: number, goal: number) {
  if (meals === 0) return 'incomplete';
  if (meals < goal) return 'partial';
  return meals === goal ? 'complete' : 'extra';
}

/** Returns a day's entry in the month's list, without its date. */
export function summaryOf({ id, goal, logs }: MealDaily) {
  const meals_logged = mealsLogged(logs);
  return { id, goal, meals_logged, status: statusOf(meals_logged, goal) };
}

/** "21:30:00" and 180 give "00:30:00". */
function addMinutes(time: string, minutes: number): string {
  const moment = Date.parse(`1970-01-01T${time}Z`) + minutes * 60_000;
  return new Date(moment).toISOString().slice(11, 19);
}

/** One interval after the latest meal that counts; if there is none, the profile's time. Null once the goal is met. */
function nextMealTime(profile: MealProfile, goal: number, inOrder: MealLog[]): string | null {
  if (mealsLogged(inOrder) >= goal) return null;
  const latest = inOrder.findLast((log) => mealsLogged([log]) > 0);
  return latest ? addMinutes(latest.log_time, profile.meal_interval) : profile.first_meal_time;
}

export function dashboardOf(profile: MealProfile, daily: MealDaily | undefined) {
  const logs = (daily?.logs ?? []).toSorted((a, b) => a.log_time.localeCompare(b.log_time));
  const total = (portion: 'greens' | 'fats' | 'condiments') =>
    logs.reduce((sum, log) => sum + log[portion], 0);
  return {
    ...profile,
    meal_daily_id: daily?.id,
    meal_daily_goal: daily?.goal,
    meals_logged: mealsLogged(logs),
    meal_logs: logs.map((log, index) => ({ ...log, meal_number: index + 1 })),
    meal_types: Object.fromEntries(
      Object.entries(MEAL_TYPES).map(([name, type]) => [name, countOf(logs, type)]),
    ),
    nutritional_facts: {
      greens: total('greens'),
      fats: total('fats'),
      condiments: total('condiments'),
    },
    next_meal_time: nextMealTime(profile, daily?.goal ?? profile.goal, logs),
  };
}

function meal(log_time: string, types: number[], more: Partial<Meal> = {}): Meal {
  return {
    types,
    lean_type: null,
    greens: 0,
    fats: 0,
    condiments: 0,
    notes: '',
    log_time,
    ...more,
  };
}

const fullDay = [
  meal('07:00:00', [zestlets]),
  meal('09:30:00', [zestlets, eaa]),
  meal('12:00:00', [zestlets], { notes: 'At my desk' }),
  meal('14:30:00', [zestlets]),
  meal('18:00:00', [vdo], { lean_type: 1, greens: 3, fats: 1, condiments: 2 }),
  meal('20:30:00', [zestlets]),
];

/** Repeats every seven days, going back from yesterday. Nothing was logged on the fifth. */
const week: Meal[][] = [
  fullDay,
  [...fullDay.slice(0, 4), meal('16:00:00', [snack])],
  [...fullDay, meal('22:00:00', [zestlets, whey])],
  fullDay,
  [],
  fullDay.slice(0, 2),
  fullDay,
];

/** Makes up the `count` days until yesterday. Today stays empty, for the member to fill. */
export function pastDays(today: string, count: number, newId: () => number): MealDaily[] {
  return Array.from({ length: count }, (_, index) => ({
    id: newId(),
    day: addDays(today, -1 - index),
    goal: fullDay.length,
    logs: (week[index % week.length] ?? []).map((eaten) => ({ id: newId(), ...eaten })),
  })).filter(({ logs }) => logs.length > 0);
}
