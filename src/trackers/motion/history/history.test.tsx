/*
 * Runs the history, the new entry form and the entry details together in one stack, against a fake
 * server and a fake clock. Each test opens the history, works it through the texts and labels on
 * the screen, and checks what is shown, sent or tracked. The server's answers can be replaced per
 * test, or changed after the first load. Time passes only through the clock's helpers, so late
 * answers and midnight are reached without waiting.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { type FakeResponse, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import {
  entryDetailsNavigationOptions,
  newEntryNavigationOptions,
} from '@/trackers/entry/entryNavigationOptions';
import { ENABLE_DISABLE_APPLE_HEALTH, ENABLE_DISABLE_GOOGLE_FIT } from '@/trackers/motion/actions';
import { fakeMotion, motionDashboard, motionLog } from '@/trackers/motion/fakeMotion';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { MotionEntries } from './MotionEntries';
import { MotionEntryDetails } from './MotionEntryDetails';
import { NewMotionEntry } from './NewMotionEntry';

// Navigates within the stack that the test renders. By default, `useNavigation` looks for a screen at its place in the
// whole app.
jest.mock('@/ui/navigation/useNavigation', () => ({
  // The real module is required inside the function because Jest hoists `jest.mock` above the
  // imports.
  useNavigation: () => jest.requireActual('@/ui/navigation/useNavigation').useNavigation(true),
}));

// A Thursday. Its week runs from Sunday, March 8, and today's midnight is less than nine hours
// away.
fakeClock('2026-03-12T15:20');

/**
 * The higher id comes first, so a test can tell sorting by id from keeping the given order.
 */
const challenges = [
  { id: 12, challenge: 'Walk', is_completed: true },
  { id: 3, challenge: 'Stairs', is_completed: false },
];
/**
 * Dates are sent as day-month-year: this is March 10, two days before the clock's today.
 */
const tuesday = motionLog(4300, { id: 10, log_date: '10-03-2026', notes: 'Rain', challenges });

/**
 * Renders the stack with the history on top and waits for its first loads. `more` is spread last,
 * so a test's answers replace the defaults.
 */
async function open({ days = [tuesday], goal = 4000, more = {} as Answers } = {}) {
  const answers: Answers = {
    'GET motion-log/': { data: { data: days } },
    'GET motion-log/graph/': { data: { data: days } },
    'GET motion-log/10/': { data: { data: days[0] } },
    'PATCH motion-log/10/challenge/3/': { data: { data: { daily_log: tuesday } } },
    'PATCH motion-log/10/challenge/12/': { data: { data: { daily_log: tuesday } } },
    ...more,
  };
  const dashboard = motionDashboard(undefined, { goal, challenges });
  const { store, requests } = fakeMotion({ isActive: true, answers, dashboard });
  const navigation = renderScreens(
    {
      [screens.MotionEntries]: MotionEntries,
      [screens.MotionNewEntry]: { screen: NewMotionEntry, options: newEntryNavigationOptions },
      [screens.MotionEntryDetails]: {
        screen: MotionEntryDetails,
        options: entryDetailsNavigationOptions,
      },
    },
    store,
  );
  await pass();
  // `answers` is the object the fake server was given, so a test can change an answer after
  // opening.
  return {
    store,
    answers,
    shown: () => navigation.getCurrentRoute()?.name,
    /** Leaves the history and opens it again, as with Android's back button and another press on the history's link. */
    reopen: () => act(() => navigation.dispatch(StackActions.replace(screens.MotionEntries))),
    // Leaves out the loads, so what remains is what the member's actions have changed.
    sent: () =>
      requests.filter(({ method }) => method !== 'GET').map(({ path, body }) => [path, body]),
  };
}

const button = (name: string) => screen.getByText(name);
/**
 * Works only with a single row, since `getByTestId` throws if several match. A test with two
 * entries presses a date instead.
 */
const openEntry = () => press(screen.getByTestId('motion-log-card-touchable'));
const field = () => screen.getByLabelText<HTMLInputElement>('Steps:');
const type = (text: string) => fireEvent.change(field(), { target: { value: text } });
const tick = (name: string) => press(screen.getByRole('checkbox', { name }));

/**
 * The goal is tracked as text, while the step counts are numbers. The latest entry is of March 10,
 * hence the 2 days.
 */
