/** @jest-environment node */
import { testClient } from './testClient';

// 23:50 on the 12th in New York, where Ana lives.
const { call, signIn } = testClient(new Date('2026-03-13T03:50:00Z'));

/**
 * Replaces just the first space, so "GET v2/meal-daily" becomes "GET
 * /healthy-habits/v2/meal-daily". The caller's body is spread last and can override `opt_in`. The
 * phone's time is local although it ends in "Z".
 */
const ask = (request: string, body?: object, phoneTime = '2026-03-12T23:50:00Z') =>
  call(request.replace(' ', ' /healthy-habits/'), body && { opt_in: false, ...body }, {
    'X-timestamp': phoneTime,
  });
/**
 * The first `data` is the body of the answer, the second the field in it that wraps the result.
 */
const read = async (...request: Parameters<typeof ask>) => (await ask(...request)).data.data;
const dashboard = (day = '12-03-2026') => read(`GET v2/meal-profile/dashboard/?log_date=${day}`);

const meal = { types: [1], log_date: '12-03-2026', log_time: '08:00:00' };

/**
 * The made-up days end yesterday, so today's record has to be started before a meal can be logged.
 */
async function beginToday() {
  await signIn('ana@example.com');
  const { id } = await read('POST v2/meal-daily', { log_date: meal.log_date });
  return { id, logs: `v2/meal-daily/${id}/logs` };
}

test('a new member has nothing until she creates her one profile', async () => {
  await signIn('new@example.com');
  expect((await ask('GET v2/meal-profile/dashboard?log_date=12-03-2026')).status).toBe(404);

  const profile = { goal: 6, meal_interval: 150, reset_time: '2023-05-01T00:00:00Z' };
  expect((await ask('POST v2/meal-profile', profile)).status).toBe(201);
  expect((await ask('POST v2/meal-profile', profile)).status).toBe(400);
  const today = await dashboard();
  expect(today).toMatchObject({ ...profile, first_meal_time: null, meal_logs: [] });
  // The id is undefined without a record for the day, and JSON drops undefined fields.
  expect(today).not.toHaveProperty('meal_daily_id');
  expect(await read('GET v2/meal-daily')).toEqual([]);
});

test("Ana's two months end yesterday; without a timeframe the month is her phone's", async () => {
  await signIn('ana@example.com');
  // The three newest made-up days: five Zestlets and a Verdalo meal make 6; four Zestlets make 4,
  // as the snack doesn't count; a sixth Zestlet makes 7.
  expect((await read('GET v2/meal-daily')).slice(0, 3)).toMatchObject([
    { log_date: '11-03-2026', meals_logged: 6, goal: 6, status: 'complete' },
    { log_date: '10-03-2026', meals_logged: 4, status: 'partial' },
    { log_date: '09-03-2026', meals_logged: 7, status: 'extra' },
  ]);
  // 62 made-up days before 12 March reach back to 9 January.
  expect((await read('GET v2/meal-daily?timeframe=01-01-2026')).at(-1).log_date).toBe('09-01-2026');
  // The phone's clock picks February, although the server's is in March. The 28th is the twelfth
  // day back, which falls on the empty day of the made-up week and has no record, so the 27th is
  // the newest.
  const [newest] = await read('GET v2/meal-daily', undefined, '2026-02-28T23:50:00Z');
  expect(newest.log_date).toBe('27-02-2026');
});

test('the dashboard is worked out from the logs', async () => {
  const { id, logs } = await beginToday();
  expect(await dashboard()).toMatchObject({ meal_daily_id: id, next_meal_time: '07:00:00' });

  // Logged out of order to test the sorting. Types 2 and 7 don't count as meals, so this late
  // entry must not move the next meal time.
  await ask(`POST ${logs}`, { ...meal, types: [2, 7], log_time: '23:50:00', condiments: 1 });
  // Two meals in one log. With the one at 08:00 that makes 3 of 6, and 22:00 plus 150 minutes
  // gives 00:30.
  await ask(`POST ${logs}`, { ...meal, types: [0, 1], log_time: '22:00:00', greens: 3, fats: 2 });
  await ask(`POST ${logs}`, { ...meal, greens: 1 });
  expect(await dashboard()).toMatchObject({
    meals_logged: 3,
    meal_logs: [
      { log_time: '08:00:00', meal_number: 1 },
      { log_time: '22:00:00', meal_number: 2 },
      { log_time: '23:50:00', meal_number: 3 },
    ],
    meal_types: { zestlets: 2, vdo: 1, snack: 1, eaa: 0, whey: 0, other: 1 },
    nutritional_facts: { greens: 4, fats: 2, condiments: 1 },
    next_meal_time: '00:30:00',
  });
  expect((await ask('POST v2/meal-daily', { log_date: meal.log_date })).status).toBe(400);
  expect(await read('GET meal-log/daily?log_date=12-03-2026')).toMatchObject({ id, goal: 6 });
});

test('a meal moves to a day without a record, is removed, and so is the day', async () => {
  const { logs } = await beginToday();
  const { id } = await read(`POST ${logs}`, meal);
  // 7 March is the fifth day back, for which nothing was made up, so the move has to start a
  // record.
  await ask(`PATCH ${logs}/${id}`, { ...meal, log_date: '07-03-2026', notes: 'late' });
  expect((await dashboard()).meal_logs).toEqual([]);
  const { meal_daily_id, meal_logs } = await dashboard('07-03-2026');
  expect(meal_logs).toMatchObject([{ id, notes: 'late' }]);

  // The meal has left the old day, so its old path no longer finds it.
  expect((await ask(`DELETE ${logs}/${id}`, {})).status).toBe(404);
  await ask(`DELETE v2/meal-daily/${meal_daily_id}/logs/${id}`, {});
  expect(await read('GET meal-log/daily?log_date=07-03-2026')).toMatchObject({
    status: 'incomplete',
  });
  await ask(`DELETE v2/meal-daily/${meal_daily_id}`);
  expect(await dashboard('07-03-2026')).not.toHaveProperty('meal_daily_id');
});

test('settings are kept; a new goal holds from today on', async () => {
  await beginToday();
  // Separate changes show that a field left out of one request keeps its value.
  await ask('PATCH v2/meal-profile', { goal: 4 });
  await ask('PATCH v2/meal-profile', { meal_interval: 180 });
  const profile = await read('PATCH v2/meal-profile', { first_meal_time: '2026-03-12T19:05:00Z' });
  await ask(`PATCH meal-profile/${profile.id}`, { is_active: false });
  expect(await dashboard()).toMatchObject({
    is_active: false,
    meal_daily_goal: 4,
    meal_interval: 180,
    first_meal_time: '19:05:00',
  });
  // Yesterday's record keeps its goal of 6, while the profile shows the new one.
  expect(await dashboard('11-03-2026')).toMatchObject({ goal: 4, meal_daily_goal: 6 });
});

// Each case spoils one field of a valid meal. An undefined `opt_in` overrides the helper's `false`
// and is then dropped from the JSON.
test.each([
  { fault: "another day's date", change: { log_date: '13-03-2026' } },
  { fault: 'a 12-hour time', change: { log_time: '8:00 AM' } },
  { fault: 'ten greens', change: { greens: 10 } },
  { fault: 'a contact key of null', change: { contact_key: null } },
  { fault: 'no opt-in', change: { opt_in: undefined } },
])('a meal with $fault is refused', async ({ change }) => {
  const { logs } = await beginToday();
  expect((await ask(`POST ${logs}`, { ...meal, ...change })).status).toBe(400);
  // A refusal must leave nothing behind in the day.
  expect((await dashboard()).meal_logs).toEqual([]);
});
