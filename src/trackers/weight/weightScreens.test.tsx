/*
 * Mounts the weight log and its settings screen on a fake server and checks what the member sees,
 * which requests go out and what the phone's storage keeps. `open` builds the app with default
 * answers that a test may replace, and `openSettings` continues from it with an emptied request
 * list. Time is fake, so a test lets it run through `pass`, `press` or `run` before it looks at
 * the outcome of a load. Navigation is mocked: tests take callbacks meant for another screen out
 * of `mockNavigate`, and imitate leaving by calling the last listener.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { type FakeResponse, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import type { EntryDetailsParams, NewEntryParams } from '@/trackers/entry/entryParams';
import { ENABLE_DISABLE_APPLE_HEALTH } from '@/trackers/motion/actions';
import { WeightLog } from '@/trackers/weight/log/WeightLog';
import { WeightLogSettings } from '@/trackers/weight/settings/WeightLogSettings';
import type { WeightSettingsParams } from '@/trackers/weight/settings/WeightSettingsParams';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderInFocus } from '@/ui/navigation/renderInFocus';
import { screens } from '@/ui/navigation/screens';
import {
  ENABLE_DISABLE_WEIGHT_GOAL,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_RANGE_ENTRIES,
} from './actions';
import type { WeightEntry } from './api';
import {
  getStartingWeightFromStorage,
  getWeightGoalIsActiveFromStorage,
  getWeightGoalMessageWasShowedFromStorage,
  setStartingWeightToStorage,
  setWeightGoalMessageIsActiveToStorage,
} from './deviceFlags';
import { fakeWeights, weightEntry, weightGoal } from './fakeWeights';
import type { WeightGoal } from './profileAPI';

/**
 * Jest hoists the `jest.mock` call below above the imports. That works because `useNavigation`
 * reads these two constants only when a screen calls it, and by then they are set.
 */
const mockNavigate = jest.fn();
/**
 * The event name is ignored. Tests call the listener registered last by hand, through
 * `mock.lastCall`, to tell the log that the member is leaving it.
 */
const mockAddListener = jest.fn((_event: string, _listener: () => void) => ({ remove() {} }));
jest.mock('@/ui/navigation/useNavigation', () => ({
  useNavigation: () => ({ navigate: mockNavigate, addListener: mockAddListener }),
}));

fakeClock('2026-03-12T10:00');
beforeEach(() => {
  // `lastCall` must come from the running test, or a helper could return the callbacks of a screen
  // from an earlier one.
  mockNavigate.mockClear();
});

/**
 * The block body drops what `action` returns. Otherwise a handler that returns a promise would
 * turn `act` into its asynchronous form, which has to be awaited.
 */
const run = async (action: () => void) => {
  act(() => {
    action();
  });
  await pass();
};

const profile = {
  id: 1,
  is_imperial: true,
  height_imperial: 65,
  height_metric: 165,
  starting_weight_imperial: null,
  starting_weight_metric: null,
};
/**
 * Newest first. The mean is 153.5, which the chart's label is expected to give as 154, and the
 * older entry's 155 is what the settings show as the first weight.
 */
const entries = [weightEntry('2026-03-11', 152), weightEntry('2026-03-10', 155)];
const graph = {
  data: { data: { healthy_weight_range: [120, 160], weight_goal: 0, weight_logs: entries } },
};

/** Renders a screen with the real reducers and sagas, for a member who weighs 152 pounds. */
async function open(element: ReactElement | null, goal: WeightGoal, answers: Answers = {}) {
  // `...answers` stands last, so a test's answer replaces the default for the same method and path
  // and leaves the others in place.
  const app = fakeWeights({
    answers: {
      'GET weight-logs/': { data: { data: entries } },
      'GET weight-goal/': { data: { data: goal } },
      'GET weight-profile/': { data: { data: profile } },
      'GET v2/weight-logs/graph/': graph,
      'POST weight-goal/': { data: { data: weightGoal(140.5) } },
      'PATCH weight-goal/': { data: { data: weightGoal(140.5) } },
      'PATCH weight-profile/': { data: { data: { ...profile, starting_weight_imperial: 182.4 } } },
      ...answers,
    },
  });
  const { rerender } = renderInFocus(element, app.store);
  await pass();
  // `show` swaps the element while the store lives on. Tests use `show(null)` to unmount a screen
  // and a second `show` to mount it afresh on the state that was left behind.
  return { ...app, show: rerender };
}

