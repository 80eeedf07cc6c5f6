/*
 * Tests the meal tile from the outside: the rows drawn for a given dashboard, the banner, the
 * calories, the telemetry and the popups. `fakeMeals` supplies the store and the fake back end.
 * The editor is not rendered; the tests take the parameters passed to `navigationService.open` and
 * call their callbacks as the editor would. Time stands still until a test advances it.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { GET_MY_PLAN, GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { ADD_NEW_MEAL } from '@/trackers/meal/actions';
import type { MealDashboard } from '@/trackers/meal/api';
import type { MealDetailsParams, MealEntryValues } from '@/trackers/meal/editor/MealDetailsParams';
import { fakeMeals, mealDashboard, mealLog } from '@/trackers/meal/fakeMeals';
import { todaysLogDate } from '@/trackers/meal/mealDays';
import { MealEntryType } from '@/trackers/meal/mealTypes';
import { fakeClock } from '@/ui/fakeClock';
import { navigationService } from '@/ui/navigation/navigationService';
import { inApp, renderWithProviders } from '@/ui/renderWithProviders';
import { MealPopups } from './MealPopups';
import { MealTile } from './MealTile';
import { MealTrackingTile } from './MealTrackingTile';
import { useMealEditor } from './useMealEditor';

const { Zestlet, Verdalo, Snack, Electrolytes } = MealEntryType;

fakeClock();
// A Jest spy still calls the real function. It is there to record the parameters that `lastEditor`
// reads from the latest call.
beforeEach(() => {
  jest.spyOn(navigationService, 'open');
});

function renderTile(today: MealDashboard, isMain = true) {
  const app = fakeMeals({ today });
  renderWithProviders(<MealTrackingTile isMain={isMain} onPress={jest.fn()} />, app.store);
  return app;
}

const lastEditor = () =>
  jest.mocked(navigationService.open).mock.lastCall?.[1] as MealDetailsParams;
/**
 * Logged rows and open rows share this label. They come in the order of the screen, so index 0 is
 * the first logged meal if there is one.
 */
const rows = () => screen.getAllByLabelText('Track meal');

function openEditor(row: HTMLElement | undefined) {
  // Presses on a row pass through `withSingleTap`. Moving time on keeps the second row opened in a
  // test from counting as a repeated tap.
  act(() => jest.advanceTimersByTime(600));
  fireEvent.click(row as HTMLElement);
  return lastEditor();
}

/**
 * Only the greens are above zero, which is why the analytics test expects `greens:2` and no
 * mention of fats or condiments.
 */
function entered(types: MealEntryType[]): MealEntryValues {
  const portions = { greens: 2, fats: 0, condiments: 0 };
  return { date: todaysLogDate(), time: '12:05:00', notes: '', types, ...portions };
}

/**
 * Logs one hour apart from 10:00, so 12 of them end at 21:00. More than 14 would run past 23:00.
 */
const zestlets = (count: number) =>
  Array.from({ length: count }, (_, index) => mealLog(`${10 + index}:00`));

// Kinds follow the app's own order, not the order in the log, and `type` stands in where `types`
// is absent. A note of 24 characters is shown whole, while 26 are cut to 25 plus dots. In the last
// case the cut falls inside the emoji's two code units, so its first half is dropped as well and
// 24 letters remain.
test.each([
  { meal: { types: [Snack, Zestlet] }, says: 'Zestlet+Snack' },
  { meal: { types: undefined, type: Verdalo }, says: 'Verdalo™' },
  { meal: { types: [Electrolytes], fats: 2 }, says: '2' },
  { meal: { types: [], notes: 'n'.repeat(24) }, says: 'n'.repeat(24) },
  { meal: { types: [], notes: 'n'.repeat(26) }, says: `${'n'.repeat(25)}...` },
  { meal: { types: [], notes: `${'n'.repeat(24)}🥗 for two` }, says: `${'n'.repeat(24)}...` },
])('the row of a logged meal says $says', ({ meal, says }) => {
  renderTile(mealDashboard([mealLog('00:05', meal)]));
  // Icons are drawn as characters from the private use area, which would otherwise stand in the
  // row's text.
  expect(rows()[0]?.textContent?.replace(/\p{Private_Use}/gu, '')).toBe(`12:05 AM${says}`);
});

