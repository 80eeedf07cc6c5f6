/*
 * Runs the meal sagas and reducer against a fake server and checks requests, state, banners and
 * events. `start` builds the store with today's dashboard, if there is one, and with default
 * answers that a test can replace. `send` dispatches actions back to back, moves the clock by two
 * seconds and returns the requests of that span. Longer delays thus stay open until the next
 * `send`, which is how the tests look at the middle of a slow save. The blocks cover today's load,
 * adding, changing, the settings and the history.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { ENABLE_DISABLE_MEAL_NOTIFICATIONS } from '@/app/member/profile/actions';
import { sfmc } from '@/app/session/sfmc';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeRequest, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { USER_LOGOUT } from '@/core/store/listeners';
import { storeAccess } from '@/core/store/storeAccess';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';
import { fakeClock } from '@/ui/fakeClock';
import {
  ADD_NEW_MEAL,
  CHANGE_FIRST_MEAL_TIME,
  CHANGE_MEALS_GOAL,
  CHANGE_MEALS_INTERVAL,
  CREATE_MEALS_TRACKER,
  DELETE_MEAL_DAILY,
  EDIT_NEW_MEAL,
  ENABLE_DISABLE_MEAL_TRACKER,
  GET_MEAL_HISTORY_ENTRY,
  GET_NEW_MEAL_ENTRIES,
  GET_NEW_MEAL_TRACKER,
  REMOVE_NEW_MEAL,
  RESET_MEAL_LOGS,
} from './actions';
import type { MealDashboard } from './api';
import { getMealProfileCreated } from './deviceFlags';
import { fakeMeals, mealDashboard, mealLog } from './fakeMeals';
import { MealEntryType } from './mealTypes';
import {
  getMealGoalChoice,
  getMealHistoryEntryHasFailed,
  getMealHistoryEntryIsOfDay,
  getMealHistoryEntryMeals,
  getNewMealTrackerMealLogs,
  getUnsavedMealNote,
} from './selectors';

/**
 * The day on which the fake clock starts. Days and months are written with the day first, and a
 * month as its first day.
 */
const TODAY = '17-05-2024';
const MAY_5 = '05-05-2024';
const MAY = '01-05-2024';

const DASHBOARD = 'GET v2/meal-profile/dashboard/';
const MONTH = 'GET v2/meal-daily/';
const CREATE_DAY = 'POST v2/meal-daily/';
const READ_DAY = 'GET meal-log/daily/';
const PROFILE = 'PATCH v2/meal-profile/';

/**
 * The outer `data` is the response body, and the inner one the field in which the back end wraps
 * its content.
 */
const ok = (data: unknown) => ({ data: { data } });
const down = { status: 503 };
const gone = { status: 404 };

/**
 * In the requests below, today's record is 901 and its 08:00 log 800.
 */
const breakfast = mealDashboard([mealLog('08:00')]);
/**
 * The 09:00 log of this day is 900 in the requests. The goal of 5 tells this day apart from one
 * that uses the usual goal.
 */
const may5 = mealDashboard([mealLog('09:00')], { meal_daily_id: 505, meal_daily_goal: 5 });
/**
 * The zero is deliberate: `fats` must be sent, but stays out of the reported values, which read
 * "greens:3".
 */
const lunch = { types: [MealEntryType.Verdalo], greens: 3, fats: 0, log_time: '12:30:00' };
/**
 * What the day view adds to an action: the shown day, its record and its month.
 */
const fromDayView = { history: true, date: MAY_5, dailyId: 505, timeframe: MAY };

/**
 * Puts a request on one line with its query values, such as "GET v2/meal-profile/dashboard/
 * 17-05-2024".
 */
const summarise = ({ method, path, query }: FakeRequest) =>
  [method, path, ...Object.values(query)].join(' ');

/**
 * Without `today` the store starts before the dashboard is known, as right after the app's launch.
 */
function start(today?: MealDashboard, otherAnswers: Answers = {}) {
  const answers: Answers = {
    // A day other than these two gets no content, which the test of a day that can't be looked up
    // relies on.
    [DASHBOARD]: ({ query }) => ok({ [TODAY]: breakfast, [MAY_5]: may5 }[query.log_date ?? '']),
    [MONTH]: ok([{ id: 505, log_date: MAY_5, meals_logged: 2, goal: 5 }]),
    [CREATE_DAY]: ok({ id: 902, goal: 6, meals_logged: 0 }),
    ...otherAnswers,
  };
  const app = fakeMeals({ today, answers });
  return {
    ...app,
    answers,
    // A function, because the state has to be read anew after each change.
    held: () => app.store.getState().mealTracker,
    /** Dispatches the actions and returns the requests that they caused. */
    async send(...actions: UnknownAction[]) {
      // Empties the array in place. A test that took `requests` out of `start` keeps looking at
      // the same array, which now holds what follows.
      app.requests.length = 0;
      // There is no wait between the actions, so the second one meets the first while it is still
      // running.
      for (const action of actions) app.store.dispatch(action);
      // Long enough for the second that a removal in the history waits, and too short for an
      // answer that takes 3000 ms. A call without actions just lets two more seconds go by.
      await jest.advanceTimersByTimeAsync(2000);
      return app.requests.map(summarise);
    },
  };
}