const log = (params = {}) => <WeightLog route={{ params }} />;
const congratulation = () => screen.queryByText(/Nice job/) !== null;

/** Presses the button for a new entry, or the newest entry, and returns the parameters that its screen would get. */
async function openNewEntry(): Promise<NewEntryParams> {
  await press(screen.getByTestId('add-new-weight-entry'));
  // The second argument of `navigate` holds the route parameters, with the callbacks that the log
  // gives to the entry screen.
  return mockNavigate.mock.lastCall?.[1];
}
async function openNewestEntry(): Promise<EntryDetailsParams<WeightEntry>> {
  await press(screen.getAllByTestId('weight-log-card-touchable')[0] as HTMLElement);
  return mockNavigate.mock.lastCall?.[1];
}

// Rows with a failing server use 150, which would reach the goal, so only the failure can keep the
// congratulation away. In kilograms, 70 is about 154.3 pounds and misses the goal, while 68 is
// about 149.9 and reaches it.
test.each([
  { weight: 151, isReached: false },
  // For a new entry, only whole pounds count: 150.9 reaches the goal.
  { weight: 150.9, isReached: true },
  { weight: 150.9, isEdit: true, isReached: false },
  { weight: 150, isEdit: true, isReached: true },
  { weight: 150, server: { status: 503 }, isReached: false },
  { weight: 150, isEdit: true, server: { status: 400 }, isReached: false },
  { weight: 70, isMetric: true, isReached: false },
  { weight: 68, isMetric: true, isReached: true },
])('a goal of 150 pounds and $weight: $isReached', async ({ weight, isReached, ...how }) => {
  const server = how.server ?? { data: {} };
  // The edited entry is the newest one, of 2026-03-11, hence the 20260311 in the path. Both paths
  // get the same answer, so a row needs to name it once.
  const answers = { 'POST weight-logs/': server, 'PATCH weight-logs/20260311/': server };
  const { store } = await open(log(), weightGoal(150), answers);
  const date = 'Thu Mar 12 2026 10:00:00 GMT-0500';
  // Both sets of callbacks are taken before the units change below. The metric rows therefore need
  // the units as they are on saving: a 70 still read as pounds would lie under 150 and count as
  // reached.
  const newEntry = await openNewEntry();
  const newest = await openNewestEntry();

  // The member may change units while the entry form is open: it has a link to them.
  if (how.isMetric) {
    const units = { is_imperial: false } as TrackerUser;
    await run(() => store.dispatch(GET_UNITS_SETTINGS.COMPLETED(units)));
  }
  const edit = { id: newest.entryDetails.id, entryDetails: newest.entryDetails };
  await run(() => {
    if (how.isEdit) newest.handleEditPress({ ...edit, date, value: weight });
    else newEntry.handleNewEntry({ date, value: weight });
  });

  expect(congratulation()).toBe(isReached);
  // The flag isn't written until a congratulation shows, so the storage gives null here and not
  // false.
  expect(getWeightGoalMessageWasShowedFromStorage()).toBe(isReached || null);
});

test('the congratulation comes once for a goal and goes at midnight', async () => {
  await open(log(), weightGoal(150));
  const { handleNewEntry } = await openNewEntry();
  const date = 'Thu Mar 12 2026 10:00:00 GMT-0500';
  await run(() => handleNewEntry({ date, value: 149 }));
  expect(congratulation()).toBe(true);

  // From 10:00, 14 hours lead exactly to midnight.
  await pass(14 * 60 * 60 * 1000);
  expect(congratulation()).toBe(false);
  // 148 is below the goal as well, so only the memory of the first congratulation can hold back a
  // second.
  await run(() => handleNewEntry({ date, value: 148 }));
  expect(congratulation()).toBe(false);
});