const reported = { habit: 'motion', enabled: true, habit_goal: '4000', days_since_entry: 2 };
const editOf = (total_logged: number) => [
  'motion-log/10/',
  { log_date: '10-03-2026', total_logged, notes: 'Rain' },
];

// With neither entries nor a goal, the period bar, the legend and the message about an empty
// period are all hidden. A goal alone brings back all three.
test.each([
  { goal: 0, isShown: false },
  { goal: 4000, isShown: true },
])('without entries and with a goal of $goal, a chart: $isShown', async ({ goal, isShown }) => {
  await open({ days: [], goal });
  for (const text of ['Week', 'GOAL', 'You have no entries at this time']) {
    expect(screen.queryByText(text) !== null).toBe(isShown);
  }
});

// A failed load leaves the list empty as well, so the two cases have to be told apart.
test("a list that fails to load doesn't say that there are no entries", async () => {
  await open({ more: { 'GET motion-log/': { status: 503 } } });
  expect(screen.getByText('Try again')).toBeTruthy();
  expect(screen.queryByText('You have no entries at this time')).toBeNull();
});

test("a week that didn't load is tried again, not left for the current one", async () => {
  let status = 503;
  const lastWeek = motionLog(900, { id: 9, log_date: '05-03-2026' });
  await open({
    more: {
      'GET motion-log/': ({ query }) => {
        // A request without a first day is for the whole history. The current week is empty, and
        // any other period fails until `status` is changed.
        if (query.days_from === undefined) return { data: { data: [lastWeek] } };
        return query.days_from === '08-03-2026'
          ? { data: { data: [] } }
          : { status, data: { data: [lastWeek] } };
      },
    },
  });
  await press(screen.getByLabelText('Previous period'));
  // The answer reads `status` at each request, so the retry succeeds. March 5 lies in the previous
  // week, so it is listed only if the retry kept that week.
  status = 200;
  await press(button('Try again'));
  expect(screen.queryByText('Mar 1 - Mar 7, 2026')).not.toBeNull();
  expect(screen.queryByText('Mar 5, 2026')).not.toBeNull();
});

test('a history that is opened again lists nothing of the period that was shown last', async () => {
  const list = { data: { data: [tuesday] } };
  let delayMs = 0;
  const history = await open({ more: { 'GET motion-log/': () => late(delayMs, list) } });
  expect(screen.queryByText('Mar 10, 2026')).not.toBeNull();
  // The reopened history now waits five seconds for its list, so anything it shows at once could
  // only be left from before.
  delayMs = 5000;
  history.reopen();
  await pass();
  expect(screen.queryByText('Mar 10, 2026')).toBeNull();
});

test('the newest dot tells its steps in every range', async () => {
  await open();
  expect(screen.getByText('Tuesday 3/10')).toBeTruthy();
  await press(button('Month'));
  // A month shows averages. With one entry, the average is that entry's own 4,300.
  expect(screen.getByText('4,300 avg')).toBeTruthy();
  // Changing the range counts as a view of the graph, not as another view of the history.
  expect(trackedData('all_entry_view')).toHaveLength(1);
  expect(trackedData('tracker_graph_view')).toMatchObject([
    { habit: 'motion', graph_view: 'month', goal_value: 4000 },
  ]);
});

test('an edit is sent with the ticks that have changed, the lower id first', async () => {
  const history = await open();
  await openEntry();
  // Two presses bring the goal back to its stored state, so there is nothing to save.
  await tick('Walk');
  await tick('Walk');
  await press(button('Save'));
  expect(history.sent()).toEqual([]);

  // Walk was stored as met and Stairs as not, so each press reverses one. Walk is pressed first
  // but sent last, because 3 comes before 12.
  await tick('Walk');
  await tick('Stairs');
  await press(button('Save'));
  expect(history.sent()).toEqual([
    editOf(4300),
    ['motion-log/10/challenge/3/', { is_completed: true }],
    ['motion-log/10/challenge/12/', { is_completed: false }],
  ]);
  expect(history.shown()).toBe(screens.MotionEntries);
  const ofDay = { ...reported, entry_date: '2026-03-10', motion_value: 4300 };
  expect(trackedData('view_entry')).toMatchObject([{ ...ofDay, screen_name: 'Motion Entries' }]);
  expect(trackedData('edit_entry')).toMatchObject([
    { ...ofDay, screen_name: 'Motion Entry Details', original_value: 4300 },
  ]);
});