/**
 * Months count from 0 here, so 4 is May. The date jumps to 00:05 on 18 May without running the
 * timers in between.
 */
const passMidnight = () => jest.setSystemTime(new Date(2024, 4, 18, 0, 5));

// Ten minutes before midnight, close to the change of day that some tests make.
fakeClock('2024-05-17T23:50');
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});
// The sign-out stops the retries: a failed load is retried for 43 seconds, and would send requests in a later test.
afterEach(() => void storeAccess.dispatch({ type: USER_LOGOUT }));

describe('today', () => {
  test.each([
    { member: 'new', answer: ok({}), flag: true },
    { member: 'known', answer: { status: 400 }, flag: null },
  ])('is loaded after the profile of a $member member was asked for', async ({ answer, flag }) => {
    // A refusal with 400 is what a member who already has a profile gets. Today must load in
    // either case, but the flag for a created profile is set for the new member alone.
    const { send, requests, held, banners } = start(undefined, { 'POST v2/meal-profile/': answer });
    await send(CREATE_MEALS_TRACKER());
    expect(requests[0]?.body).toEqual({
      goal: 6,
      meal_interval: 150,
      reset_time: '2023-05-01T00:00:00Z',
      opt_in: false,
    });
    expect(held()).toMatchObject({ newMealTracker: breakfast, newMealTrackerIsLoading: false });
    expect(getMealProfileCreated()).toBe(flag);
    // The 400 is an expected answer, so it must not show a banner.
    expect(banners).toEqual([]);
  });

  test('comes to a new member although her phone is full', async () => {
    // Makes the storing of the flag fail. The load of today comes after it and must not be stopped
    // by the error.
    jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(new Error('The storage is full'));
    const { send, held } = start();
    await send(CREATE_MEALS_TRACKER());
    expect(held()).toMatchObject({ newMealTracker: breakfast, newMealTrackerIsLoading: false });
  });

  // A server error, two bodies without a dashboard and one that isn't JSON. They must leave an
  // error in the state and the old dashboard in place.
  test.each([down, ok(null), ok({}), { data: '<html>' }])('outlasts the answer %j', async (bad) => {
    const { send, held, banners } = start(breakfast, { [DASHBOARD]: bad });
    await send(GET_NEW_MEAL_TRACKER.TRIGGER());
    expect(held()).toMatchObject({ newMealTracker: breakfast, error: expect.anything() });
    expect(banners).toEqual([]);
  });

  test('is asked for again after a reload that has failed, until it has come', async () => {
    const { send, answers, held, requests } = start(mealDashboard(), { [DASHBOARD]: down });
    await send(GET_NEW_MEAL_TRACKER.TRIGGER());
    // The server recovers after the first failure, so the next attempt succeeds without another
    // action.
    answers[DASHBOARD] = ok(breakfast);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(held().newMealTracker).toMatchObject(breakfast);
    // The failed request and one more: the retries end as soon as the dashboard has come.
    expect(requests).toHaveLength(2);
  });
});