test('the arrows and the tabs lead chart and list through the periods', async () => {
  // This entry makes the history reach back beyond 2025, the earliest period that the test opens.
  const oldEntry = weightEntry('2024-12-30', 190);
  const { requests } = await open(log({ isClickedByTile: true }), weightGoal(0), {
    'GET weight-logs/': { data: { data: [...entries, oldEntry] } },
  });
  expect(screen.queryByLabelText('Next period')).toBeNull();
  // Emptying the array in place keeps it the one that the fake server adds to; the loads of the
  // first render drop out of the comparison below.
  requests.length = 0;

  const earlier = screen.getByLabelText('Previous period');
  // The second click follows before any time passes and must not count: the log goes from March to
  // February, not to January.
  fireEvent.click(earlier);
  fireEvent.click(earlier);
  await pass();
  expect(screen.getByText('February 2026')).toBeTruthy();
  // Month is already chosen, so this click may cause neither a request nor an event. The exact
  // lists below would show one.
  fireEvent.click(screen.getByText('Month'));
  fireEvent.click(screen.getByText('Year'));
  await pass();
  expect(screen.getByText('2026')).toBeTruthy();

  // The chart sends requests of its own, so they are filtered out by path. What remains has to be
  // one request for each new period, with days written as day-month-year.
  const days = requests.map(({ path, query }) => [path, query.days_from, query.days_to]);
  expect(days.filter(([path]) => path === 'weight-logs/')).toEqual([
    ['weight-logs/', '01-02-2026', '28-02-2026'],
    ['weight-logs/', '01-01-2026', '31-12-2026'],
  ]);
  expect(trackedData('tracker_graph_view')).toEqual([
    expect.objectContaining({
      graph_view: 'month',
      original_value: ['march', '2026'],
      set_value: ['february', '2026'],
      goal_value: '',
    }),
    expect.objectContaining({ graph_view: 'year', original_value: '2025', set_value: null }),
  ]);

  await press(screen.getByLabelText('Previous period'));
  expect(screen.getByText('2025')).toBeTruthy();
  await press(screen.getByLabelText('Next period'));
  expect(screen.getByText('2026')).toBeTruthy();
});

test('a month that ends while it is shown makes room for the next', async () => {
  const { store, requests } = await open(log(), weightGoal(0));
  requests.length = 0;
  // This moves the date without running any timers, so the log learns of the new month only when
  // something makes it look again.
  jest.setSystemTime(new Date('2026-04-01T15:00'));
  // Loading the goal again stands for any change that reaches the log after the month has ended.
  // It accounts for the first request in the list below.
  await run(() => store.dispatch(GET_WEIGHT_GOAL.TRIGGER()));
  expect(screen.getByText('April 2026')).toBeTruthy();
  const asked = requests.map(({ path, query }) => [path, query.days_from]);
  // The chart reaches further back than the list: it starts on 21 March, 11 days before 1 April.
  // The goal's request has no range, hence `undefined`.
  expect(asked).toEqual([
    ['weight-goal/', undefined],
    ['weight-logs/', '01-04-2026'],
    ['v2/weight-logs/graph/', '21-03-2026'],
  ]);
});

test('a log that was left at a year opens with the current month, with Apple Health too', async () => {
  const { store, show } = await open(log(), weightGoal(0));
  await run(() => store.dispatch(ENABLE_DISABLE_APPLE_HEALTH(true)));
  await press(screen.getByText('Year'));
  expect(screen.getByText('2026')).toBeTruthy();
  // The listener has to run while the log is still mounted; `show(null)` then removes it.
  await run(() => mockAddListener.mock.lastCall?.[1]());
  show(null);
  show(log());
  // There is no `pass` after the last `show`, so the month has to be right from the first frame,
  // not after a correction.
  expect(screen.getByText('March 2026')).toBeTruthy();
});

test('a log opens with the chart that My Journey has loaded, and keeps it while it loads its own', async () => {
  let isSilent = false;
  // Nothing is mounted yet. The answers are functions, so they look at `isSilent` on each request
  // and can fall silent halfway through the test.
  const { store, show } = await open(null, weightGoal(0), {
    'GET weight-logs/': () => (isSilent ? 'no answer' : { data: { data: entries } }),
    'GET v2/weight-logs/graph/': () => (isSilent ? 'no answer' : graph),
  });
  // These two loads stand for those of another screen, and leave their results in the store before
  // the log is mounted for the first time.
  store.dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
  store.dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
  await pass();

  // Without actions, the log stays as in its first frame, before its loads start.
  const dispatch = jest.spyOn(store, 'dispatch').mockImplementation();
  show(log());
  expect(screen.getByRole('img', { name: /avg 154 lbs/ })).toBeTruthy();
  expect(screen.queryByText('Current weight')).toBeNull();
  dispatch.mockRestore();
  show(null);

  isSilent = true;
  show(log());
  await pass();
  // The loads now hang without an answer, so a chart that was cleared when they started would have
  // lost its average.
  expect(screen.getByRole('img', { name: /avg 154 lbs/ })).toBeTruthy();
});

