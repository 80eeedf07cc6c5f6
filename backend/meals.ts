/*
 * Answers requests about a member's meal profile, daily records and logged meals. Each member has
 * a book, made at first use, and the routes change it in place. Apart from the route that creates
 * a profile, they go through `open`, which refuses a member without one. Days are stored year
 * first and turned round at the edges, by `readLogDay` on the way in and `dailyAnswer` on the way
 * out. Totals, status and next meal time are worked out from the logs when asked for.
 */
import { dayIn, readLogDay, requestDay, turnDay } from './days';
import {
  dashboardOf,
  type Meal,
  type MealDaily,
  type MealProfile,
  pastDays,
  summaryOf,
} from './mealRecords';
import { type Member, madeUpDays } from './members';
import {
  bodyFields,
  type Fields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readNumber,
  readNumbers,
  readText,
  signedInMember,
  withPathId,
} from './operations';
import { perMember, type State } from './state';

interface MealBook {
  profile?: MealProfile;
  days: MealDaily[];
  /**
   * One counter serves the profile, the days and the meals, so no two of them in a book share an
   * id.
   */
  newId(): number;
}

const HISTORY_DAYS = 62;
const LONGEST_NOTE = 128;
/**
 * Demands two digits for each part, so that times sort as text. "08:00:00" passes; "8:00 AM" and
 * "24:00:00" don't.
 */
const CLOCK_TIME = /^([01]\d|2[0-3]):[0-5]\d:[0-5]\d$/;

function startingBook(state: State, member: Member): MealBook {
  const { historyDays, timeZone } = member;
  let lastId = 0;
  const newId = () => ++lastId;
  // A member without history starts with no profile, and the other routes answer 404 until one is
  // created.
  if (historyDays === 0) return { days: [], newId };
  return {
    profile: {
      id: newId(),
      is_active: true,
      goal: 6,
      meal_interval: 150,
      first_meal_time: '07:00:00',
      reset_time: '2023-05-01T00:00:00Z',
    },
    days: pastDays(dayIn(timeZone, state.now()), madeUpDays(member, HISTORY_DAYS), newId),
    newId,
  };
}

/**
 * Both bounds are included, and a fraction such as 2.5 is refused.
 */
function readWhole(fields: Fields, name: string, least: number, most: number): number {
  const value = readNumber(fields, name);
  if (!Number.isInteger(value) || value < least || value > most) {
    throw new Refusal(400, `"${name}" must be a whole number from ${least} to ${most}`);
  }
  return value;
}

const readGoal = (fields: Fields) => readWhole(fields, 'goal', 1, 12);
/**
 * In minutes, up to a full day.
 */
const readInterval = (fields: Fields) => readWhole(fields, 'meal_interval', 1, 24 * 60);

/** Returns only the time, such as "07:00:00". It is the member's local time, although it comes with a "Z". */
function readFirstMealTime(fields: Fields): string {
  // "2026-03-12T19:05:00Z" gives "19:05:00". Text of another shape gives an empty time, which the
  // next check refuses.
  const [, time = ''] = readText(fields, 'first_meal_time').match(/^[\d-]{10}T(.+)Z$/) ?? [];
  if (!CLOCK_TIME.test(time)) {
    throw new Refusal(400, '"first_meal_time" must be like 2025-03-12T07:00:00Z');
  }
  return time;
}

/**
 * Fields that are left out get a default, but one that is present has to be valid. An edit
 * therefore replaces the whole meal: without `notes` in the body, the old note is gone.
 */
function readMeal(body: Fields): Meal {
  const portion = (name: string) => (name in body ? readWhole(body, name, 0, 9) : 0);
  const meal = {
    types: readNumbers(body, 'types'),
    lean_type: 'lean_type' in body ? readWhole(body, 'lean_type', 0, 3) : null,
    greens: portion('greens'),
    fats: portion('fats'),
    condiments: portion('condiments'),
    notes: 'notes' in body ? readText(body, 'notes') : '',
    log_time: readText(body, 'log_time'),
  };
  if (!CLOCK_TIME.test(meal.log_time)) throw new Refusal(400, '"log_time" must be like 09:05:00');
  if (meal.notes.length > LONGEST_NOTE) throw new Refusal(400, 'The note is too long');
  return meal;
}

/** Returns the body. Also checks the fields for reminders, although this back end sends none. */
function readChange(context: Operation): Fields {
  const body = bodyFields(context);
  readBoolean(body, 'opt_in');
  if ('contact_key' in body) readText(body, 'contact_key');
  return body;
}

function dailyAnswer(daily: MealDaily) {
  return { ...summaryOf(daily), log_date: turnDay(daily.day) };
}

