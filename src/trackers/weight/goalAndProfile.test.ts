import { EDIT_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { ERROR_NETWORK } from '@/core/http/errors';
import { type FakeRequest, type FakeResponse, late } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { fakeClock, pass } from '@/ui/fakeClock';
import {
  ADD_WEIGHT_GOAL,
  ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE,
  CREATE_WEIGHT_PROFILE,
  DELETE_WEIGHT_GOAL,
  EDIT_HEIGHT,
  EDIT_WEIGHT_GOAL,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_PROFILE,
  SET_STARTING_WEIGHT,
} from './actions';
import { getWeightProfileCreated } from './deviceFlags';
import { fakeWeights, weightGoal } from './fakeWeights';
import type { WeightProfile } from './profileAPI';
import { getHeightImperial, getWeightGoal } from './selectors';

const goal = weightGoal(150.5);

fakeClock('2025-03-20T12:00');
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

test.each([
  { action: ADD_WEIGHT_GOAL.TRIGGER(150.5), method: 'POST', isImperial: true, value: 2408 },
  { action: EDIT_WEIGHT_GOAL.TRIGGER(150.1), method: 'PATCH', isImperial: true, value: 2402 },
  { action: EDIT_WEIGHT_GOAL.TRIGGER(68.3), method: 'PATCH', isImperial: false, value: 68300 },
])('a goal is sent as $value by $method', async ({ action, method, isImperial, value }) => {
  const record = { ...goal, value_imperial: value, value_metric: value };
  const { store, requests } = fakeWeights({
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
  const { store, banners } = fakeWeights({ answers });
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
const newGoal = weightGoal(140);

test.each([
  { change: 'goal', load: GET_WEIGHT_GOAL.TRIGGER(), action: EDIT_WEIGHT_GOAL.TRIGGER(140) },
  { change: 'first goal', load: GET_WEIGHT_GOAL.TRIGGER(), action: ADD_WEIGHT_GOAL.TRIGGER(140) },
  { change: 'height', load: GET_WEIGHT_PROFILE.TRIGGER(), action: setHeight(72) },
  { change: 'height', load: CREATE_WEIGHT_PROFILE(), action: setHeight(72) },
  { change: 'starting weight', load: GET_WEIGHT_PROFILE.TRIGGER(), action: setStartingWeight },
  // The back end has processed the request; only the response was lost.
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
  const { store } = fakeWeights({ answers });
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
  const { store, sent } = fakeWeights({ answers: { 'PATCH weight-profile/': 'no connection' } });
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
  // The response to this change contains the old height too.
  { first: setStartingWeight, body: { is_imperial: true, starting_weight: 200 } },
])(
  'a height set while $body is on its way has the last word, in the unit in which it was given',
  async ({ first, body }) => {
    const answers: Answers = {
      'PATCH weight-profile/': late(3000, { data: { data: { ...profile, height_imperial: 70 } } }),
    };
    const { store, requests } = fakeWeights({ answers });
    const sent = () =>
      requests.flatMap((request) => (request.method === 'PATCH' ? [request.body] : []));
    store.dispatch(first);
    await pass();
    answers['PATCH weight-profile/'] = { data: { data: { ...profile, height_imperial: 72 } } };
    // A load that ends in between shows the old height again, and the member can press it.
    store.dispatch(GET_WEIGHT_PROFILE.COMPLETED({ data: profile }));
    store.dispatch(setHeight(72));
    await pass();
    expect(sent()).toEqual([body]);
    store.dispatch(EDIT_UNITS_SETTINGS.COMPLETED({ is_imperial: false } as TrackerUser));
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
  // The back end reads the goal in the units that the member has just changed to.
  const read = ({ body }: FakeRequest) => {
    const { value } = body as { value: number };
    const [value_imperial, value_metric] = row.isImperial
      ? [Math.round(value / 28.35), value]
      : [value, Math.round(value * 28.35)];
    return { data: { data: { ...goal, value_imperial, value_metric } } };
  };
  const { store, requests } = fakeWeights({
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
  const { store } = fakeWeights();
  store.dispatch(GET_WEIGHT_GOAL.COMPLETED(goal));
  store.dispatch(DELETE_WEIGHT_GOAL.TRIGGER());
  await pass();
  expect(getWeightGoal(store.getState())).toBe(0);
});

test.each([
  { refusal: 'Weight Profile already exists', goals: 1, shown: [] },
  { refusal: 'Weight Profile is locked', goals: 0, shown: [ERROR_NETWORK] },
])('a first goal after "$refusal"', async ({ refusal, goals, shown }) => {
  const { store, requests, banners } = fakeWeights({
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
  created: FakeResponse;
  found: number;
  is_imperial: boolean;
  flag: true | null;
}>([
  { marketCode: 'US', created: { status: 201 }, found: 200, is_imperial: true, flag: true },
  { marketCode: 'SG', created: { status: 409 }, found: 200, is_imperial: false, flag: true },
  { marketCode: 'SG', created: { status: 500 }, found: 404, is_imperial: false, flag: null },
])('a profile for $marketCode, made $created and found $found', async (given) => {
  const { store, requests } = fakeWeights({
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
  expect(getWeightProfileCreated()).toBe(given.flag);
});