test('a log that was left at a year keeps none of its averages when the next loads fail', async () => {
  // April's average lies in the first week of May's chart.
  jest.setSystemTime(new Date('2026-05-12T10:00'));
  const averages = [weightEntry('2026-04-30', 154)];
  // The answer reads `status` on each request: the year's averages load with 200, and the loads
  // after the return fail.
  let status = 200;
  const { show } = await open(log(), weightGoal(0), {
    'GET v2/weight-logs/graph/': () => ({
      status,
      data: { data: { ...graph.data.data, weight_logs: averages } },
    }),
  });
  await press(screen.getByText('Year'));
  status = 503;
  await run(() => mockAddListener.mock.lastCall?.[1]());
  show(null);
  show(log());
  await pass();
  expect(screen.getByText('May 2026')).toBeTruthy();
  // No new data can arrive, so an average here could only be one that was kept from the year, and
  // it would fall within the days that May's chart covers.
  expect(screen.queryByRole('img', { name: /avg/ })).toBeNull();
});

test('a list that comes once the log was left is not taken for that of the current month', async () => {
  let isDown = false;
  const january = weightEntry('2026-01-20', 160);
  const { show } = await open(log(), weightGoal(0), {
    'GET weight-logs/': ({ query }) => {
      // Once the server is down, the month's own load can't replace a wrong list and so hide it.
      if (isDown) return { status: 503 };
      const isYear = query.days_from === '01-01-2026';
      // The year's range starts on 1 January, which tells its request from the month's. Its answer
      // takes 3 seconds, long enough for the test to leave first.
      return isYear ? late(3000, { data: { data: [january] } }) : { data: { data: entries } };
    },
  });
  await press(screen.getByText('Year'));
  await run(() => mockAddListener.mock.lastCall?.[1]());
  show(null);
  // The year's list arrives during this wait, when no log is mounted.
  await pass(3000);
  isDown = true;
  show(log());
  await pass();
  expect(screen.getByText('March 2026')).toBeTruthy();
  expect(screen.queryByText('Jan 20, 2026')).toBeNull();
});

test("a log that didn't load shows no weight of 0, and can be asked for again", async () => {
  // A variable behind a function lets the same request fail first and succeed on the second try.
  let answer: FakeResponse = { status: 503 };
  await open(log(), weightGoal(150), {
    'GET weight-logs/': () => answer,
    'GET v2/weight-logs/graph/': { status: 503 },
  });
  expect(screen.queryByText('Current weight')).toBeNull();
  answer = { data: { data: entries } };
  await press(screen.getByText('Try again'));
  expect(screen.queryByText('Current weight')).not.toBeNull();
});

test("a month that didn't load is tried again, not left for the current one", async () => {
  let status = 503;
  // This is a whole response body with its own `data`, so the answers below wrap it once and not
  // twice.
  const february = { data: [weightEntry('2026-02-20', 160)] };
  await open(log(), weightGoal(150), {
    'GET weight-logs/': ({ query }) => {
      // A request without a range still succeeds, so the log knows of entries although February's
      // own load fails.
      if (query.days_from === undefined) return { data: february };
      // March loads as an empty month. If the retry went to the current month, it would succeed
      // too, but February's title and entry would be missing.
      return query.days_from === '01-03-2026' ? { data: { data: [] } } : { status, data: february };
    },
  });
  await press(screen.getByLabelText('Previous period'));
  status = 200;
  await press(screen.getByText('Try again'));
  expect(screen.queryByText('February 2026')).not.toBeNull();
  expect(screen.queryByText('Feb 20, 2026')).not.toBeNull();
});

test("a year's further page that didn't load is asked for again at its place", async () => {
  let status = 503;
  // `totalPages` promises a second page although the first holds just two entries. Pages are told
  // apart by `offset`, which arrives in the query as the text '30'.
  const pages = { pageSize: 30, totalPages: 2 };
  const { store } = await open(log(), weightGoal(150), {
    'GET weight-logs/': ({ query }) =>
      query.offset === '30'
        ? { status, data: { ...pages, currentPage: 2, data: [weightEntry('2026-01-20', 160)] } }
        : { data: { ...pages, currentPage: 1, data: entries } },
  });
  await press(screen.getByText('Year'));
  // Dispatching the trigger takes the place of scrolling to the end of the list. This page fails
  // while the first is already shown.
  await run(() => store.dispatch(GET_WEIGHT_RANGE_ENTRIES.TRIGGER({ offset: 30 })));
  status = 200;
  await press(screen.getByText('Try again'));
  // Both pages have to be there: a retry that started over would lose January, and one that
  // replaced the list would lose March.
  expect(screen.queryByText('Mar 11, 2026')).not.toBeNull();
  expect(screen.queryByText('Jan 20, 2026')).not.toBeNull();
});

