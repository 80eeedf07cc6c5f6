import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { Range } from '@/core/dates/timeProcessing';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeResponse, late } from '@/core/http/fakeServer';
import { renderEntryForm } from '@/trackers/entry/renderEntryForm';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { fakeClock, pass } from '@/ui/fakeClock';
import { screens } from '@/ui/navigation/screens';
import {
  ADD_NEW_WEIGHT_ENTRY,
  DELETE_ENTRY,
  EDIT_ENTRY,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_RANGE_ENTRIES,
  UPDATE_WEIGHT_GRAPH_PERIOD,
  UPDATE_WEIGHT_GRAPH_RANGE,
} from './actions';
import { fakeWeights, weightEntry, weightGoal } from './fakeWeights';
import { getWeightGraphHealthyRange } from './graphSelectors';
import {
  getDeleteEntryIsShowConfirmation,
  getWeightEntriesData,
  getWeightGoal,
  getWeightRangeEntries,
} from './selectors';

const moment = new Date(2025, 2, 14, 8, 5);
const older = weightEntry('2025-03-10', 182);
const newer = weightEntry('2025-03-14', 180);
const lists = { 'GET weight-logs/': { data: { data: [newer, older] } } };
const emptyGraph = { data: { data: { weight_logs: [] } } };
const metric = { is_imperial: false } as TrackerUser;
const goal = weightGoal(150.5);

fakeClock('2025-03-20T12:00');
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

const typed = { date: moment, value: '180.5', notes: 'after breakfast', source: 'manual' } as const;

describe.each([
  {
    change: 'a new entry',
    request: 'POST weight-logs/',
    action: ADD_NEW_WEIGHT_ENTRY.TRIGGER(typed),
  },
  {
    change: 'a changed entry',
    request: 'PATCH weight-logs/5/',
    action: EDIT_ENTRY.TRIGGER({ id: 5, date: String(moment), value: 180.5, isImperial: true }),
  },
])('$change', ({ request, action }) => {
  test('is sent, and everything it touches is loaded again', async () => {
    const answers = { ...lists, 'GET weight-goal/': { status: 500 } };
    const { store, sent, banners } = fakeWeights({ answers });
    store.dispatch(GET_WEIGHT_GOAL.COMPLETED(goal));
    store.dispatch(action);
    await pass();
    expect(sent()).toEqual([
      request,
      'GET weight-goal/',
      'GET weight-logs/',
      'GET v2/weight-logs/graph/',
      'GET weight-logs/',
    ]);
    expect(getWeightEntriesData(store.getState())).toEqual([newer, older]);
    expect(getWeightRangeEntries(store.getState())).toEqual([newer, older]);
    expect(banners).toEqual([]);
    // The goal stays when its reload fails, or the settings would take it for deleted.
    expect(getWeightGoal(store.getState())).toBe(150.5);
  });

  test('leaves the lists as they were when their reload fails', async () => {
    const { store } = fakeWeights({ answers: { 'GET weight-logs/': { status: 503 } } });
    store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: [older] }));
    store.dispatch(GET_WEIGHT_RANGE_ENTRIES.COMPLETED({ data: [older] }));
    store.dispatch(action);
    await pass();
    expect(getWeightEntriesData(store.getState())).toEqual([older]);
    expect(getWeightRangeEntries(store.getState())).toEqual([older]);
  });

  test('whose day is taken brings the entry that took it into the lists', async () => {
    const { store, banners } = fakeWeights({
      answers: { ...lists, [request]: { status: 400 } },
    });
    const outcome = sendEntry(store.dispatch, action);
    await pass();
    expect(await outcome).toMatchObject({ refusal: 'alreadyHave' });
    expect(banners).toEqual([]);
    expect(getWeightRangeEntries(store.getState())).toEqual([newer, older]);
  });

  test.each<FakeResponse>([{ status: 503 }, 'no connection', 'no answer'])(
    'fails with %j, but may have arrived',
    async (failure) => {
      const answers = { ...lists, 'GET v2/weight-logs/graph/': emptyGraph, [request]: failure };
      const { store, banners } = fakeWeights({ answers });
      store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: [older] }));
      const outcome = sendEntry(store.dispatch, action);
      await jest.advanceTimersByTimeAsync(62_000);
      expect(await outcome).toMatchObject({ refusal: 'serverError' });
      expect(banners).toEqual([ERROR_NETWORK]);
      expect(getWeightEntriesData(store.getState())).toEqual([newer, older]);
    },
  );
});

test.each([
  { load: 'the same month leaves its entries', period: 0, listed: [older] },
  { load: 'another month does not leave them under its title', period: 1, listed: undefined },
])('a failed load of $load', async ({ period, listed }) => {
  const { store } = fakeWeights({ answers: { 'GET weight-logs/': { status: 503 } } });
  store.dispatch(GET_WEIGHT_RANGE_ENTRIES.COMPLETED({ data: [older] }));
  store.dispatch(UPDATE_WEIGHT_GRAPH_PERIOD(period));
  store.dispatch(GET_WEIGHT_RANGE_ENTRIES.TRIGGER());
  expect(getWeightRangeEntries(store.getState())).toEqual([older]);
  await pass();
  expect(getWeightRangeEntries(store.getState())).toEqual(listed);
});