// A log needs the id of its day's record. The cases differ in where the id comes from: the store,
// a new record, or, when creating is refused because there is one already, a read of the day.
describe('adding a meal', () => {
  test.each([
    { day: 'has a record', today: breakfast, sent: ['POST v2/meal-daily/901/logs/'] },
    { day: 'has none', today: mealDashboard(), sent: [CREATE_DAY, 'POST v2/meal-daily/902/logs/'] },
    {
      day: 'gets one whose id is a text',
      today: mealDashboard(),
      answers: { [CREATE_DAY]: ok({ id: 'd4f0-92' }) },
      sent: [CREATE_DAY, 'POST v2/meal-daily/d4f0-92/logs/'],
    },
    {
      day: 'got one meanwhile',
      today: mealDashboard(),
      answers: { [CREATE_DAY]: { status: 400 }, [READ_DAY]: ok({ id: 903 }) },
      sent: [CREATE_DAY, `${READ_DAY} ${TODAY}`, 'POST v2/meal-daily/903/logs/'],
    },
    {
      day: 'takes it without a word',
      today: breakfast,
      answers: { 'POST v2/meal-daily/901/logs/': { data: '' } },
      sent: ['POST v2/meal-daily/901/logs/'],
    },
  ])('from the tile when the day $day', async ({ today, answers, sent }) => {
    const { send, held } = start(today, answers);
    const callback = jest.fn();
    // The dashboard is read again at the end in all five cases, also after an empty response to
    // the log, which counts as success.
    expect(await send(ADD_NEW_MEAL.TRIGGER({ ...lunch, callback }))).toEqual([
      ...sent,
      `${DASHBOARD} ${TODAY}`,
    ]);
    expect(callback).toHaveBeenCalledTimes(1);
    expect(held()).toMatchObject({ loading: false, isShowErrorPopup: false });
    // A meal added without `history` causes no event here.
    expect(trackedEvents()).toEqual([]);
  });

  test('sends the meal and what the reminders need, and nothing else', async () => {
    jest.spyOn(sfmc, 'contactKey', 'get').mockReturnValue('003A');
    const { send, requests } = start(breakfast);
    // `timeframe` steers the reload and must not reach the body, while the zero in `lean_type`
    // must not be lost on the way.
    const meal = { ...lunch, condiments: 2, lean_type: 0, notes: '', timeframe: MAY };
    await send(ADD_NEW_MEAL.TRIGGER(meal));
    // Comparing the text also catches an additional field, and shows that Verdalo, whose value is
    // 0, survives in `types`.
    expect(JSON.stringify(requests[0]?.body)).toBe(
      '{"types":[0],"condiments":2,"greens":3,"fats":0,"notes":"","log_date":"17-05-2024",' +
        '"log_time":"12:30:00","opt_in":false,"contact_key":"003A","lean_type":0}',
    );
  });

  test('right after the start leaves the reminders on', async () => {
    const record = { is_imperial: true, meal_notifications_enabled: true };
    const { send, requests } = start(undefined, { 'GET user/': ok(record) });
    // The dashboard isn't there to tell whether the reminders are on, so the member's record is
    // read first. That makes the meal the second request.
    await send(ADD_NEW_MEAL.TRIGGER({ ...lunch, dailyId: 901 }));
    expect(requests[1]?.body).toMatchObject({ types: lunch.types, opt_in: true });
  });

  const add = ADD_NEW_MEAL.TRIGGER(lunch);
  const addToKnownDay = ADD_NEW_MEAL.TRIGGER({ ...lunch, dailyId: 901 });
  const switchOn = ENABLE_DISABLE_MEAL_NOTIFICATIONS.TRIGGER({ enable: true });
  // The switch falls before the save or into one of its waits. Its value must win in each case,
  // although the record that is still on its way says that the reminders are off.
  test.each([
    { when: 'before it', today: breakfast, actions: [switchOn, add] },
    { when: 'before it and before her record is in', actions: [switchOn, add] },
    { when: 'while its day is looked up', today: mealDashboard(), actions: [add, switchOn] },
    { when: 'while her record is read', actions: [addToKnownDay, switchOn] },
  ])('carries the reminders that were switched on $when', async ({ today, actions }) => {
    const record = { is_imperial: true, meal_notifications_enabled: false };
    const { store, requests } = start(today, {
      'GET user/': () => late(3000, ok(record)),
      // Holds up the creation of the day for 3 seconds, so the switch, one second after the save,
      // comes before the log is sent.
      [CREATE_DAY]: () => late(3000, ok({ id: 902 })),
    });
    for (const action of actions) {
      store.dispatch(action);
      // One second between the actions puts the second one inside a wait of 3 seconds.
      await jest.advanceTimersByTimeAsync(1000);
    }
    await jest.advanceTimersByTimeAsync(5000);
    // Looked up by path, because the number of requests before the meal differs between the cases.
    const meal = requests.find(({ path }) => path.endsWith('/logs/'));
    expect(meal?.body).toMatchObject({ opt_in: true });
  });

  test("doesn't wait for a member's record that is slow to come", async () => {
    const { send, requests } = start(undefined, { 'GET user/': () => late(60_000, down) });
    await send(ADD_NEW_MEAL.TRIGGER({ ...lunch, dailyId: 901 }));
    // With the two seconds of `send` this makes five, far less than the minute that the record
    // takes. The meal must have gone out by then, with the reminders off.
    await jest.advanceTimersByTimeAsync(3000);
    expect(requests[1]?.body).toMatchObject({ types: lunch.types, opt_in: false });
  });

  test("after midnight doesn't use yesterday's record", async () => {
    // The new day can't be loaded, so the store has nothing newer than yesterday's record 901.
    const { send, requests } = start(breakfast, { [DASHBOARD]: down });
    passMidnight();
    await send(RESET_MEAL_LOGS(), ADD_NEW_MEAL.TRIGGER(lunch));
    // A new record is created for 18 May, and the log goes there. Posting to 901 would put the
    // meal under the day before.
    expect(requests.slice(0, 2)).toMatchObject([
      { path: 'v2/meal-daily/', body: { log_date: '18-05-2024' } },
      { path: 'v2/meal-daily/902/logs/', body: { log_date: '18-05-2024' } },
    ]);
  });

  // The failure can hit either step of the save. The pop-up must show in both cases, and the
  // callback, which stands for success, must not run.
  test.each([
    { failing: 'the record', answers: { [CREATE_DAY]: down, [READ_DAY]: ok(null) } },
    { failing: 'the meal', answers: { 'POST v2/meal-daily/902/logs/': down } },
  ])('raises the pop-up when $failing fails', async ({ answers }) => {
    const { send, held } = start(mealDashboard(), answers);
    const callback = jest.fn();
    await send(ADD_NEW_MEAL.TRIGGER({ ...lunch, callback }));
    expect(held()).toMatchObject({ loading: false, isShowErrorPopup: true });
    expect(callback).not.toHaveBeenCalled();
  });

  // Another day with the same time and note. Loading it must not make the failed note look stored.
  const soupOnMay5 = mealDashboard([mealLog('12:30', { notes: 'Soup' })]);
  test.each([
    { failure: 'was refused', stored: [], kept: { meal: TODAY, notes: 'Soup' } },
    { failure: 'lost only its answer', stored: [mealLog('12:30', { notes: 'Soup' })] },
  ])(
    'that $failure shows what is stored, and keeps the note $kept.notes',
    async ({ stored, kept }) => {
      // Without a response it is open whether the meal was stored, so the dashboard that is read
      // afterwards decides.
      const { store, send, held } = start(breakfast, {
        'POST v2/meal-daily/901/logs/': 'no connection',
        [DASHBOARD]: ({ query }) =>
          ok(query.log_date === TODAY ? mealDashboard(stored) : soupOnMay5),
      });
      await send(ADD_NEW_MEAL.TRIGGER({ ...lunch, notes: 'Soup' }));
      // Reads 5 May, where a "Soup" is stored, to show that the note kept for today isn't dropped
      // because of it.
      await send(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: MAY_5 }));
      expect(held().newMealTracker.meal_logs).toEqual(stored);
      // A meal that isn't stored has no id, so its note is kept under its day. When the meal turns
      // out to be stored, nothing is kept.
      expect(getUnsavedMealNote(store.getState())).toEqual(kept);
    },
  );

  test('raises the pop-up anew for each failure in the line', async () => {
    const { store, send, held } = start(breakfast, { 'POST v2/meal-daily/901/logs/': down });
    const flags = [false];
    // Records changes and not states. The flag must fall between the two failures, otherwise the
    // second pop-up would not appear.
    store.subscribe(() => {
      if (held().isShowErrorPopup !== flags.at(-1)) flags.push(held().isShowErrorPopup);
    });
    await send(ADD_NEW_MEAL.TRIGGER(lunch), ADD_NEW_MEAL.TRIGGER(lunch));
    expect(flags).toEqual([false, true, false, true]);
  });

  test('waits for the one before it on a slow network, and both are stored', async () => {
    const { send, requests, held } = start(mealDashboard(), {
      // The record takes 1500 ms of the 2000 that `send` waits, so the first log goes out within
      // the first call.
      [CREATE_DAY]: () => late(1500, ok({ id: 902 })),
      [DASHBOARD]: 'no answer',
    });
    const storedTimes = () => requests.filter(({ path }) => path.endsWith('902/logs/'));
    await send(
      ADD_NEW_MEAL.TRIGGER(lunch),
      ADD_NEW_MEAL.TRIGGER({ ...lunch, log_time: '15:00:00' }),
    );
    // The second meal is still in line, hence one log and `loading` still true.
    expect(storedTimes()).toMatchObject([{ body: { log_time: '12:30:00' } }]);
    expect(held().loading).toBe(true);
    await send();
    // `send` has emptied the requests, so this finds the second meal alone. The dashboard that
    // doesn't answer must not keep it back for good.
    expect(storedTimes()).toMatchObject([{ body: { log_time: '15:00:00' } }]);
    expect(held().loading).toBe(false);
  });

  // In the history the meal's day and the shown day can differ. The record is looked up for the
  // meal's day, while the reloads concern the shown day and its month.
  test.each([
    {
      to: 'today',
      meal: { date: TODAY, log_date: TODAY, timeframe: '' },
      sent: [CREATE_DAY, 'POST v2/meal-daily/902/logs/'],
      reloads: [`${DASHBOARD} ${TODAY}`, MONTH, `${DASHBOARD} ${TODAY}`],
      event: { entry_date: '2024-05-17', meals_logged: '1/6' },
    },
    {
      to: 'another day than the shown one',
      meal: { date: MAY_5, log_date: TODAY, dailyId: 901, timeframe: MAY },
      sent: [`${DASHBOARD} ${MAY_5}`, 'POST v2/meal-daily/505/logs/'],
      reloads: [`${DASHBOARD} ${TODAY}`, `${MONTH} ${MAY}`],
      event: { entry_date: '2024-05-05', meals_logged: '2/6' },
    },
    {
      to: "a day that can't be looked up",
      meal: { date: '06-05-2024', log_date: MAY_5, dailyId: 505, timeframe: MAY },
      sent: [`${DASHBOARD} 06-05-2024`, CREATE_DAY, 'POST v2/meal-daily/902/logs/'],
      reloads: [`${DASHBOARD} ${MAY_5}`, `${MONTH} ${MAY}`],
      event: { entry_date: '2024-05-06', meals_logged: '1/6' },
    },
  ])('from the history to $to', async ({ meal, sent, reloads, event }) => {
    const { send } = start(breakfast);
    // In the second case `dailyId` 901 belongs to the shown day. The meal is for 5 May, so record
    // 505 has to be looked up and used.
    const add = ADD_NEW_MEAL.TRIGGER({ ...lunch, ...meal, history: true, viewType: 'history' });
    expect(await send(add)).toEqual([...sent, ...reloads]);
    const common = {
      auralis_status: 'non-auralis',
      screen_name: 'history',
      habit: 'meal',
      current_date: '2024-05-17',
      habit_goal: '6',
      meal_type: 'verdalo',
      consumable_values: 'greens:3',
      note_entry: 'false',
    };
    // The count includes the new meal: 5 May had one and reports 2, and a day whose record was
    // just created reports 1.
    expect(trackedEvents()).toEqual([['save_new_entry', { ...common, ...event }]]);
  });
});

