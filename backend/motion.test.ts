/** @jest-environment node */
import { testClient } from './testClient';

/**
 * At this moment it is 12 March both in New York and in Singapore, so the members below share one
 * "today".
 */
const { call, signIn } = testClient(new Date('2026-03-12T14:00:00Z'));

/**
 * The header carries the phone's day, which decides what counts as today. A test passes another
 * `day` to move on without changing the clock.
 */
const send = (method: string, path: string, body?: unknown, day = '2026-03-12') =>
  call(`${method} /healthy-habits/motion-${path}`, body, { 'X-timestamp': `${day}T10:00:00Z` });
const read = async (path: string, day?: string) =>
  (await send('GET', path, undefined, day)).data.data;
/**
 * `log_date` is written day first, unlike the header. Fields in `more` are added to the body, such
 * as the source or ticked goals.
 */
const addLog = async (log_date: string, total_logged: number, more = {}) =>
  (await send('POST', 'log', { log_date, total_logged, ...more })).data.data.daily_log;

/**
 * This member has no history and so no step goal. Without the profile made here, the log requests
 * would be refused.
 */
async function beginAnew() {
  await signIn('new@example.com');
  await send('POST', 'profile', { goal: 4000 });
}

test.each([
  { email: 'ana@example.com', goals: 2, oldest: '06-02-2025' },
  { email: 'mei@example.com', goals: 0, oldest: '29-01-2026' },
])('the steps of $email end yesterday', async ({ email, goals, oldest }) => {
  // Ana's year of history is stretched to 400 days, but each tenth day is left out, so her oldest
  // log is 399 days back. Mei's 90 days are cut to 42.
  await signIn(email);
  const { daily_log, challenges } = await read('profile/dashboard');
  expect([daily_log, challenges.length]).toEqual([{ total_logged: 0 }, goals]);
  const days = await read('log');
  expect(days[0].total_logged).toBe(7200);
  expect([days.at(-1).log_date, days[0].status]).toEqual([oldest, 'complete']);
});

test("a second profile is refused, and a new step goal holds from the phone's today on", async () => {
  await beginAnew();
  await addLog('11-03-2026', 5000);
  await addLog('12-03-2026', 5000);
  await send('PATCH', 'profile', { goal: 8000 });
  expect((await send('POST', 'profile', { goal: 4000 })).status).toBe(400);
  // Both days have 5000 steps. Only today's log takes the new goal and falls short of it;
  // yesterday's still meets its 4000.
  expect(await read('log')).toMatchObject([
    { goal: 8000, status: 'incomplete' },
    { goal: 4000, status: 'complete' },
  ]);
  expect(await read('profile/dashboard', '2026-03-13')).toEqual({
    goal: 8000,
    daily_log: { total_logged: 0 },
    challenges: [],
  });
});

test('a day has one log, which keeps its source through an edit', async () => {
  await beginAnew();
  await addLog('10-03-2026', 100);
  const { id } = await addLog('11-03-2026', 200, { source: 'apple_health' });
  const taken = { log_date: '10-03-2026', total_logged: 300 };
  expect((await send('POST', 'log', taken)).status).toBe(400);
  expect((await send('PATCH', `log/${id}`, taken)).status).toBe(400);

  // Sending the log's own date again is no clash, since the log under change is left out of the
  // search. The next request omits the steps, and the 300 must stay.
  await send('PATCH', `log/${id}`, { log_date: '11-03-2026', total_logged: 300 });
  await send('PATCH', `log/${id}`, { log_date: '11-03-2026', notes: 'Walk' });
  expect(await read(`log/${id}`)).toMatchObject({
    total_logged: 300,
    notes: 'Walk',
    source: 'apple_health',
  });
  expect((await send('DELETE', `log/${id}`)).status).toBe(204);
  expect((await send('DELETE', `log/${id}`)).status).toBe(404);
});

test("today's goals follow the profile's, and an earlier day keeps its own", async () => {
  await signIn('ana@example.com');
  const [stairs, walk] = (await read('profile/dashboard')).challenges;
  // The tick names the goal by its profile ID, though the log's copy gets an ID of its own.
  const today = await addLog('12-03-2026', 0, { challenges: [{ ...walk, is_completed: true }] });
  await send('POST', 'profile/challenge', [{ challenge: 'Stretch' }]);
  // Ana now has three goals, the most allowed, so a fourth is refused.
  expect((await send('POST', 'profile/challenge', [{ challenge: 'Swim' }])).status).toBe(400);
  await send('PATCH', `profile/challenge/${walk.id}`, { challenge: 'Run' });
  expect((await send('DELETE', `profile/challenge/${stairs.id}`)).status).toBe(204);

  const [now, yesterday] = await read('log');
  expect(now.challenges).toMatchObject([
    { challenge: 'Run', is_completed: true },
    { challenge: 'Stretch', is_completed: false },
  ]);
  expect(yesterday.challenges).toMatchObject([
    { challenge: stairs.challenge },
    { challenge: walk.challenge },
  ]);

  // Here the ID is that of the copy in the log, not of the profile's goal.
  const path = `log/${today.id}/challenge/${now.challenges[1].id}`;
  const { data } = await send('PATCH', path, { is_completed: true });
  expect(data.data.daily_log.challenges[1].is_completed).toBe(true);
});

test('samples make one log a day however often they come, and leave typed steps alone', async () => {
  await beginAnew();
  await addLog('09-03-2026', 1234, { source: 'manual' });
  for (const value of [5200.4, 6100.5]) {
    await send('POST', 'log/sync/apple', [
      { date: '2026-03-09T00:00:00.000+0800', value },
      { date: '2026-03-10T00:00:00.000+0800', value },
      { date: '2026-03-11T00:00:00.000+0800', value: 0 },
    ]);
  }
  // The second round replaces 5200 with 6100.5, rounded to 6101. The day with 0 steps gets no log.
  expect(await read('log')).toMatchObject([
    { log_date: '10-03-2026', total_logged: 6101, source: 'apple_health' },
    { log_date: '09-03-2026', total_logged: 1234, source: 'manual' },
  ]);
});

test('a range is listed in pages, and drawn by the day or, for a year, by the month', async () => {
  await beginAnew();
  await addLog('20-01-2026', 900);
  await addLog('01-02-2026', 1000);
  await addLog('28-02-2026', 2001);
  const february = 'days_from=01-02-2026&days_to=28-02-2026';
  // Both ends of the range count. Newest first, skipping one leaves 1 February, alone on the
  // second of two pages.
  expect((await send('GET', `log/?${february}&limit=1&offset=1`)).data).toMatchObject({
    data: [{ log_date: '01-02-2026' }],
    currentPage: 2,
    totalPages: 2,
  });
  expect(await read(`log/graph/?${february}`)).toMatchObject([
    { total_logged: 2001 },
    { total_logged: 1000 },
  ]);
  // February averages 1000 and 2001 to 1500.5, rounded to 1501, and each point is dated at its
  // month's end.
  expect(await read('log/graph/?days_from=01-12-2025&days_to=31-01-2027')).toMatchObject([
    { log_date: '28-02-2026', total_logged: 1501 },
    { log_date: '31-01-2026', total_logged: 900 },
  ]);
});