const moved = {
  entryDateandTime: '2025-03-08T08:05:00',
  weight: { weightInPounds: 170, weightInKilos: 77.11 },
};
test.each([
  { statuses: [200, 200], shown: { ...moved, notes: 'late' } },
  { statuses: [200, 503], shown: { ...moved, notes: '' } },
  { statuses: [503, 200], shown: { ...moved, notes: 'late' } },
  { statuses: [503, 503], shown: newer },
])(
  'of two changes, answered with $statuses, lists that fail to load show what was saved',
  async ({ statuses, shown }) => {
    const request = `PATCH weight-logs/${newer.id}/`;
    const waiting = [...statuses];
    const { store, sent } = fakeWeights({
      answers: {
        'GET weight-logs/': { status: 503 },
        [request]: () => late(1000, { status: waiting.shift(), data: {} }),
      },
    });
    store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: [newer, older] }));
    store.dispatch(GET_WEIGHT_RANGE_ENTRIES.COMPLETED({ data: [newer, older] }));
    const edit = { id: newer.id, value: 170, isImperial: true, notes: '' };
    store.dispatch(EDIT_ENTRY.TRIGGER({ ...edit, date: String(new Date(2025, 2, 8, 8, 5)) }));
    store.dispatch(EDIT_ENTRY.TRIGGER({ ...edit, date: moved.entryDateandTime, notes: 'late' }));
    const lists = () => [
      getWeightEntriesData(store.getState()),
      getWeightRangeEntries(store.getState()),
    ];
    const sentLast = [{ ...newer, ...moved, notes: 'late' }, older];
    expect(lists()).toEqual([sentLast, sentLast]);
    await pass(500);
    expect(sent()).toEqual([request]);
    await pass(3000);
    const left = [{ ...newer, ...shown }, older];
    expect(lists()).toEqual([left, left]);
  },
);

test('an entry of the health app whose day is taken troubles nobody', async () => {
  const refusal = late(2000, { status: 400 });
  const { store, banners } = fakeWeights({ answers: { 'POST weight-logs/': refusal } });
  store.dispatch(ADD_NEW_WEIGHT_ENTRY.TRIGGER({ ...typed, source: 'apple_health' }));
  await jest.advanceTimersByTimeAsync(3000);
  expect(banners).toEqual([]);
});

const entryDateandTime = '2025-03-14 08:05:00';

test.each([
  {
    name: 'a new entry in pounds',
    action: ADD_NEW_WEIGHT_ENTRY.TRIGGER(typed),
    isImperial: true,
    body: {
      weight: { weightInPounds: 180.5 },
      entryDateandTime,
      notes: 'after breakfast',
      source: 'manual',
    },
  },
  {
    name: 'a new entry in kilograms without a note',
    action: ADD_NEW_WEIGHT_ENTRY.TRIGGER({ ...typed, value: 82, notes: '' }),
    isImperial: false,
    body: { weight: { weightInKilos: 82 }, entryDateandTime, source: 'manual' },
  },
  {
    name: 'an entry moved to a picked date',
    action: EDIT_ENTRY.TRIGGER({
      id: 5,
      date: String(moment),
      value: '180.5',
      isImperial: true,
      notes: 'late',
    }),
    isImperial: true,
    body: { weight: { weightInPounds: 180.5 }, entryDateandTime, notes: 'late' },
  },
  {
    name: 'an entry that keeps its stored date',
    action: EDIT_ENTRY.TRIGGER({
      id: 5,
      date: '2025-03-14T08:05:00',
      value: 82,
      isImperial: false,
      source: 'google_fit',
    }),
    isImperial: false,
    body: { weight: { weightInKilos: 82 }, entryDateandTime, notes: '', source: 'google_fit' },
  },
])('$name goes out', async ({ action, isImperial, body }) => {
  const { store, requests } = fakeWeights({ isImperial });
  store.dispatch(action);
  await pass();
  expect(requests[0]?.body).toEqual(body);
});

test('a year is loaded page by page, a month whole', async () => {
  const page = (currentPage: number, day: string) => ({
    data: { data: [weightEntry(day, 180)], currentPage, pageSize: 30, totalPages: 2 },
  });
  const answers: Record<string, FakeResponse> = {};
  const { store, requests } = fakeWeights({ answers });
  const load = async (answer: FakeResponse, offset?: number) => {
    answers['GET weight-logs/'] = answer;
    store.dispatch(GET_WEIGHT_RANGE_ENTRIES.TRIGGER(offset ? { offset } : undefined));
    await pass();
    const days = getWeightRangeEntries(store.getState())?.map(({ id }) => id);
    return { query: requests.at(-1)?.query, days };
  };

  store.dispatch(UPDATE_WEIGHT_GRAPH_RANGE(Range.year));
  store.dispatch(UPDATE_WEIGHT_GRAPH_PERIOD(1));
  const year = { days_from: '01-01-2024', days_to: '31-12-2024', limit: '30' };
  expect(await load(page(1, '2024-12-31'))).toEqual({
    query: { ...year, offset: '0' },
    days: [20241231],
  });
  expect(await load(page(2, '2024-11-30'), 30)).toEqual({
    query: { ...year, offset: '30' },
    days: [20241231, 20241130],
  });
  // A reload starts from the first page again.
  expect((await load(page(1, '2024-12-30'))).days).toEqual([20241230]);

  store.dispatch(UPDATE_WEIGHT_GRAPH_RANGE(Range.month));
  expect(await load(page(2, '2025-03-14'), 30)).toEqual({
    query: { days_from: '01-03-2025', days_to: '31-03-2025', limit: '31' },
    days: [20250314],
  });
});

