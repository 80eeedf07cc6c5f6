import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { Range } from '@/core/dates/timeProcessing';
import { ERROR_NETWORK } from '@/core/http/errors';
import { late, type PretendAnswer, type PretendRequest } from '@/core/http/pretendServer';
import type { Answers } from '@/core/store/pretendStore';
import { drawEntryForm } from '@/trackers/entry/drawEntryForm';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { screens } from '@/ui/navigation/screens';
import { pass, pretendClock } from '@/ui/pretendClock';
import {
  ADD_NEW_WEIGHT_ENTRY,
  ADD_WEIGHT_GOAL,
  ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE,
  CREATE_WEIGHT_PROFILE,
  DELETE_ENTRY,
  DELETE_WEIGHT_GOAL,
  EDIT_ENTRY,
  EDIT_HEIGHT,
  EDIT_WEIGHT_GOAL,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
  GET_WEIGHT_RANGE_ENTRIES,
  SET_STARTING_WEIGHT,
  UPDATE_WEIGHT_GRAPH_PERIOD,
  UPDATE_WEIGHT_GRAPH_RANGE,
} from './actions';
import { getWeightProfileCreated } from './deviceFlags';
import { getWeightGraphHealthyRange } from './graphSelectors';
import { pretendWeights, weightEntry } from './pretendWeights';
import { Gain, type WeightGoal, type WeightProfile } from './profileAPI';
import {
  getDeleteEntryIsShowConfirmation,
  getHeightImperial,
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
const goal: WeightGoal = {
  id: 1,
  type: Gain.loss,
  value_imperial: 2408,
  value_metric: 68266,
  achieved_date: null,
  adjusted_timestamp: '',
};

pretendClock('2025-03-20T12:00');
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
    action: EDIT_ENTRY.TRIGGER({ id: 5, date: String(moment), value: 180.5 }),
  },
])('$change', ({ request, action }) => {
  test('is sent, and everything it touches is loaded again', async () => {
    const answers = { ...lists, 'GET weight-goal/': { status: 500 } };
    const { store, sent, banners } = pretendWeights({ answers });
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
    // Without an answer it stays, or the settings would take it for deleted.
    expect(getWeightGoal(store.getState())).toBe(150.5);
  });

  test('leaves the lists as they were when their reload fails', async () => {
    const { store } = pretendWeights({ answers: { 'GET weight-logs/': { status: 503 } } });
    store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: [older] }));
    store.dispatch(GET_WEIGHT_RANGE_ENTRIES.COMPLETED({ data: [older] }));
    store.dispatch(action);
    await pass();
    expect(getWeightEntriesData(store.getState())).toEqual([older]);
    expect(getWeightRangeEntries(store.getState())).toEqual([older]);
  });

  test('whose day is taken brings the entry that took it into the lists', async () => {
    const { store, banners } = pretendWeights({
      answers: { ...lists, [request]: { status: 400 } },
    });
    const outcome = sendEntry(store.dispatch, action);
    await pass();
    expect(await outcome).toMatchObject({ refusal: 'alreadyHave' });
    expect(banners).toEqual([]);
    expect(getWeightRangeEntries(store.getState())).toEqual([newer, older]);
  });

  test.each<PretendAnswer>([{ status: 503 }, { data: '' }, 'no connection', 'no answer'])(
    'fails with %j, but may have arrived',
    async (failure) => {
      const answers = { ...lists, 'GET v2/weight-logs/graph/': emptyGraph, [request]: failure };
      const { store, banners } = pretendWeights({ answers });
      store.dispatch(GET_WEIGHT_ENTRIES.COMPLETED({ data: [older] }));
      const outcome = sendEntry(store.dispatch, action);
      await jest.advanceTimersByTimeAsync(62_000);
      expect(await outcome).toMatchObject({ refusal: 'serverError' });
      expect(banners).toEqual([ERROR_NETWORK]);
      expect(getWeightEntriesData(store.getState())).toEqual([newer, older]);
    },
  );
});