test('an invitation to set a goal that was closed stays away', async () => {
  await open(log(), weightGoal(0));
  await press(screen.getByText('Set a goal weight'));
  expect(mockNavigate).toHaveBeenCalledWith(screens.WeightLogSettings, { edit: false });
  await press(screen.getByLabelText('Close: Set a goal weight'));
  expect(screen.queryByText('Set a goal weight')).toBeNull();
  expect(trackedData('CTA_Click').map(({ action }) => action)).toEqual(['click', 'dismiss']);

  // The invitation stays away after a restart too.
  await open(log(), weightGoal(0));
  expect(screen.queryByText('Set a goal weight')).toBeNull();
});

// Only a goal that was reached and is switched off brings the invitation. A goal still ahead
// doesn't, even when it is off.
test.each([
  { achieved: null, isOn: false, isInvited: false },
  { achieved: '2026-03-01', isOn: false, isInvited: true },
  { achieved: '2026-03-01', isOn: true, isInvited: false },
])('a goal reached on $achieved, in use $isOn, invites to a new one: $isInvited', async (row) => {
  const { store } = await open(log(), weightGoal(150, row.achieved));
  await run(() => store.dispatch(ENABLE_DISABLE_WEIGHT_GOAL(row.isOn)));
  expect(screen.queryByText('Set a goal weight') !== null).toBe(row.isInvited);
});

test('the congratulation waits through a restart for the member to see it', async () => {
  // The flag is set before the app opens, as if the app had been closed with the congratulation
  // still to be seen. No entry is added, so nothing else could bring it up.
  await setWeightGoalMessageIsActiveToStorage(true);
  await open(log(), weightGoal(150, '2026-03-11'));
  expect(congratulation()).toBe(true);
});

const settings = (params: Partial<WeightSettingsParams> = {}) => (
  <WeightLogSettings route={{ params: { edit: false, ...params } }} />
);
const goalSwitch = () => screen.getByRole<HTMLInputElement>('switch');

/** Settings of a member who has seen neither My Journey nor the weight log. */
async function openSettings({
  goal = weightGoal(0),
  isOn = false,
  answers = {},
  params = {},
}: {
  goal?: WeightGoal;
  isOn?: boolean;
  answers?: Answers;
  params?: Partial<WeightSettingsParams>;
} = {}) {
  // With no screen mounted nothing has asked for the goal or the profile, so the settings must
  // load both themselves.
  const app = await open(null, goal, answers);
  await run(() => app.store.dispatch(ENABLE_DISABLE_WEIGHT_GOAL(isOn)));
  app.show(settings({ fromCta: true, ...params }));
  await pass();
  // The loads of opening are dropped here, and `sent` reads the array when it is called, so it
  // lists only what the member's later steps caused.
  app.requests.length = 0;
  const sent = () => app.requests.map(({ method, path, body }) => [method, path, body]);
  return { ...app, sent };
}
const saveWeight = async (text: string) => {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  await press(screen.getByText('Save'));
};

// A goal of 0 or a 404 tells the app that there is none, and the switch goes off. Silence or a 503
// tells it nothing, so the member's choice has to stay on.
test.each([
  { known: 'a goal', goal: weightGoal(150), isOn: true },
  { known: 'no goal', goal: weightGoal(0), isOn: false },
  { known: 'of no record', answers: { 'GET weight-goal/': { status: 404 } }, isOn: false },
  { known: 'nothing yet', answers: { 'GET weight-goal/': 'no answer' as const }, isOn: true },
  { known: 'that it can’t know', answers: { 'GET weight-goal/': { status: 503 } }, isOn: true },
])('the switch of a goal, when the app knows $known', async ({ isOn, ...known }) => {
  await openSettings({ ...known, isOn: true });
  expect(goalSwitch().checked).toBe(isOn);
  // Null means that the settings left the storage alone: the action that `openSettings` dispatches
  // doesn't write there. False is written when the app learns that no goal exists.
  expect(getWeightGoalIsActiveFromStorage()).toBe(isOn ? null : false);
});