describe('deleting an entry', () => {
  const start = (answer: FakeResponse) => {
    const { openScreens } = renderEntryForm(screens.WeightDetails, 5);
    const app = fakeWeights({ answers: { ...lists, 'DELETE weight-logs/5/': answer } });
    const popUps: boolean[] = [];
    // Read the flag in a microtask, as a screen re-renders only after all actions of the same tick.
    app.store.subscribe(() =>
      queueMicrotask(() => popUps.push(getDeleteEntryIsShowConfirmation(app.store.getState()))),
    );
    app.store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: [older] }));
    app.store.dispatch(GET_WEIGHT_GOAL.COMPLETED(goal));
    app.store.dispatch(DELETE_ENTRY.TRIGGER('5'));
    return { ...app, popUps, openScreens };
  };

  test('shows the pop-up and closes the form', async () => {
    const { store, popUps, openScreens } = start({ status: 204 });
    await pass();
    expect(popUps).toContain(true);
    expect(popUps.at(-1)).toBe(false);
    expect(openScreens()).toEqual(['Tracker']);
    expect(getWeightEntriesData(store.getState())).toEqual([newer, older]);
  });

  test.each([
    { when: 'now', status: 204 },
    { when: 'by an earlier try', status: 404 },
  ])('$when takes it off the lists, even if their reload fails', async ({ status }) => {
    const { openScreens } = renderEntryForm(screens.WeightDetails, newer.id);
    const { store } = fakeWeights({
      answers: {
        [`DELETE weight-logs/${newer.id}/`]: { status },
        'GET weight-logs/': { status: 503 },
      },
    });
    store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: [newer, older] }));
    store.dispatch(GET_WEIGHT_RANGE_ENTRIES.COMPLETED({ data: [newer, older] }));
    store.dispatch(DELETE_ENTRY.TRIGGER(String(newer.id)));
    await pass();
    expect(getWeightEntriesData(store.getState())).toEqual([older]);
    expect(getWeightRangeEntries(store.getState())).toEqual([older]);
    expect(openScreens()).toEqual(['Tracker']);
  });

  test('in vain leaves the entry open, and reads what is there', async () => {
    const { store, openScreens, popUps, banners } = start({ status: 500 });
    await pass();
    expect(getWeightEntriesData(store.getState())).toEqual([newer, older]);
    expect(getWeightGoal(store.getState())).toBe(150.5);
    expect(popUps).not.toContain(true);
    expect(openScreens()).toEqual(['Tracker', screens.WeightDetails]);
    expect(banners).toEqual([ERROR_NETWORK]);
  });
});

test.each([
  { change: 'is stored', ending: EDIT_UNITS_SETTINGS.COMPLETED(metric) },
  { change: 'loses its answer', ending: EDIT_UNITS_SETTINGS.FAILED() },
  { change: 'was made on another phone', ending: GET_UNITS_SETTINGS.COMPLETED(metric) },
])('the healthy range is told in the new units after a change that $change', async ({ ending }) => {
  const graph = 'GET v2/weight-logs/graph/';
  const answers: Record<string, FakeResponse> = {};
  const { store } = fakeWeights({ answers });
  const load = async (healthy_weight_range: number[]) => {
    answers[graph] = { data: { data: { healthy_weight_range, weight_goal: 0, weight_logs: [] } } };
    store.dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
    await pass();
  };
  const shown = () => getWeightGraphHealthyRange(store.getState());
  await load([120, 160]);
  expect(shown()).toEqual([120, 160]);

  answers[graph] = { status: 503 };
  store.dispatch(ending);
  store.dispatch(GET_UNITS_SETTINGS.COMPLETED(metric));
  await pass();
  expect(shown()).toEqual([54.4, 72.6]);
  await load([54_000, 72_500]);
  expect(shown()).toEqual([54, 72.5]);
  store.dispatch(GET_UNITS_SETTINGS.COMPLETED({ ...metric, is_imperial: true }));
  expect(shown()).toEqual([119, 159.8]);
});

test('a change of units loads the chart again, whose healthy range comes in the member’s unit', async () => {
  const { store, requests } = fakeWeights();
  store.dispatch(EDIT_UNITS_SETTINGS.COMPLETED(metric));
  await pass();
  expect(requests.map(({ path }) => path)).toEqual(['v2/weight-logs/graph/']);
});
