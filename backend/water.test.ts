/** @jest-environment node */
import { testClient } from './testClient';

const { call, signIn } = testClient(new Date('2026-03-12T14:00:00Z'));

const profile = '/healthy-habits/water-profile';
const logs = '/healthy-habits/water-log';
const at = (time: string) => ({ 'X-timestamp': `${time}:00Z` });
const dashboard = async (headers = {}) =>
  (await call(`GET ${profile}/dashboard/`, undefined, headers)).data.data;
const history = async () => (await call(`GET ${logs}/`)).data.data;

test.each([
  { email: 'ana@example.com', goal: [64, 1892.7], total: [64, 1892.7], status: 'complete' },
  { email: 'mei@example.com', goal: [68, 2011], total: [67.6, 2000], status: 'incomplete' },
])('$email has two months that end yesterday', async ({ email, goal, total, status }) => {
  await signIn(email);
  expect(await dashboard()).toEqual({
    goal_imperial: goal[0],
    goal_metric: goal[1],
    daily_log: { total_logged_imperial: 0, total_logged_metric: 0 },
  });
  const days = await history();
  expect(days[0]).toMatchObject({
    log_date: '11-03-2026',
    total_logged_imperial: total[0],
    total_logged_metric: total[1],
    status,
  });
  expect(days.at(-1).log_date).toBe('12-01-2026');
});

test.each([
  { sent: { is_imperial: false, goal: 1500 }, goal: [50.7, 1500] },
  { sent: { is_imperial: true, goal: 0 }, goal: [64, 1892.7] },
  { sent: { is_imperial: true }, goal: [64, 1892.7] },
])('a new member gets one profile from $sent', async ({ sent, goal }) => {
  await signIn('new@example.com');
  expect(await call(`GET ${profile}/dashboard/`)).toMatchObject({
    status: 404,
    data: { errorDetails: 'Please activate Water Profile' },
  });
  expect((await call(`POST ${profile}/`, sent)).status).toBe(201);
  expect((await call(`POST ${profile}/`, { is_imperial: true, goal: 10 })).status).toBe(400);
  expect(await dashboard()).toMatchObject({ goal_imperial: goal[0], goal_metric: goal[1] });
  expect(await history()).toEqual([]);
});

test("a drink at 23:50 stays on the phone's day, whatever the back end's clock says", async () => {
  await signIn('ana@example.com');
  const late = at('2026-03-13T23:50');
  const drink = () => call(`POST ${logs}//`, { total_logged: 8 }, late);
  expect((await drink()).data.data.daily_log).toMatchObject({ total_logged_metric: 236.6 });
  expect((await drink()).status).toBe(400);
  expect((await history())[0].log_date).toBe('13-03-2026');
  expect((await dashboard(at('2026-03-14T00:10'))).daily_log.id).toBeUndefined();
});

test('a note leaves the total alone, also after a change of units', async () => {
  await signIn('mei@example.com');
  const { id } = (await call(`POST ${logs}//`, { total_logged: 500 })).data.data.daily_log;
  await call('PATCH /healthy-habits/user/', { is_imperial: true });
  const change = async (body: object) =>
    (await call(`PATCH ${logs}/${id}/`, body)).data.data.daily_log;
  expect(await change({ total_logged: 16.9, notes: 'Tea' })).toMatchObject({
    total_logged_metric: 500,
  });
  expect(await change({ total_logged: 24 })).toEqual({
    id,
    total_logged_imperial: 24,
    total_logged_metric: 709.8,
    notes: 'Tea',
  });
});

test('a new goal counts from today on', async () => {
  await signIn('ana@example.com');
  await call(`POST ${logs}//`, { total_logged: 64 });
  const { data } = await call(`PATCH ${profile}/`, { goal: 80, is_imperial: true });
  expect(data.data).toEqual({ goal_imperial: 80, goal_metric: 2365.9 });
  expect((await history()).slice(0, 2)).toMatchObject([
    { total_logged_imperial: 64, status: 'incomplete' },
    { total_logged_imperial: 64, status: 'complete' },
  ]);
});

test('one log a day: added, refused, moved, removed', async () => {
  await signIn('ana@example.com');
  const before = await history();
  const entry = { log_date: '02-03-2026', total_logged: 40 };
  const { id } = (await call(`POST ${logs}/`, entry)).data.data;
  expect((await call(`POST ${logs}/`, entry)).status).toBe(400);

  const statusOf = async (change: object) =>
    (await call(`PATCH ${logs}/${id}/`, { ...entry, ...change })).status;
  expect(await statusOf({ log_date: '11-03-2026' })).toBe(400);
  expect(await statusOf({ log_date: '31-02-2026' })).toBe(400);
  expect(await statusOf({ total_logged: 1000 })).toBe(400);
  expect(await statusOf({ log_date: '12-03-2026' })).toBe(200);
  expect((await dashboard()).daily_log).toMatchObject({ id, total_logged_imperial: 40 });

  await call(`DELETE ${logs}/${id}/`);
  expect(await history()).toEqual(before);
});