// With an interval of 150 minutes, a meal at 8:00 puts the next at 10:30 and the one after at 1:00
// PM, which fills the goal of 3. Today shows just the next open row.
test.each([
  { isMain: true, times: ['8:00 AM', '10:30 AM'] },
  { isMain: false, times: ['8:00 AM', '10:30 AM', '1:00 PM'] },
])('after breakfast the rows are for $times, on Today $isMain', ({ isMain, times }) => {
  renderTile(mealDashboard([mealLog('08:00')], { goal: 3, meal_interval: 150 }), isMain);
  const shown = rows().map(({ textContent }) => /\d+:\d\d [AP]M/.exec(textContent)?.[0]);
  expect(shown).toEqual(times);
});

test('a screen reader tells the rows apart by what they say', () => {
  renderTile(
    mealDashboard([mealLog('08:00', { types: [Snack], fats: 2 })], { first_meal_time: '07:00:00' }),
  );
  // The name is the same on both rows, so the description has to tell them apart. The snack at
  // 8:00 doesn't take the place of the first meal, which is still expected at 7:00.
  for (const description of ['8:00 AM Snack 2', 'First meal: 7:00 AM']) {
    expect(screen.queryByRole('button', { name: 'Track meal', description })).not.toBeNull();
  }
});

// Without a kind, `MealItem` draws the open variant, which gets the time but not the notes. The
// press still hands over the whole log, so the editor opens that entry and not a new one.
test('a log without any kind is drawn as an open row, and opens that log', () => {
  const log = mealLog('08:00', { types: undefined, notes: 'Late' });
  renderTile(mealDashboard([log]));
  expect(screen.queryByText('Late')).toBeNull();
  expect(screen.queryByText('8:00 AM')).not.toBeNull();
  expect(openEditor(rows()[0]).entryDetails).toEqual(log);
});

// The link appears once the goal of 6 is reached and goes away at 12 logs, the most that a day
// offers. On Today it is absent even when the goal is met.
test.each([
  { logged: 5, isMain: false, isOffered: false },
  { logged: 6, isMain: false, isOffered: true },
  { logged: 11, isMain: false, isOffered: true },
  { logged: 12, isMain: false, isOffered: false },
  { logged: 6, isMain: true, isOffered: false },
])('a further meal after $logged of 6, on Today $isMain: $isOffered', (given) => {
  renderTile(mealDashboard(zestlets(given.logged)), given.isMain);
  expect(screen.queryByText('Track additional +') !== null).toBe(given.isOffered);
});

// The banner belongs to the saved meal that reaches the goal: 5 + 1 = 6. A snack doesn't count
// towards it, 4 + 1 falls short, after 6 the goal was already met, and a failed save plays
// nothing.
test.each([
  { logged: 5, type: Verdalo, status: 201, plays: 1 },
  { logged: 5, type: Verdalo, status: 503, plays: 0 },
  { logged: 5, type: Snack, status: 201, plays: 0 },
  { logged: 4, type: Zestlet, status: 201, plays: 0 },
  { logged: 6, type: Zestlet, status: 201, plays: 0 },
  // The editor was opened on another day, and is filled in today.
  { logged: 5, type: Verdalo, status: 201, openedOn: '11-03-2026', plays: 0 },
])(
  'type $type after $logged of 6 meals, answered with $status, plays $plays banner',
  async (given) => {
    const today = mealDashboard(zestlets(given.logged));
    const { store, requests } = fakeMeals({
      today,
      answers: { 'POST v2/meal-daily/901/logs/': { status: given.status, data: { data: {} } } },
    });
    const play = jest.fn();
    // The day given to the hook can be older than the date that `entered` fills in. The meal then
    // isn't the sixth of the day on which the editor was opened.
    const openedOn = { ...today, log_date: given.openedOn ?? todaysLogDate() };
    const { result } = renderHook(() => useMealEditor(openedOn, true, play), {
      wrapper: inApp(store),
    });
    result.current();
    await act(async () => lastEditor().handleEditPress(entered([given.type])));

    // Proves that a save was attempted, so that 0 plays can't simply mean that nothing was sent.
    expect(requests).toContainEqual(expect.objectContaining({ method: 'POST' }));
    expect(play).toHaveBeenCalledTimes(given.plays);
  },
);