test('the goal and the starting weight show without a visit to My Journey', async () => {
  const answers = {
    'GET weight-profile/': { data: { data: { ...profile, starting_weight_imperial: 182.4 } } },
  };
  await openSettings({ goal: weightGoal(150), answers });
  await press(goalSwitch());
  expect(screen.getByText('150 lbs')).toBeTruthy();
  expect(screen.getByText('182.4 lbs')).toBeTruthy();
  // Switching on asks for a weight only when there is no goal, and here 150 is known.
  expect(screen.queryByRole('textbox')).toBeNull();
});

// The question needs a clear sign that no goal exists: an empty record, values that are both null,
// or a 409. Failures, a 429, an error code inside a good answer and a record with one value
// missing leave the matter open, and asking then could replace a goal that the server holds.
test.each([
  { server: 'is still silent', answer: 'no answer' as const, isAsked: false },
  { server: 'is down', answer: { status: 503 }, isAsked: false },
  { server: 'answers without one', answer: { data: { data: null } }, isAsked: true },
  { server: 'answers with an empty one', answer: { data: { data: {} } }, isAsked: true },
  {
    server: 'answers without values',
    answer: { data: { data: { value_imperial: null, value_metric: null } } },
    isAsked: true,
  },
  {
    server: 'lacks one of the values',
    answer: { data: { data: { value_metric: 1 } } },
    isAsked: false,
  },
  { server: 'refuses in a good answer', answer: { data: { errorCode: 500 } }, isAsked: false },
  { server: 'has no record of one', answer: { status: 409 }, isAsked: true },
  { server: 'hears too many questions', answer: { status: 429 }, isAsked: false },
])('a goal is asked for when the server $server: $isAsked', async ({ answer, isAsked }) => {
  await openSettings({ answers: { 'GET weight-goal/': answer }, params: { edit: true } });
  expect(screen.queryByRole('textbox') !== null).toBe(isAsked);
  // `hidden: true` finds the switch even while it is hidden from the accessibility tree. The
  // switch is locked as long as the goal is unknown.
  expect(screen.getByRole<HTMLInputElement>('switch', { hidden: true }).disabled).toBe(!isAsked);
});

test('a goal that failed to load can be asked for again', async () => {
  let answer: FakeResponse = { status: 503 };
  await openSettings({ isOn: true, answers: { 'GET weight-goal/': () => answer } });
  answer = { data: { data: weightGoal(150) } };
  await press(screen.getByText('Try again'));
  expect(screen.getByText('150 lbs')).toBeTruthy();
  expect(goalSwitch().disabled).toBe(false);
});

test.each([
  { failure: 'is refused', stored: weightGoal(0), isOn: false },
  { failure: 'loses only its answer', stored: weightGoal(150), isOn: true },
])('a first goal that $failure leaves the switch on: $isOn', async ({ stored, isOn }) => {
  // `held` is what the server would report at any moment. It changes after the settings have
  // loaded, so only a fresh request after the failed save can reveal it.
  let held = weightGoal(0);
  const answers = {
    'GET weight-goal/': () => ({ data: { data: held } }),
    'POST weight-goal/': { status: 503 },
  };
  await openSettings({ answers });
  await press(goalSwitch());
  held = stored;
  await saveWeight('150');
  expect(screen.getByRole<HTMLInputElement>('switch', { hidden: true }).checked).toBe(isOn);
  expect(screen.queryByText('150 lbs') !== null).toBe(isOn);
});

test('switched on without a goal: one is asked for, and closing the question switches off', async () => {
  const { sent } = await openSettings();
  await press(goalSwitch());
  // The switch is stored as on before any goal exists, so closing the question has to undo both
  // the switch and the stored flag.
  expect([goalSwitch().checked, getWeightGoalIsActiveFromStorage()]).toEqual([true, true]);
  await press(screen.getByLabelText('Close'));
  expect([goalSwitch().checked, getWeightGoalIsActiveFromStorage()]).toEqual([false, false]);
  expect(trackedData('habit_goal_toggle').map(({ enabled }) => enabled)).toEqual([true, false]);
  expect(sent()).toEqual([]);
});