test('a tick that was stored by a failed save can be taken back', async () => {
  // Only the entry's own request fails. The goal's request succeeds, so the tick is stored
  // although the save as a whole is refused and the form stays open.
  const history = await open({ more: { 'PATCH motion-log/10/': { status: 503 } } });
  await openEntry();
  await tick('Stairs');
  await press(button('Save'));
  await tick('Stairs');
  await press(button('Save'));
  // This equals the value at opening, so it is sent only if changes are measured against what the
  // first save stored.
  expect(history.sent().at(-1)).toEqual(['motion-log/10/challenge/3/', { is_completed: false }]);
});

test('a tick on a day without steps or a note can be saved', async () => {
  // Zero steps and an empty note must not count as a form that can't be submitted.
  const history = await open({ days: [{ ...tuesday, total_logged: 0, notes: '' }] });
  await openEntry();
  await tick('Stairs');
  await press(button('Save'));
  expect(history.sent()).toEqual([
    ['motion-log/10/', { log_date: '10-03-2026', total_logged: 0, notes: '' }],
    ['motion-log/10/challenge/3/', { is_completed: true }],
  ]);
});

test("an entry that can't be read keeps its note through an edit", async () => {
  // The form falls back to the list's row, which has the note. Otherwise the edit, which sends
  // day, steps and note together, would wipe it.
  const history = await open({ more: { 'GET motion-log/10/': { status: 503 } } });
  await openEntry();
  type('5000');
  await press(button('Save'));
  expect(history.sent()).toEqual([editOf(5000)]);
});

// In the first case the form is closed before the server has answered the save. In the second the
// save succeeds, but neither the list nor the entry can be loaded afterwards.
test.each<{ when: string; answerMs?: number; reload: FakeResponse }>([
  { when: 'while its change is on its way', answerMs: 3000, reload: 'no answer' },
  { when: 'after both loads have failed', reload: { status: 503 } },
])('an entry that is opened again $when begins with that change', async (row) => {
  const { answerMs = 0, reload } = row;
  const saved = { data: { data: { daily_log: tuesday } } };
  const history = await open({
    more: {
      'GET motion-log/10/': { status: 503 },
      'PATCH motion-log/10/': () => late(answerMs, saved),
    },
  });
  // Set only after the history has opened, so the first load still fills the list.
  history.answers['GET motion-log/'] = reload;
  await openEntry();
  type('5000');
  await press(button('Save'));
  if (answerMs) await press(screen.getByLabelText('Close'));
  expect(screen.getByTestId('motion-log-card-touchable').textContent).toContain('5,000');
  await openEntry();
  // Lets the first save finish before the second edit. In the other case this is 0.
  await pass(answerMs);
  fireEvent.change(screen.getByLabelText('Notes:'), { target: { value: 'Sun' } });
  await press(button('Save'));
  // The second edit must carry 5,000 steps; 4,300 would mean that it began with the old row.
  expect(history.sent()).toMatchObject([
    editOf(5000),
    ['motion-log/10/', { total_logged: 5000, notes: 'Sun' }],
  ]);
});

test('a row that is older than its entry does not undo the last edit', async () => {
  // The row still says 4,300 steps on March 10, while the loaded entry was moved to March 9 with
  // 9,000. Only the tick changes, so day and steps must come from the loaded entry.
  const edited = { ...tuesday, log_date: '09-03-2026', total_logged: 9000 };
  const history = await open({ more: { 'GET motion-log/10/': { data: { data: edited } } } });
  await openEntry();
  await tick('Stairs');
  await press(button('Save'));
  expect(history.sent()[0]?.[1]).toMatchObject({ log_date: '09-03-2026', total_logged: 9000 });
});

test('an entry can be closed while it loads', async () => {
  // Replaces the default answer, so the form isn't there yet when Close is pressed.
  const history = await open({ more: { 'GET motion-log/10/': undefined } });
  await openEntry();
  expect(screen.queryByLabelText('Steps:')).toBeNull();
  await press(screen.getByLabelText('Close'));
  expect(history.shown()).toBe(screens.MotionEntries);
});