test.each([
  { plan: '5and1', isAllowed: true, tee: 2150, says: undefined },
  { plan: '3and3', isAllowed: false, tee: 2150, says: undefined },
  { plan: '3and3Active', isAllowed: true, tee: 2150, says: '0/2150 Total calories' },
  { plan: '3and3', isAllowed: true, tee: 0, says: '0 Total calories' },
])(
  'plan $plan with a TEE of $tee, allowed $isAllowed, says $says',
  ({ plan, isAllowed, tee, says }) => {
    const { store } = renderTile(mealDashboard());
    act(() => {
      store.dispatch(
        FETCH_REMOTE_CONFIG.COMPLETED({ showNutritionTrackingTee: isAllowed } as never),
      );
      store.dispatch(GET_MY_PLAN.COMPLETED({ id: plan } as never));
      store.dispatch(GET_USER_PROFILE.COMPLETED({ tee } as never));
    });
    // Where the calories are not shown, the query finds nothing and the chain ends in undefined,
    // which is what `says` holds in those cases. With a TEE of 0 the total stands without a
    // target, next to the link for calculating one.
    expect(screen.queryByText('Total calories')?.parentElement?.textContent).toBe(says);
    expect(screen.queryByText('Calculate your TEE') !== null).toBe(tee === 0);
  },
);

test('analytics hears of a meal that is abandoned, changed, added and deleted', async () => {
  const old = mealLog('08:00', { types: undefined, type: Verdalo, fats: 1, notes: 'Late' });
  renderTile(mealDashboard([old]));
  // Both editors are opened before anything is saved, so their callbacks start from the same day
  // with one logged meal. That explains the numbers below: 1 when abandoned or edited, 1 + 1 = 2
  // when added, 1 - 1 = 0 when deleted.
  const [logged, next] = [openEditor(rows()[0]), openEditor(rows()[1])];
  const values = entered([Zestlet, Snack]);
  await act(async () => {
    next.handleCancelPress?.(values);
    logged.handleEditPress(values);
    next.handleEditPress(values);
    logged.handleDeletePress?.(old);
  });

  // The kinds are expected as `snack,zestlet` although they were entered the other way round.
  // `habit_log` carries its goal and meal number as numbers, while the other three events carry
  // them as text.
  const said = { habit: 'meal', meal_type: 'snack,zestlet', consumable_values: 'greens:2' };
  const asText = { ...said, screen_name: 'meal_home', habit_goal: '6', meal_no: '1' };
  const before = { original_value: 'verdalo', original_time: '08:00:00' };
  const deleted = { meal_type: 'verdalo', consumable_values: 'fats:1', note_entry: true };
  expect(trackedEvents().slice(-4)).toMatchObject([
    ['abandon_new_entry', asText],
    ['edit_entry', { ...asText, ...before, meal_time: '12:05:00 GMT' }],
    ['habit_log', { ...said, screen_name: 'today', habit_goal: 6, meal_no: 2 }],
    ['delete_entry', { ...asText, ...deleted, meal_no: '0' }],
  ]);
});

test('a tracker that is switched off leaves an invitation on Today', () => {
  const { store } = fakeMeals({ today: mealDashboard([], { is_active: false }) });
  const onPress = jest.fn();
  renderWithProviders(<MealTile onPress={onPress} />, store);
  fireEvent.click(screen.getByRole('button', { name: /^Track your meals!/ }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText('Track meal')).toBeNull();
});

test("a tracker that is switched off does not hold yesterday's meals for today's", () => {
  const { store } = fakeMeals({ today: mealDashboard(zestlets(2), { is_active: false }) });
  renderWithProviders(<MealTile onPress={jest.fn()} />, store);
  // Twenty-five hours cross midnight whatever the starting time. The logs have to be dropped even
  // though the tile shows just its invitation.
  act(() => jest.advanceTimersByTime(25 * 3_600_000));
  expect(store.getState().mealTracker.newMealTracker.meal_logs).toEqual([]);
});

test('a screen that opens after a failed save tells only of the next failure', async () => {
  const { store } = fakeMeals();
  const isTold = () => screen.queryByRole('button', { name: 'Close' }) !== null;
  const failure = ADD_NEW_MEAL.FAILED({ meal: '12-03-2026' });
  // Dispatched before rendering, so the error flag is already raised when the popups mount, and
  // they must stay silent about it.
  store.dispatch(failure);
  renderWithProviders(<MealPopups />, store);
  expect(isTold()).toBe(false);

  const snack = { types: [Snack], log_time: '09:00:00' };
  // The new attempt lowers the flag, which makes the popup forget the old failure. The same
  // failure action is then reported.
  await act(async () => void store.dispatch(ADD_NEW_MEAL.TRIGGER(snack)));
  act(() => void store.dispatch(failure));
  expect(isTold()).toBe(true);
});