test('an entry of the health app whose day is taken troubles nobody', async () => {
  const refusal = late(2000, { status: 400 });
  const { store, banners } = pretendWeights({ answers: { 'POST weight-logs/': refusal } });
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
    action: EDIT_ENTRY.TRIGGER({ id: 5, date: String(moment), value: '180.5', notes: 'late' }),
    isImperial: true,
    body: { weight: { weightInPounds: 180.5 }, entryDateandTime, notes: 'late' },
  },
  {
    name: 'an entry that keeps its stored date',
    action: EDIT_ENTRY.TRIGGER({
      id: 5,
      date: '2025-03-14T08:05:00',
      value: 82,
      source: 'google_fit',
    }),
    isImperial: false,
    body: { weight: { weightInKilos: 82 }, entryDateandTime, notes: '', source: 'google_fit' },
  },
])('$name goes out', async ({ action, isImperial, body }) => {
  const { store, requests } = pretendWeights({ isImperial });
  store.dispatch(action);
  await pass();
  expect(requests[0]?.body).toEqual(body);
});

test('a year is loaded page by page, a month whole', async () => {
  const page = (currentPage: number, day: string) => ({
    data: { data: [weightEntry(day, 180)], currentPage, pageSize: 30, totalPages: 2 },
  });
  const answers: Record<string, PretendAnswer> = {};
  const { store, requests } = pretendWeights({ answers });
  const load = async (answer: PretendAnswer, offset?: number) => {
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
  // A reload begins anew.
  expect((await load(page(1, '2024-12-30'))).days).toEqual([20241230]);

  store.dispatch(UPDATE_WEIGHT_GRAPH_RANGE(Range.month));
  expect(await load(page(2, '2025-03-14'), 30)).toEqual({
    query: { days_from: '01-03-2025', days_to: '31-03-2025', limit: '31' },
    days: [20250314],
  });
});

describe('deleting an entry', () => {
  const start = (answer: PretendAnswer) => {
    const { openScreens } = drawEntryForm(screens.WeightDetails, 5);
    const app = pretendWeights({ answers: { ...lists, 'DELETE weight-logs/5/': answer } });
    const popUps: boolean[] = [];
    // A screen looks a moment later, when all actions of this turn are through.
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
    const { openScreens } = drawEntryForm(screens.WeightDetails, newer.id);
    const { store } = pretendWeights({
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
  { action: ADD_WEIGHT_GOAL.TRIGGER(150.5), method: 'POST', isImperial: true, value: 2408 },
  { action: EDIT_WEIGHT_GOAL.TRIGGER(150.1), method: 'PATCH', isImperial: true, value: 2402 },
  { action: EDIT_WEIGHT_GOAL.TRIGGER(68.3), method: 'PATCH', isImperial: false, value: 68300 },
])('a goal is sent as $value by $method', async ({ action, method, isImperial, value }) => {
  const record = { ...goal, value_imperial: value, value_metric: value };
  const { store, requests } = pretendWeights({
    isImperial,
    answers: { [`${method} weight-goal/`]: { data: { data: record } } },
  });
  store.dispatch(action);
  await pass();
  expect(requests).toMatchObject([{ method, body: { value, type: 'loss' } }]);
  expect(getWeightGoal(store.getState())).toBe(action.payload);
});

const setHeight = (height: number) => EDIT_HEIGHT.TRIGGER({ height, isImperial: true });

const profile: WeightProfile = {
  id: 7,
  is_imperial: true,
  height_imperial: 70,
  height_metric: 178,
  starting_weight_imperial: 210,
  starting_weight_metric: 95.3,
};

test.each([
  { action: ADD_WEIGHT_GOAL.TRIGGER(140), request: 'POST weight-goal/' },
  { action: EDIT_WEIGHT_GOAL.TRIGGER(140), request: 'PATCH weight-goal/' },
  { action: DELETE_WEIGHT_GOAL.TRIGGER(), request: 'DELETE weight-goal/' },
  { action: setHeight(72), request: 'PATCH weight-profile/' },
  {
    action: SET_STARTING_WEIGHT.TRIGGER({ is_imperial: true, starting_weight: 200 }),
    request: 'PATCH weight-profile/',
  },
])('after a failed $request the member is told and keeps what was', async ({ action, request }) => {
  const answers = {
    [request]: { status: 500 },
    'GET weight-goal/': { status: 500 },
    'GET weight-profile/': { status: 500 },
  };
  const { store, banners } = pretendWeights({ answers });
  store.dispatch(GET_WEIGHT_GOAL.COMPLETED(goal));
  store.dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data: profile }));
  const { data: heldGoal } = store.getState().weightLog.weightGoal;
  store.dispatch(action);
  await pass();
  expect(banners).toContain(ERROR_NETWORK);
  expect(store.getState().weightLog).toMatchObject({
    weightGoal: { data: heldGoal, isLoading: false },
    weightProfile: { data: profile, isLoading: false },
  });
});

const setStartingWeight = SET_STARTING_WEIGHT.TRIGGER({ is_imperial: true, starting_weight: 200 });
const newGoal = { ...goal, value_imperial: 2240 };

test.each([
  { change: 'goal', load: GET_WEIGHT_GOAL.TRIGGER(), action: EDIT_WEIGHT_GOAL.TRIGGER(140) },
  { change: 'first goal', load: GET_WEIGHT_GOAL.TRIGGER(), action: ADD_WEIGHT_GOAL.TRIGGER(140) },
  { change: 'height', load: GET_WEIGHT_PROFILE.TRIGGER(), action: setHeight(72) },
  { change: 'height', load: CREATE_WEIGHT_PROFILE(), action: setHeight(72) },
  { change: 'starting weight', load: GET_WEIGHT_PROFILE.TRIGGER(), action: setStartingWeight },
  // Only the answer was lost.
  {
    change: 'starting weight',
    load: CREATE_WEIGHT_PROFILE(),
    action: setStartingWeight,
    status: 504,
  },
])('a changed $change outlasts a slow load from before', async ({ load, action, status }) => {
  const changed = { ...profile, height_imperial: 72, starting_weight_imperial: 200 };
  const answers: Answers = {
    'POST weight-profile/': { status: 409 },
    'GET weight-goal/': late(3000, { data: { data: goal } }),
    'GET weight-profile/': late(3000, { data: { data: profile } }),
    'POST weight-goal/': { data: { data: newGoal } },
    'PATCH weight-goal/': { data: { data: newGoal } },
    'PATCH weight-profile/': { status, data: { data: changed } },
  };
  const { store } = pretendWeights({ answers });
  store.dispatch(load);
  await pass();
  answers['GET weight-goal/'] = { data: { data: newGoal } };
  answers['GET weight-profile/'] = { data: { data: changed } };
  store.dispatch(action);
  await pass();
  const { weightGoal, weightProfile } = store.getState().weightLog;
  await jest.advanceTimersByTimeAsync(4000);
  expect(store.getState().weightLog).toMatchObject({ weightGoal, weightProfile });
  expect([weightGoal.isLoading, weightProfile.isLoading]).toContain(false);
});

test('a height whose save lost only its answer changes BMI and healthy range too', async () => {
  const { store, sent } = pretendWeights({ answers: { 'PATCH weight-profile/': 'no connection' } });
  store.dispatch(setHeight(72));
  await pass();
  expect(sent()).toEqual([
    'PATCH weight-profile/',
    'GET weight-profile/',
    'GET weight-logs/',
    'GET v2/weight-logs/graph/',
  ]);
});

test.each([
  { first: setHeight(70), body: { height: 70, is_imperial: true } },
  // Its answer brings the old height too.
  { first: setStartingWeight, body: { is_imperial: true, starting_weight: 200 } },
])(
  'a height set while $body is on its way has the last word, in the unit in which it was given',
  async ({ first, body }) => {
    const answers: Answers = {
      'PATCH weight-profile/': late(3000, { data: { data: { ...profile, height_imperial: 70 } } }),
    };
    const { store, requests } = pretendWeights({ answers });
    const sent = () =>
      requests.flatMap((request) => (request.method === 'PATCH' ? [request.body] : []));
    store.dispatch(first);
    await pass();
    answers['PATCH weight-profile/'] = { data: { data: { ...profile, height_imperial: 72 } } };
    // A load that ends in between shows the old height again, to be pressed.
    store.dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data: profile }));
    store.dispatch(setHeight(72));
    await pass();
    expect(sent()).toEqual([body]);
    store.dispatch(EDIT_UNITS_SETTINGS.COMPLETED(metric));
    await pass(3000);
    expect(sent()).toEqual([body, { height: 72, is_imperial: true }]);
    expect(store.getState().weightLog.weightProfile.data.height_imperial).toBe(72);
  },
);