export function mealOperations(state: State) {
  const bookOf = perMember((member) => startingBook(state, member));

  // Hands out the book's own `days` array, so callers must change it in place; a new array
  // wouldn't reach the book.
  const open = (context: Operation) => {
    const { profile, days, newId } = bookOf(signedInMember(context));
    if (!profile) throw new Refusal(404, 'Meal profile not found');
    const dailyOf = (day: string) => days.find((daily) => daily.day === day);
    // Doesn't look for an existing record. Call `dailyOf` first, or a day could get two. The goal
    // is copied, so that a later change to the profile leaves the record alone.
    const begin = (day: string) => {
      const daily: MealDaily = { id: newId(), day, goal: profile.goal, logs: [] };
      days.push(daily);
      return daily;
    };
    return { profile, days, newId, dailyOf, begin };
  };

  // Looks for the meal inside the day named in the path, so a meal's id under the wrong day isn't
  // found.
  const findMeal = (context: Operation) => {
    const daily = withPathId(context, 'day', open(context).days);
    const log = withPathId(context, 'meal', daily.logs);
    // Call it once at most: afterwards `indexOf` gives -1, and `splice` would take out the day's
    // last meal instead.
    const remove = () => daily.logs.splice(daily.logs.indexOf(log), 1);
    return { log, remove };
  };

  return operations()
    .post('/v2/meal-profile', (context) => {
      // Uses the book directly, because `open` would refuse the very member who needs this route.
      const book = bookOf(signedInMember(context));
      if (book.profile) throw new Refusal(400, 'Meal profile already exists');
      const body = readChange(context);
      book.profile = {
        id: book.newId(),
        is_active: true,
        goal: readGoal(body),
        meal_interval: readInterval(body),
        first_meal_time: null,
        reset_time: readText(body, 'reset_time'),
      };
      return context.json({ data: book.profile }, 201);
    })
    .patch('/v2/meal-profile', (context) => {
      const { profile, dailyOf } = open(context);
      const body = readChange(context);
      // Read before any change, so a request with a bad "X-timestamp" alters nothing.
      const today = dailyOf(requestDay(context));
      // Spreading `false` adds nothing, so a field missing from the body keeps its value. The
      // readers run before the assignment, and one bad field stops the whole change.
      Object.assign(profile, {
        ...('goal' in body && { goal: readGoal(body) }),
        ...('meal_interval' in body && { meal_interval: readInterval(body) }),
        ...('first_meal_time' in body && { first_meal_time: readFirstMealTime(body) }),
      });
      // Earlier days keep the goal that they had.
      if (today) today.goal = profile.goal;
      return context.json({ data: profile });
    })
    .patch('/meal-profile/:profile', (context) => {
      // The list of one makes the id in the path match the member's own profile or nothing.
      const profile = withPathId(context, 'profile', [open(context).profile]);
      profile.is_active = readBoolean(readChange(context), 'is_active');
      return context.json({ data: profile });
    })
    .get('/v2/meal-profile/dashboard', (context) => {
      const { profile, dailyOf } = open(context);
      const daily = dailyOf(readLogDay(context.req.query()));
      return context.json({ data: dashboardOf(profile, daily) });
    })
    .get('/v2/meal-daily', (context) => {
      const { days } = open(context);
      const query = context.req.query();
      const dayOfMonth =
        'timeframe' in query ? readLogDay(query, 'timeframe') : requestDay(context);
      // Compares the year and month, such as "2026-03". `filter` returns a new array, so sorting
      // it leaves the book's order alone.
      const month = days.filter(({ day }) => day.startsWith(dayOfMonth.slice(0, 7)));
      month.sort((a, b) => b.day.localeCompare(a.day));
      return context.json({ data: month.map(dailyAnswer) });
    })
    .post('/v2/meal-daily', (context) => {
      const { dailyOf, begin } = open(context);
      const day = readLogDay(bodyFields(context));
      if (dailyOf(day)) throw new Refusal(400, 'This day already has a record');
      return context.json({ data: dailyAnswer(begin(day)) }, 201);
    })
    .get('/meal-log/daily', (context) => {
      const daily = open(context).dailyOf(readLogDay(context.req.query()));
      if (!daily) throw new Refusal(404, 'No such day');
      return context.json({ data: dailyAnswer(daily) });
    })
    .delete('/v2/meal-daily/:day', (context) => {
      const { days } = open(context);
      // `withPathId` takes the record from this same array, so `indexOf` finds it.
      days.splice(days.indexOf(withPathId(context, 'day', days)), 1);
      return context.body(null, 204);
    })
    .post('/v2/meal-daily/:day/logs', (context) => {
      const { days, newId } = open(context);
      const daily = withPathId(context, 'day', days);
      const body = readChange(context);
      // The day is given twice, by id in the path and by date in the body, and the two must agree.
      if (readLogDay(body) !== daily.day) {
        throw new Refusal(400, 'This record belongs to another day');
      }
      const log = { id: newId(), ...readMeal(body) };
      daily.logs.push(log);
      return context.json({ data: log }, 201);
    })
    .patch('/v2/meal-daily/:day/logs/:meal', (context) => {
      const { dailyOf, begin } = open(context);
      const { log, remove } = findMeal(context);
      const body = readChange(context);
      const day = readLogDay(body);
      // The meal keeps its id. The body is fully read here, before a day is begun or the old meal
      // removed, so a refusal loses nothing.
      const changed = { id: log.id, ...readMeal(body) };
      // With another date the meal moves to that day.
      const daily = dailyOf(day) ?? begin(day);
      remove();
      // If the date is unchanged, this is the same day and the meal just goes to the end of the
      // array. The dashboard sorts by time, so that doesn't show.
      daily.logs.push(changed);
      return context.json({ data: changed });
    })
    .delete('/v2/meal-daily/:day/logs/:meal', (context) => {
      // A deletion needs a body with `opt_in` too.
      readChange(context);
      findMeal(context).remove();
      return context.body(null, 204);
    });
}