describe('editing and removing', () => {
  const edit = EDIT_NEW_MEAL.TRIGGER({ ...lunch, id: 800 });
  const remove = REMOVE_NEW_MEAL.TRIGGER({ id: 800 });
  // The order after a change in the history: the shown day, its month, then today for the tile.
  const historyReloads = [`${DASHBOARD} ${MAY_5}`, `${MONTH} ${MAY}`, `${DASHBOARD} ${TODAY}`];

  test.each([
    { action: edit, sent: 'PATCH v2/meal-daily/901/logs/800/' },
    { action: remove, sent: 'DELETE v2/meal-daily/901/logs/800/' },
  ])('from the tile: $sent', async ({ action, sent }) => {
    // The action has just the id of the log. The record 901 comes from the dashboard in the store.
    expect(await start(breakfast).send(action)).toEqual([sent, `${DASHBOARD} ${TODAY}`]);
  });

  // After midnight the store may hold the old day or the new one. In neither case is it certain
  // that its record belongs to the meal, and a request to 505 would address another day's record.
  test.each([
    { holds: 'yesterday', dashboard: { ...breakfast, log_date: TODAY } },
    { holds: 'the new day', dashboard: { ...may5, log_date: '18-05-2024' } },
  ])('sends nothing for a meal of last night while the store holds $holds', async (given) => {
    const { send, held, banners } = start(given.dashboard);
    passMidnight();
    expect(await send(edit, remove)).toEqual([]);
    // Two refused actions, but one banner. The pop-up is raised as well, and loading has ended.
    expect(banners).toEqual([ERROR_NETWORK]);
    expect(held()).toMatchObject({ loading: false, isShowErrorPopup: true });
  });

  test('a removed meal leaves the tile before the day has been read again', async () => {
    // No dashboard arrives, so the list can be empty only because the removal itself took the log
    // out.
    const { send, held } = start(breakfast, { [DASHBOARD]: 'no answer' });
    await send(remove);
    expect(held()).toMatchObject({ loading: false, newMealTracker: { meal_logs: [] } });
  });

  test('an edit waits for the slow one before it', async () => {
    const PATCH = 'PATCH v2/meal-daily/901/logs/800/';
    const { send } = start(breakfast, {
      [PATCH]: () => late(3000, ok({})),
    });
    // Two seconds in, the first edit still has one to go, so a single request is out. The second
    // follows in the next span.
    expect(await send(edit, edit)).toEqual([PATCH]);
    expect(await send()).toContain(PATCH);
  });

  // Names the record and the day, so that a test can also move the meal to another day.
  const noted = (notes: string, date = TODAY) =>
    EDIT_NEW_MEAL.TRIGGER({ ...lunch, id: 800, date, dailyId: 901, notes });
  // The keys of `answers` are notes: each is saved in turn and gets the answer beside it. `shown`
  // lists the notes that should then be left on the day.
  const changes: { change: string; answers: Answers; date?: string; shown: string[] }[] = [
    { change: 'that is on its way', answers: { Bar: 'no answer' }, shown: ['Bar'] },
    { change: 'that is stored', answers: { Bar: ok({}) }, shown: ['Bar'] },
    { change: 'that is refused', answers: { Bar: down }, shown: [''] },
    { change: 'before a refused one', answers: { Bar: ok({}), Soup: down }, shown: ['Bar'] },
    { change: 'to another day', answers: { Bar: ok({}) }, date: MAY_5, shown: [] },
  ];
  test.each(changes)(
    'a change $change: without a reload both days show $shown',
    async ({ answers, date, shown }) => {
      const { store, send, ...app } = start(breakfast);
      // Puts today into the history as well. The tile and the history hold their own copies, and a
      // change must reach both.
      await send(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: TODAY }));
      // With the dashboard down, the notes must come from the pending and stored changes. A
      // refused "Soup" thus falls back to the stored "Bar" and not to the note before it.
      app.answers[DASHBOARD] = down;
      for (const [notes, answer] of Object.entries(answers)) {
        app.answers['PATCH v2/meal-daily/901/logs/800/'] = answer;
        await send(noted(notes, date));
      }
      for (const getMeals of [getNewMealTrackerMealLogs, getMealHistoryEntryMeals]) {
        expect(getMeals(store.getState()).map(({ notes }) => notes)).toEqual(shown);
      }
    },
  );

  test('a day that the history read before a change was stored is read again', async () => {
    // Stands for the meal on the server: the change writes to it, and the dashboard is built from
    // it at the moment of each request.
    const server = { notes: '' };
    const { store, send } = start(breakfast, {
      [DASHBOARD]: () => late(1000, ok(mealDashboard([mealLog('08:00', server)]))),
      'PATCH v2/meal-daily/901/logs/800/': () => ok(Object.assign(server, { notes: 'Bar' })),
    });
    // The day is asked for first and answered a second later with the old note, by which time the
    // change is stored. A second read has to bring "Bar".
    await send(GET_MEAL_HISTORY_ENTRY.TRIGGER({ date: TODAY }), noted('Bar'));
    expect(getMealHistoryEntryMeals(store.getState())).toMatchObject([{ notes: 'Bar' }]);
  });

  test('a note that failed with an edit is forgotten once the meal is saved with another', async () => {
    const { store, send, answers } = start(breakfast, {
      'PATCH v2/meal-daily/901/logs/800/': down,
    });
    // The note is kept under the id of the meal, 800, so a later save of the same meal can replace
    // or clear it.
    const saveWith = (notes: string) => send(EDIT_NEW_MEAL.TRIGGER({ ...lunch, id: 800, notes }));
    await saveWith('Bar');
    expect(getUnsavedMealNote(store.getState())).toEqual({ meal: 800, notes: 'Bar' });
    answers['PATCH v2/meal-daily/901/logs/800/'] = ok({});
    // A different note is saved on purpose: success must clear the kept one even though the texts
    // don't match.
    await saveWith('Soup');
    expect(getUnsavedMealNote(store.getState())).toBeUndefined();
  });

  test('an edit in the history is reported with the count of the reloaded month', async () => {
    const { send } = start(breakfast);
    const was = { original_value: 'zestlet', original_time: '09:00:00' };
    // `was` holds what the meal was before the edit and has to arrive unchanged in the event.
    const meal = { ...lunch, ...fromDayView, ...was, id: 900, log_date: MAY_5, notes: 'late' };
    expect(await send(EDIT_NEW_MEAL.TRIGGER({ ...meal, viewType: 'day_view_list' }))).toEqual([
      'PATCH v2/meal-daily/505/logs/900/',
      ...historyReloads,
    ]);
    // The month's list says 2 meals of 5, while the dashboard of that day has a single log. A
    // count of 2/5 therefore proves that the list was used.
    expect(trackedEvents()).toMatchObject([
      [
        'edit_entry',
        {
          ...was,
          meals_logged: '2/5',
          note_entry: 'true',
          historical_view_type: 'day_view_list',
          meal_time: '12:30:00 GMT',
        },
      ],
    ]);
  });

  test('the month is stored although the meal has moved out of it', async () => {
    const { send, held } = start(breakfast);
    // The meal moves to 30 April while the shown month is May. The list of May has no such day, so
    // no event is sent, but its entries must still be stored.
    await send(EDIT_NEW_MEAL.TRIGGER({ ...lunch, ...fromDayView, id: 900, date: '30-04-2024' }));
    expect(held().mealEntries).toMatchObject({ isLoading: false, entries: [{ id: 505 }] });
    expect(trackedEvents()).toEqual([]);
  });

  test.each([
    { server: 'obeys', answer: { status: 204 }, isRemoved: true },
    { server: 'has obeyed before', answer: gone, isRemoved: true },
    { server: 'is down', answer: down, isRemoved: false },
  ])('a removal waits a second, and the server $server', async ({ answer, isRemoved }) => {
    const DELETE = 'DELETE v2/meal-daily/505/logs/900/';
    // A 404 means that the log is already gone, so it counts as a success like the 204.
    const { store, send, requests, held, passed, banners } = start(breakfast, { [DELETE]: answer });
    store.dispatch(REMOVE_NEW_MEAL.TRIGGER({ ...fromDayView, id: 900 }));
    // One millisecond before the wait ends: nothing has been sent, but `loading` is already true.
    await jest.advanceTimersByTimeAsync(999);
    expect([requests, held().loading]).toEqual([[], true]);

    // Sorted on both sides, so the order of the deletion and the reloads is left open here.
    expect((await send()).sort()).toEqual([DELETE, ...historyReloads].sort());
    expect(requests[0]?.body).toEqual({ opt_in: false });
    // A success is announced with its own action, a failure with the error pop-up, and neither
    // with a banner.
    expect(passed.includes(REMOVE_NEW_MEAL.POP_UP_TRIGGERED.type)).toBe(isRemoved);
    expect(held()).toMatchObject({ loading: false, isShowErrorPopup: !isRemoved });
    expect(banners).toEqual([]);
  });
});