test.each([
  { method: 'POST', isImperial: true, action: ADD_WEIGHT_GOAL.TRIGGER(150), sent: [2400, 68_039] },
  {
    method: 'PATCH',
    isImperial: false,
    action: EDIT_WEIGHT_GOAL.TRIGGER(68),
    sent: [68_000, 2399],
  },
])('a goal that a change of units has overtaken is sent again: $sent', async (row) => {
  // It reads what comes in the units that the member has just changed to.
  const read = ({ body }: PretendRequest) => {
    const { value } = body as { value: number };
    const [value_imperial, value_metric] = row.isImperial
      ? [Math.round(value / 28.35), value]
      : [value, Math.round(value * 28.35)];
    return { data: { data: { ...goal, value_imperial, value_metric } } };
  };
  const { store, requests } = pretendWeights({
    isImperial: row.isImperial,
    answers: { 'POST weight-goal/': read, 'PATCH weight-goal/': read },
  });
  store.dispatch(row.action);
  await pass();
  expect(requests).toMatchObject([
    { method: row.method, body: { value: row.sent[0] } },
    { method: 'PATCH', body: { value: row.sent[1] } },
  ]);
  expect(getWeightGoal(store.getState())).toBe(row.action.payload);
});

test('a deleted goal is no goal', async () => {
  const { store } = pretendWeights();
  store.dispatch(GET_WEIGHT_GOAL.COMPLETED(goal));
  store.dispatch(DELETE_WEIGHT_GOAL.TRIGGER());
  await pass();
  expect(getWeightGoal(store.getState())).toBe(0);
});