test("an entry that answers after it was closed doesn't lend its note and goals to the next", async () => {
  const monday = motionLog(900, { id: 9, log_date: '09-03-2026', notes: 'Sun' });
  const history = await open({
    days: [tuesday, monday],
    more: {
      'GET motion-log/10/': () => late(5000, { data: { data: tuesday } }),
      'GET motion-log/9/': { status: 503 },
    },
  });
  // Closes Tuesday's entry before its answer, which arrives five seconds later, when no entry is
  // open.
  await press(button('Mar 10, 2026'));
  await press(screen.getByLabelText('Close'));
  await pass(5000);

  // Monday's entry fails to load and its row has no goals, so a checkbox here could only be
  // Tuesday's.
  await press(button('Mar 9, 2026'));
  expect(screen.queryByRole('checkbox')).toBeNull();
  type('950');
  await press(button('Save'));
  expect(history.sent()).toMatchObject([['motion-log/9/', { total_logged: 950, notes: 'Sun' }]]);
});

// Google Fit locks only today's steps, March 12, whereas Apple Health locks its own steps of any
// day. In the last row both signs are there, but nothing is connected, so the field stays open.
test.each([
  { connect: ENABLE_DISABLE_GOOGLE_FIT(true), day: 12, source: 'manual', isLocked: true },
  { connect: ENABLE_DISABLE_GOOGLE_FIT(true), day: 10, source: 'manual', isLocked: false },
  { connect: ENABLE_DISABLE_APPLE_HEALTH(true), day: 10, source: 'apple_health', isLocked: true },
  { connect: ENABLE_DISABLE_APPLE_HEALTH(false), day: 12, source: 'apple_health', isLocked: false },
])('$connect, $source steps of March $day are locked: $isLocked', async (entry) => {
  const { connect, day, source, isLocked } = entry;
  const history = await open({ days: [{ ...tuesday, log_date: `${day}-03-2026`, source }] });
  history.store.dispatch(connect);
  await openEntry();
  expect(field().readOnly).toBe(isLocked);
  // A locked entry can still be deleted.
  await press(button('Delete entry'));
  expect(history.sent().map(([path]) => path)).toEqual(['motion-log/10/']);
});

test("a new entry is sent with the profile's goals, unticked at first", async () => {
  const history = await open();
  // Opened and closed once without input, which is tracked as an abandoned entry with 0 steps.
  await press(button('Add new entry'));
  await press(screen.getByLabelText('Close'));
  await press(button('Add new entry'));
  type('12345');
  await tick('Stairs');
  await press(button('Save'));

  // Walk is completed in the profile but is sent as not met, because a new entry starts without
  // ticks.
  const ticks = [
    { id: 12, is_completed: false },
    { id: 3, is_completed: true },
  ];
  const day = { log_date: '12-03-2026', total_logged: 12_345 };
  expect(history.sent()).toMatchObject([
    ['motion-log/', { ...day, source: 'manual', challenges: ticks }],
  ]);
  const ofToday = { ...reported, screen_name: 'Motion New Entry', entry_date: '2026-03-12' };
  expect(trackedData('abandon_new_entry')).toMatchObject([{ ...ofToday, motion_value: 0 }]);
  expect(trackedData('save_new_entry')).toMatchObject([{ ...ofToday, motion_value: 12_345 }]);
});

test.each([{ isTickedAgain: false }, { isTickedAgain: true }])(
  'a new entry left open over midnight is sent with the ticks it shows: %j',
  async (row) => {
    const history = await open();
    await press(button('Add new entry'));
    type('12345');
    await tick('Stairs');
    // Nine hours from 15:20 lead to 00:20 the next day, past the reset.
    await pass(9 * 60 * 60_000);
    if (row.isTickedAgain) await tick('Stairs');
    const box = screen.getByRole<HTMLInputElement>('checkbox', { name: 'Stairs' });
    expect(box.getAttribute('aria-checked')).toBe(String(row.isTickedAgain));
    await press(button('Save'));
    // The box and the ticks to be sent are cleared separately. If only the box were, the first
    // case would send Stairs as met.
    expect(history.sent()).toMatchObject([
      ['motion-log/', { challenges: [{ id: 12 }, { id: 3, is_completed: row.isTickedAgain }] }],
    ]);
  },
);

test('an entry left open over midnight keeps no tick that it no longer shows', async () => {
  const history = await open();
  await openEntry();
  await tick('Stairs');
  await pass(9 * 60 * 60_000);
  await press(button('Save'));
  // The tick was cleared at midnight, which leaves the entry as it was stored, so Save has nothing
  // to send.
  expect(history.sent()).toEqual([]);
});
