/*
 * Renders the history screens in a real navigator over a fake store and server, then presses what
 * a member would press. The checks look at the requests that went out, the text on the screen and
 * the tracked events. `openHistory` comes first in the tests that render: it loads the opening
 * month and returns the live `answers` object, so a test can make later requests slow or failing
 * by assigning to it. The fake clock has to be moved with `pass` before an answer can arrive.
 */
import { act, screen } from '@testing-library/react';
import { late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { GET_MEAL_HISTORY_ENTRY, GET_NEW_MEAL_ENTRIES } from '@/trackers/meal/actions';
import { mealDetailsNavigationOptions } from '@/trackers/meal/editor/editorNavigationOptions';
import { MealDetails } from '@/trackers/meal/editor/MealDetails';
import { fakeMeals, mealDashboard, mealLog } from '@/trackers/meal/fakeMeals';
import { MealEntryType } from '@/trackers/meal/mealTypes';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { getMarkedDates } from './dayMarks';
import { MealHistory } from './MealHistory';
import { MealHistoryEntryDetails } from './MealHistoryEntryDetails';

/**
 * Answers are keyed by method and path without the query. An answer that differs by day therefore
 * has to read the query itself.
 */
const DAY = 'GET v2/meal-profile/dashboard/';
const MONTH = 'GET v2/meal-daily/';

// Late evening, so that two more hours lead into 13 March, which is still a day to come when a
// test begins.
fakeClock('2026-03-12T22:05');

/**
 * The id is the day of the month: `parseInt` stops at the first hyphen, so "05-03-2026" gives 5.
 */
const listed = (log_date: string, meals_logged: number, status?: string) => ({
  id: Number.parseInt(log_date, 10),
  log_date,
  meals_logged,
  goal: 5,
  status,
});

/**
 * The first log has its kind in `type` and no `types`, yet an edit must send Zestlet along in
 * `types`. The second is a snack, which still counts in the reports of deleted and abandoned
 * meals.
 */
const fifth = mealDashboard(
  [
    mealLog('08:00', { types: undefined, type: MealEntryType.Zestlet, fats: 2, notes: 'Bar' }),
    mealLog('10:30', { types: [MealEntryType.Snack] }),
  ],
  { meal_daily_goal: 5 },
);

/** The history of a member who has logged meals on 5 March only. */
async function openHistory() {
  // The month's answer ignores the timeframe, so February is answered with days of March too. 4
  // March is listed with no meals, to show that such a day gets no card.
  const answers: Answers = {
    [MONTH]: { data: { data: [listed('05-03-2026', 1), listed('04-03-2026', 0)] } },
    // 5 March has the two logs; another day gets a dashboard without a record.
    [DAY]: ({ query }) => ({
      data: { data: query.log_date === '05-03-2026' ? fifth : mealDashboard() },
    }),
  };
  const app = fakeMeals({ today: mealDashboard(), answers });
  const editor = { screen: MealDetails, options: mealDetailsNavigationOptions };
  renderScreens(
    {
      'Meal History': MealHistory,
      'Meal History Entry Details': MealHistoryEntryDetails,
      'Meal Details': editor,
      'New Meal Entry': editor,
    },
    app.store,
  );
  // Lets the opening month arrive, so that a test starts with the card of 5 March on the screen.
  await pass();
  return { ...app, answers };
}

/**
 * `getByText` throws unless exactly one element matches, so a tap also checks that the text is
 * there.
 */
const tap = (text: string) => press(screen.getByText(text));
const close = () => press(screen.getByRole('button', { name: 'Close' }));
/**
 * Events carry dates with the year first, while the requests have the day first.
 */
const ofTheFifth = {
  auralis_status: 'non-auralis',
  habit: 'meal',
  entry_date: '2026-03-05',
  current_date: '2026-03-12',
  habit_goal: '5',
};

// The requests in turn: the opening month without a name, February, the reload of March, and
// February again. The last one comes from `useShownMonth`, which sees that the store was asked for
// a month other than the shown one.
test('the reload after a late save does not put its month under the one that was turned to', async () => {
  const { store, requests } = await openHistory();
  await press(screen.getByRole('button', { name: 'February 2026' }));
  // Stands for the reload that a slow save sends for its own month after the member has moved on.
  act(() => void store.dispatch(GET_NEW_MEAL_ENTRIES.TRIGGER({ timeframe: '01-03-2026' })));
  await pass();
  expect(requests.map(({ query }) => query.timeframe)).toEqual([
    undefined,
    '01-02-2026',
    '01-03-2026',
    '01-02-2026',
  ]);
});

test('cards outlast a failed reload, but never stand under another month', async () => {
  const { store, answers } = await openHistory();
  const hasCard = () => screen.queryByText('Mar 5, 2026') !== null;
  const hasFailed = () => screen.queryByText("This didn't load.") !== null;
  // The delay leaves a moment in which the request is out but has not failed yet, which the check
  // after turning to February needs.
  answers[MONTH] = () => late(3000, { status: 500 });
  act(() => void store.dispatch(GET_NEW_MEAL_ENTRIES.TRIGGER(undefined)));
  await pass(3000);
  // March is still the shown month, so its held days keep their card and the failure text stays
  // away.
  expect([hasCard(), hasFailed()]).toEqual([true, false]);

  await press(screen.getByRole('button', { name: 'February 2026' }));
  // The store still holds March here, but `useShownMonth` filters by the ending "-02-2026", which
  // "05-03-2026" lacks.
  expect([hasCard(), hasFailed()]).toEqual([false, false]);
  await pass(3000);
  expect([hasCard(), hasFailed()]).toEqual([false, true]);
});

test('after a meal was added from the list, the month is asked for as at its opening', async () => {
  const { requests, answers } = await openHistory();
  // Today has no record, so one is created first, and its id 912 must turn up in the path of the
  // log.
  answers['POST v2/meal-daily/'] = { data: { data: { id: 912 } } };
  await tap('Add Meal');
  await press(screen.getByLabelText('Zestlet'));
  await tap('Save');

  // The month was not turned to, so its reload has an empty query like the first load. Today's
  // dashboard is read before and after it.
  const sent = requests.map(({ method, path, query }) => [`${method} ${path}`, query]);
  expect(sent).toEqual([
    [MONTH, {}],
    ['POST v2/meal-daily/', {}],
    ['POST v2/meal-daily/912/logs/', {}],
    [DAY, { log_date: '12-03-2026' }],
    [MONTH, {}],
    [DAY, { log_date: '12-03-2026' }],
  ]);
});

// Turning back to March sets `turnedTo` to "01-03-2026". It equals the present month, but is sent
// because the member chose it.
test('a month that the member turns to is named, also the present one', async () => {
  const { requests } = await openHistory();
  await press(screen.getByRole('button', { name: 'February 2026' }));
  await press(screen.getByRole('button', { name: 'March 2026' }));
  expect(requests.map(({ query }) => query)).toEqual([
    {},
    { timeframe: '01-02-2026' },
    { timeframe: '01-03-2026' },
  ]);
});

test('a day is marked by its status, and an unknown status counts as complete', () => {
  const statuses = ['incomplete', 'partial', 'complete', 'extra', 'new', undefined];
  // The index becomes the last digit of the day: "incomplete" is 10 March and the missing status
  // is 15 March.
  const marks = getMarkedDates(statuses.map((status, day) => listed(`1${day}-03-2026`, 1, status)));
  expect(statuses.map((_, day) => marks[`2026-03-1${day}`]?.color)).toEqual([
    undefined,
    'powderGreen',
    'teal2',
    'seaGreen2',
    'teal2',
    'teal2',
  ]);
});

test('a day without meals has no card, and one to come cannot be opened', async () => {
  const { requests } = await openHistory();
  expect(screen.getAllByTestId('meal-entry-date-value').map((date) => date.textContent)).toEqual([
    'Mar 5, 2026',
  ]);
  // 13 March is tomorrow. The press must leave the month's request as the only one.
  await press(screen.getByLabelText('Friday, March 13, 2026'));
  expect(requests.map(({ method, path }) => `${method} ${path}`)).toEqual([MONTH]);
});

test('with the history left open over midnight, the new day can be opened', async () => {
  const { requests } = await openHistory();
  // From 22:05 this leads to 00:05 on 13 March, so the day that was still closed before midnight
  // must now open without a new render by the test.
  await pass(2 * 60 * 60_000);
  await press(screen.getByLabelText('Friday, March 13, 2026'));
  expect(requests.at(-1)?.query).toEqual({ log_date: '13-03-2026' });
});

test('deleting a meal and then the day is reported with the logs that are left', async () => {
  await openHistory();
  await tap('Mar 5, 2026');
  await tap('8:00 AM');
  await tap('Delete meal');
  // Lets the reload of the day finish before the whole day is deleted.
  await pass();
  await tap('Delete all meals');
  await tap('Keep all meals');
  await tap('Delete all meals');
  await tap('Yes, delete all');

  // One of two logs deleted leaves 1/5, and the whole day 0/5 without properties of a meal.
  // Choosing to keep the meals adds no event, hence two in total.
  const deleted = { ...ofTheFifth, screen_name: 'history', historical_view_type: 'day_view_list' };
  expect(trackedData('delete_entry')).toEqual([
    {
      ...deleted,
      meals_logged: '1/5',
      note_entry: 'true',
      meal_type: 'zestlet',
      consumable_values: 'fats:2',
    },
    { ...deleted, meals_logged: '0/5' },
  ]);
});

test('an edit tells what the meal was, and only leaving a new meal counts as abandoned', async () => {
  await openHistory();
  await press(screen.getByLabelText('Thursday, March 5, 2026'));
  await tap('8:00 AM');
  // This closes a stored meal, which must not be reported as abandoned.
  await close();
  await tap('8:00 AM');
  await press(screen.getByLabelText('Whey Protein'));
  await tap('Save');
  // No log of the day has this time, so the tap opens the editor for a new meal, and closing it is
  // reported.
  await tap('1:00 PM');
  await close();

  expect(trackedData('edit_entry')).toMatchObject([
    {
      meal_type: 'whey_protein,zestlet',
      original_value: 'zestlet',
      original_time: '08:00:00',
      original_date: '2026-03-05',
      historical_view_type: 'day_view_calendar',
    },
  ]);
  // Two logs are stored, the snack included, and the abandoned meal is not added to them.
  expect(trackedData('abandon_new_entry')).toEqual([
    {
      ...ofTheFifth,
      screen_name: 'day_view_calendar',
      meals_logged: '2/5',
      note_entry: 'false',
      meal_type: 'null',
      consumable_values: 'null',
    },
  ]);
});

test('a meal that is opened again during its save keeps both changes', async () => {
  const { requests, answers } = await openHistory();
  answers['PATCH v2/meal-daily/901/logs/800/'] = () => late(3000, { data: {} });
  await tap('Mar 5, 2026');
  // The second round starts one second after the first save, while that request still needs about
  // two more. The editor must therefore open with the unsaved Whey Protein.
  for (const change of ['Whey Protein', 'Greens +1']) {
    await tap('8:00 AM');
    await press(screen.getByLabelText(change));
    await tap('Save');
    await pass(1000);
  }
  // Time for the first answer and for the second edit, which waits for it.
  await pass(3000);
  const { Zestlet, WheyProtein } = MealEntryType;
  expect(requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body)).toMatchObject(
    [
      { types: [Zestlet, WheyProtein], greens: 0 },
      { types: [Zestlet, WheyProtein], greens: 1 },
    ],
  );
});