describe('settings', () => {
  // One row for each setting. `stored` is given where the server keeps another form than was sent:
  // the first meal time goes out with a date and comes back as "19:05:00".
  const changes = [
    {
      action: ENABLE_DISABLE_MEAL_TRACKER.TRIGGER(false),
      request: 'PATCH meal-profile/41/',
      body: { is_active: false },
    },
    { action: CHANGE_MEALS_GOAL.TRIGGER(4), request: PROFILE, body: { goal: 4 } },
    { action: CHANGE_MEALS_INTERVAL.TRIGGER(180), request: PROFILE, body: { meal_interval: 180 } },
    {
      action: CHANGE_FIRST_MEAL_TIME.TRIGGER('19:05:00'),
      request: PROFILE,
      body: { first_meal_time: '2024-05-17T19:05:00Z' },
      stored: { first_meal_time: '19:05:00' },
    },
  ];

  test.each(changes)('$body is sent and changes nothing else', async (change) => {
    const { action, request, body, stored = body } = change;
    // The response also has a foreign id and empty logs, which must not get into the dashboard.
    // The goal of 4 would give away a reload in the rows that change something else.
    const { send, requests, held } = start(breakfast, {
      [request]: ok({ ...stored, id: 7, meal_logs: null }),
      [DASHBOARD]: ok({ ...breakfast, goal: 4 }),
    });
    await send(action);
    expect(requests[0]?.body).toEqual({ ...body, opt_in: false });
    expect(held().newMealTracker).toEqual({ ...breakfast, ...stored, log_date: TODAY });
  });

  test.each(changes)('$body that fails is told, and shows what is stored', async (change) => {
    const { action, request, body, stored = body } = change;
    // The connection broke, so the change may have arrived. The dashboard has it, and the store
    // must follow the dashboard instead of going back to the old value.
    const { send, held, banners } = start(breakfast, {
      [request]: 'no connection',
      [DASHBOARD]: ok({ ...breakfast, ...stored }),
    });
    await send(action);
    expect(held().newMealTracker).toEqual({ ...breakfast, ...stored, log_date: TODAY });
    expect(banners).toContain(ERROR_NETWORK);
  });

  test.each(changes)('$body waits for the slow change before it', async ({ action, request }) => {
    const { send } = start(breakfast, { [request]: () => late(3000, ok({})) });
    // The change takes 3 seconds, so the same one sent again has to wait beyond this span.
    expect(await send(action, action)).toEqual([request]);
    expect(await send()).toContain(request);
  });

  test('of two goals the last one shows until both are stored, then that of the dashboard', async () => {
    // The response has no goal. Once the changes are through, the dashboard's own goal must be
    // shown again.
    const { store, send } = start(breakfast, { [PROFILE]: () => late(3000, ok({})) });
    const shown = () => getMealGoalChoice(store.getState());
    // The changes run one after the other, 7 until 3 s and 4 until 6 s. The next check is at 4 s,
    // when the first is stored and the second still on its way.
    await send(CHANGE_MEALS_GOAL.TRIGGER(7), CHANGE_MEALS_GOAL.TRIGGER(4));
    await send();
    expect(shown()).toBe(4);
    // Reaches 6 s, when the second change is stored too and the choice no longer covers the
    // dashboard.
    await send();
    expect(shown()).toBe(breakfast.goal);
  });

  test('a slow dashboard does not undo the change that overtook it', async () => {
    const server = { meal_interval: 150 };
    const { send, held } = start(breakfast, {
      // The response is put together when the request comes in, so it has the interval of 150
      // although it arrives after the change to 180.
      [DASHBOARD]: () => late(1000, ok({ ...breakfast, ...server })),
      [PROFILE]: () => ok(Object.assign(server, { meal_interval: 180 })),
    });
    await send(GET_NEW_MEAL_TRACKER.TRIGGER(), CHANGE_MEALS_INTERVAL.TRIGGER(180));
    expect(held().newMealTracker.meal_interval).toBe(180);
  });

  test('the switch sends nothing before the profile is known', async () => {
    const { send, banners } = start();
    // The path of this request needs the id of the profile, 41 in the test above, and the store
    // doesn't have it yet.
    expect(await send(ENABLE_DISABLE_MEAL_TRACKER.TRIGGER(false))).toEqual([]);
    expect(banners).toEqual([ERROR_NETWORK]);
  });
});