test.each([
  { refusal: 'Weight Profile already exists', goals: 1, shown: [] },
  { refusal: 'Weight Profile is locked', goals: 0, shown: [ERROR_NETWORK] },
])('a first goal after "$refusal"', async ({ refusal, goals, shown }) => {
  const { store, requests, banners } = pretendWeights({
    answers: {
      'POST weight-profile/': { status: 409, data: { data: refusal } },
      'POST weight-goal/': { data: { data: goal } },
    },
  });
  store.dispatch(ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE.TRIGGER(150));
  await pass();
  expect(requests.filter(({ path }) => path === 'weight-goal/')).toHaveLength(goals);
  expect(banners).toEqual(shown);
});

test.each<{
  marketCode: 'US' | 'SG';
  created: PretendAnswer;
  found: number;
  is_imperial: boolean;
  flag: true | null;
}>([
  { marketCode: 'US', created: { status: 201 }, found: 200, is_imperial: true, flag: true },
  { marketCode: 'SG', created: { status: 409 }, found: 200, is_imperial: false, flag: true },
  { marketCode: 'SG', created: { status: 500 }, found: 404, is_imperial: false, flag: null },
])('a profile for $marketCode, made $created and found $found', async (given) => {
  const { store, requests } = pretendWeights({
    marketCode: given.marketCode,
    answers: {
      'POST weight-profile/': given.created,
      'GET weight-profile/': {
        status: given.found,
        data: { data: given.found === 200 ? profile : 'Weight profile not found' },
      },
    },
  });
  store.dispatch(CREATE_WEIGHT_PROFILE());
  await pass();
  expect(requests[0]?.body).toEqual({ is_imperial: given.is_imperial });
  expect(getHeightImperial(store.getState())).toBe(given.found === 200 ? 70 : 0);
  expect(await getWeightProfileCreated()).toBe(given.flag);
});

test.each([
  { change: 'is stored', ending: EDIT_UNITS_SETTINGS.COMPLETED(metric) },
  { change: 'loses its answer', ending: EDIT_UNITS_SETTINGS.FAILED() },
  { change: 'was made on another phone', ending: GET_UNITS_SETTINGS.COMPLETED(metric) },
])('the healthy range is told in the new units after a change that $change', async ({ ending }) => {
  const graph = 'GET v2/weight-logs/graph/';
  const answers: Record<string, PretendAnswer> = {};
  const { store } = pretendWeights({ answers });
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
  const { store, requests } = pretendWeights();
  store.dispatch(EDIT_UNITS_SETTINGS.COMPLETED(metric));
  await pass();
  expect(requests.map(({ path }) => path)).toEqual(['v2/weight-logs/graph/']);
});