test('settings that open with the question for a goal leave the switch alone when it is closed', async () => {
  await openSettings({ params: { edit: true } });
  await press(screen.getByLabelText('Close'));
  await press(goalSwitch());
  await press(screen.getByLabelText('Close'));
  // Unlike in the test before, the switch stays on without a goal: with `edit: true`, closing
  // doesn't undo it, not even for the question that the switch itself brought up.
  expect(goalSwitch().checked).toBe(true);
});

test.each([
  { old: 'one not reached', goal: weightGoal(150), method: 'PATCH' },
  { old: 'one reached', goal: weightGoal(150, '2026-03-01'), method: 'POST' },
])('a new goal instead of $old', async ({ goal, method }) => {
  const { sent } = await openSettings({ goal, params: { edit: true, addGoalWithoutToggle: true } });
  await saveWeight('140.5');
  // The goal goes out in ounces: 140.5 pounds times 16 is 2248. A goal still ahead is changed with
  // PATCH, and after a reached one a new goal is made with POST.
  expect(sent()).toEqual([[method, 'weight-goal/', { value: 2248, type: 'loss' }]]);
  expect(screen.getByText('140.5 lbs')).toBeTruthy();
  expect(getWeightGoalIsActiveFromStorage()).toBe(true);
  // Saving writes false over the old flag, so that the new goal can have a congratulation of its
  // own.
  expect(getWeightGoalMessageWasShowedFromStorage()).toBe(false);
});

test('no second goal is asked for while the first is on its way', async () => {
  const params = { edit: true, addGoalWithoutToggle: true };
  const { show } = await openSettings({
    params,
    answers: { 'POST weight-goal/': () => late(5000, { data: { data: weightGoal(150) } }) },
  });
  await saveWeight('150');
  // Leaving and returning mounts the settings again, so the knowledge that a save is under way
  // can't live in the screen's own state.
  show(log());
  show(settings(params));
  await pass();
  expect(screen.queryByRole('textbox')).toBeNull();
  await pass(5000);
  // With the answer in, `edit: true` may open the question again, now for changing a known goal.
  expect(screen.queryByRole('textbox')).not.toBeNull();
});

test('no starting weight is asked for before the stored one is known', async () => {
  const stored = { data: { data: { ...profile, starting_weight_imperial: 182.4 } } };
  await openSettings({ answers: { 'GET weight-profile/': () => late(3000, stored) } });
  await press(screen.getByLabelText('Set starting weight'));
  expect(screen.queryByRole('textbox')).toBeNull();
  await pass(3000);
  // The choice was made while the value was unknown. Its late arrival must not open the question
  // either, since 182.4 is already there.
  expect(screen.queryByRole('textbox')).toBeNull();
  await press(screen.getByText('182.4 lbs'));
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('182.4');
});

test('no second starting weight is asked for while the first is on its way', async () => {
  const { show } = await openSettings({ answers: { 'PATCH weight-profile/': 'no answer' } });
  await press(screen.getByLabelText('Set starting weight'));
  await saveWeight('182.4');
  show(log());
  show(settings());
  await pass();
  // Going to the first entry and back chooses the starting weight anew, which would ask for it if
  // the unanswered save didn't count.
  await press(screen.getByLabelText('Use first entry'));
  await press(screen.getByLabelText('Set starting weight'));
  expect(screen.queryByRole('textbox')).toBeNull();
});

test('a starting weight is asked for when it is first chosen', async () => {
  const { sent } = await openSettings();
  expect(screen.getByText('155 lbs')).toBeTruthy();
  await press(screen.getByTestId('use-starting-weight-button'));
  await saveWeight('182.4');
  // Unlike the goal, the starting weight goes out as typed, together with the unit that it was
  // typed in.
  expect(sent()).toEqual([
    ['PATCH', 'weight-profile/', { is_imperial: true, starting_weight: 182.4 }],
  ]);
  expect(screen.getByText('182.4 lbs')).toBeTruthy();
  expect(getStartingWeightFromStorage()).toBe(true);
});

test('the settings open with the choice of starting weight that the phone holds', async () => {
  const { show } = await open(log(), weightGoal(0));
  // The flag changes after the store was built and without an action, so the settings must read
  // the phone themselves. With no `pass` before the check, they have to do so on opening.
  setStartingWeightToStorage(true);
  show(settings());
  const choice = screen.getByLabelText('Set starting weight');
  expect(choice.getAttribute('aria-checked')).toBe('true');
});