test('a day that a late save has pushed out of the store is asked for again', async () => {
  const { store, requests } = await openHistory();
  await tap('Mar 5, 2026');
  // The store holds one day at a time, so 12 March takes the place of the opened 5 March. Without
  // a `viewType` this load isn't tracked as a view.
  act(() => void store.dispatch(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: '12-03-2026' })));
  await pass();
  await pass();

  expect(screen.queryByText('8:00 AM')).not.toBeNull();
  // Requests without a `log_date`, such as that of the month, drop out through the empty array.
  const days = requests.flatMap(({ query }) => query.log_date ?? []);
  expect(days).toEqual(['05-03-2026', '12-03-2026', '05-03-2026']);
  // The second read of 5 March repairs the screen and is no new view.
  expect(trackedData('view_entry')).toHaveLength(1);
});

test('a day whose reload fails says so, rather than show the meal that is deleted', async () => {
  const { answers } = await openHistory();
  await tap('Mar 5, 2026');
  await tap('8:00 AM');
  // Set after the day has loaded, so that the reload following the deletion is what fails.
  answers[DAY] = { status: 500 };
  await tap('Delete meal');
  await pass();
  expect(screen.queryByText('8:00 AM')).toBeNull();
  expect(screen.queryByText("This didn't load.")).not.toBeNull();
});