describe('the history', () => {
  // With a `viewType`, as when a member opens the day, so a successful load is tracked.
  const open = (date: string) =>
    GET_MEAL_HISTORY_ENTRY.TRIGGER({ date, viewType: 'day_view_calendar' });
  // Takes the date with the year first, unlike `open`.
  const deleteDay = (date: string) => DELETE_MEAL_DAILY.TRIGGER({ timeframe: MAY, date });

  test('keeps its month through a failed load', async () => {
    const { send, answers, held, banners } = start();
    await send(GET_NEW_MEAL_ENTRIES.TRIGGER(undefined));
    answers[MONTH] = down;
    // Fails after a first load has filled the list. The entries stay, loading ends, and the banner
    // tells of the failure.
    await send(GET_NEW_MEAL_ENTRIES.TRIGGER({ timeframe: MAY }));
    expect(held().mealEntries).toMatchObject({ isLoading: false, entries: [{ id: 505 }] });
    expect(banners).toContain(ERROR_NETWORK);
  });

  test('a day without a goal takes the usual one, and its month loads', async () => {
    // The goal of 4 belongs to the profile. It must replace the missing goal of the listed day.
    const { send, held } = start(mealDashboard([], { goal: 4 }), {
      [MONTH]: ok([{ id: 505, log_date: MAY_5, meals_logged: 2, goal: null }]),
    });
    await send(GET_NEW_MEAL_ENTRIES.TRIGGER(undefined));
    expect(held().mealEntries.entries).toMatchObject([{ id: 505, goal: 4 }]);
  });

  test("a day that failed to load isn't taken for the one before it, nor deleted in its place", async () => {
    const { store, send, answers, banners } = start();
    // Asks the store about a given day, since the day that it holds and the day that failed can be
    // two different ones.
    const standing = (day: string) => ({
      isHeld: getMealHistoryEntryIsOfDay(store.getState(), day),
      hasFailed: getMealHistoryEntryHasFailed(store.getState(), day),
    });
    await send(open(MAY_5));
    answers[DASHBOARD] = down;
    // The load fails, so 5 May stays in the store and the failure is noted for today. It adds no
    // view, which leaves one event.
    await send(open(TODAY));
    expect(standing(MAY_5)).toEqual({ isHeld: true, hasFailed: false });
    expect(standing(TODAY)).toEqual({ isHeld: false, hasFailed: true });
    expect(trackedEvents()).toMatchObject([
      ['view_entry', { entry_date: '2024-05-05', meals_logged: '1/5', habit_goal: '5' }],
    ]);

    // The store's record is 505 of 5 May. Deleting today with that id would remove the wrong day,
    // so no request may go out.
    expect(await send(deleteDay('2024-05-17'))).toEqual([]);
    expect(banners).toEqual([ERROR_NETWORK]);
  });

  // `stored` is what the server has after a deletion that wasn't confirmed. It is left out where
  // the deletion is confirmed, and the day then isn't read again.
  test.each([
    { server: 'obeys', answer: { status: 204 }, left: [] },
    { server: 'has obeyed before', answer: gone, left: [] },
    { server: 'refuses', answer: down, stored: may5, left: may5.meal_logs },
    {
      server: 'obeys, and its answer is lost',
      answer: 'no connection' as const,
      stored: {},
      left: [],
    },
  ])('deleting a past day when the server $server', async ({ answer, stored, left }) => {
    const DELETE = 'DELETE v2/meal-daily/505/';
    const { send, answers, held, banners } = start(breakfast, { [DELETE]: answer });
    await send(open(MAY_5));
    // Changed after the day was opened, so it affects just the reload that follows the deletion.
    answers[DASHBOARD] = ok({ ...mealDashboard(), ...stored });
    // An empty object counts as true, so the case with the lost response also expects the reload
    // and the banner, although nothing is left of the day.
    expect(await send(deleteDay('2024-05-05'))).toEqual([
      DELETE,
      ...(stored ? [`${DASHBOARD} ${MAY_5}`] : []),
      `${MONTH} ${MAY}`,
    ]);
    expect(held().historyEntry).toMatchObject({ isLoading: false, data: { meal_logs: left } });
    expect(banners).toEqual(stored ? [ERROR_NETWORK] : []);
  });

  test('a slow deletion leaves the day that was opened meanwhile', async () => {
    const { send, held } = start(breakfast, {
      'DELETE v2/meal-daily/505/': () => late(500, {}),
    });
    await send(open(MAY_5));
    // Today is opened while the deletion of 505 takes its 500 ms. The completion names that
    // record, so today's record 901 must stay.
    await send(deleteDay('2024-05-05'), open(TODAY));
    expect(held().historyEntry.data).toMatchObject(breakfast);
  });

  test('a slow deletion of today counts although another day is deleted after it', async () => {
    const { send, answers, held } = start(breakfast, {
      'DELETE v2/meal-daily/901/': () => late(5000, {}),
    });
    await send(open(TODAY));
    await send(deleteDay('2024-05-17'), open(MAY_5));
    await send(deleteDay('2024-05-05'));
    // From here on the server has no meals for today. The tile must show that, although today's
    // deletion was not the last to be started.
    answers[DASHBOARD] = ok(mealDashboard());
    await send();
    expect(held().newMealTracker.meal_logs).toEqual([]);
  });

  test('after today was deleted the next meal begins a new record, even without a reload', async () => {
    const { send, answers } = start(breakfast);
    await send(open(TODAY));
    // The reload fails, so the store itself must forget record 901 when the deletion completes.
    // The next meal would otherwise be sent to a deleted record instead of a new one, 902.
    answers[DASHBOARD] = down;
    expect(await send(deleteDay('2024-05-17'))).toContain(`${DASHBOARD} ${TODAY}`);
    expect(await send(ADD_NEW_MEAL.TRIGGER(lunch))).toContain('POST v2/meal-daily/902/logs/');
  });
});
