/** @jest-environment node */
import { testClient } from './testClient';

/**
 * With the clock held at this moment, the made-up history ends on 11 March and the day in `today`
 * is free.
 */
const { call, signIn } = testClient(new Date('2026-03-12T14:00:00Z'));

const weights = '/healthy-habits/weight-logs';
const today = '2026-03-12 08:05:00';

test('one weight a day: added, refused, moved, removed', async () => {
  await signIn('ana@example.com');
  const entry = { weight: { weightInPounds: 180.5 }, entryDateandTime: today, source: 'manual' };
  const added = (await call(`POST ${weights}`, entry)).data.data;
  const newest = async () => (await call(`GET ${weights}`)).data.data[0];
  // 180.5 lb × 0.45359237 = 81.873, kept as 81.87 kg. The space in the time that was sent has
  // become a "T", and the BMI comes from the height in the member's starting profile.
  expect(await newest()).toEqual({
    id: added.id,
    weight: { weightInPounds: 180.5, weightInKilos: 81.87 },
    entryDateandTime: '2026-03-12T08:05:00',
    notes: '',
    source: 'manual',
    bmi: 29,
  });
  // The check compares days and ignores the time, so a later hour on 12 March would be refused
  // too.
  expect((await call(`POST ${weights}`, entry)).status).toBe(400);

  // The member has changed to kilograms since.
  const onto = (day: string) =>
    call(`PATCH ${weights}/${added.id}/`, {
      weight: { weightInKilos: 81.87 },
      notes: 'late',
      entryDateandTime: `${day} 09:00:00`,
    });
  // The history fills 11 March, so the move is refused before anything in the entry changes.
  // Staying on 12 March works, because an entry doesn't count as its own rival.
  expect((await onto('2026-03-11')).status).toBe(400);
  expect((await onto('2026-03-12')).status).toBe(200);
  // 81.87 kg equals the held value, so the pounds stay at 180.5. Converted back, they would have
  // become 180.49.
  expect(await newest()).toMatchObject({
    weight: { weightInPounds: 180.5 },
    entryDateandTime: '2026-03-12T09:00:00',
    notes: 'late',
  });

  await call(`DELETE ${weights}/${added.id}`);
  expect((await newest()).entryDateandTime).toContain('2026-03-11');
});

test('a year comes in pages that hold every entry once; a full month has 31', async () => {
  await signIn('ana@example.com');
  // The range is written day first, unlike the dates in the entries.
  const range = (from: string, to: string, rest: string) =>
    call(`GET ${weights}/?days_from=${from}&days_to=${to}&${rest}`);
  // Compares text: "2026-01-01T…" sorts after "2026", and any day of 2025 before it.
  const all = (await call(`GET ${weights}`)).data.data.filter(
    ({ entryDateandTime }: { entryDateandTime: string }) => entryDateandTime >= '2026',
  );
  // From 1 January to 11 March there are 31 + 28 + 11 = 70 entries, which makes pages of 30, 30
  // and 10.
  const pages = await Promise.all(
    [0, 30, 60].map((offset) => range('01-01-2026', '31-12-2026', `limit=30&offset=${offset}`)),
  );
  expect(pages.map(({ data }) => [data.currentPage, data.totalPages])).toEqual([
    [1, 3],
    [2, 3],
    [3, 3],
  ]);
  // Comparing the joined pages with the full list catches an entry that is repeated or skipped at
  // a page's edge, as well as a wrong order.
  expect(pages.flatMap(({ data }) => data.data)).toEqual(all);
  expect((await range('01-01-2026', '31-01-2026', 'limit=31')).data.data).toHaveLength(31);
});

test.each([
  {
    email: 'ana@example.com',
    goal: 2408,
    held: { value_imperial: 2408, value_metric: 68266 },
    weight: { weightInPounds: 150.5 },
    height: 70,
    heights: { height_imperial: 70, height_metric: 178 },
    range: [129.2, 174.6],
  },
  {
    email: 'mei@example.com',
    goal: 72900,
    held: { value_imperial: 2571, value_metric: 72900 },
    weight: { weightInKilos: 72.9 },
    height: 178,
    heights: { height_imperial: 70, height_metric: 178 },
    range: [58615, 79210],
  },
])('goal and height of $email are read in the units of the member', async (member) => {
  await signIn(member.email);
  const goal = () => call('GET /healthy-habits/weight-goal');
  await call('POST /healthy-habits/weight-goal', { value: member.goal, type: 'loss' });
  // Setting a goal doesn't compare it with earlier weights. It stays open until the next weight is
  // saved.
  expect((await goal()).data.data).toMatchObject({ ...member.held, achieved_date: null });

  await call(`POST ${weights}`, {
    weight: member.weight,
    entryDateandTime: today,
    source: 'manual',
  });
  expect((await goal()).data.data.achieved_date).toContain('2026-03-12');

  const profile = await call('PATCH /healthy-habits/weight-profile', { height: member.height });
  expect(profile.data.data).toMatchObject(member.heights);
  const graph = await call(
    'GET /healthy-habits/v2/weight-logs/graph/?days_from=12-03-2026&days_to=12-03-2026',
  );
  expect(graph.data.data.healthy_weight_range).toEqual(member.range);
  expect(graph.data.data.weight_logs).toHaveLength(1);
});

test('a year of weights comes as one point a month', async () => {
  await signIn('new@example.com');
  for (const [day, pounds] of [
    ['2026-02-03', 200],
    ['2026-02-20', 197],
    ['2026-03-05', 196],
  ]) {
    await call(`POST ${weights}`, {
      weight: { weightInPounds: pounds },
      entryDateandTime: `${day} 08:00:00`,
      source: 'manual',
    });
  }
  const graph = await call(
    'GET /healthy-habits/v2/weight-logs/graph/?days_from=01-12-2025&days_to=31-01-2027',
  );
  // February is (200 + 197) / 2 = 198.5. Months without a weight give no point, and March is dated
  // on its last day although that is still to come.
  expect(graph.data.data.weight_logs).toMatchObject([
    { entryDateandTime: '2026-03-31T00:00:00', weight: { weightInPounds: 196 } },
    { entryDateandTime: '2026-02-28T00:00:00', weight: { weightInPounds: 198.5 } },
  ]);
});

test('weights from the phone fill free days and leave what was typed in', async () => {
  await signIn('new@example.com');
  const manual = { weight: { weightInPounds: 200 }, entryDateandTime: today, source: 'manual' };
  await call(`POST ${weights}`, manual);
  const sync = (pounds: number) =>
    call('POST /healthy-habits/weight-log/sync/apple/', [
      { entryDateandTime: today, weightInPounds: pounds },
      { entryDateandTime: '2026-03-10 20:00:00', weightInPounds: pounds },
    ]);
  // The first sync adds 10 March with 210. The second finds that entry under its own source and
  // overwrites it with 205, while the typed 200 stays through both.
  await sync(210);
  await sync(205);
  const list = (await call(`GET ${weights}`)).data.data;
  expect(
    list.map((entry: { source: string; weight: { weightInPounds: number } }) => [
      entry.source,
      entry.weight.weightInPounds,
    ]),
  ).toEqual([
    ['manual', 200],
    ['apple_health', 205],
  ]);
});

test('a weight profile is made once', async () => {
  await signIn('new@example.com');
  const create = () => call('POST /healthy-habits/weight-profile', { is_imperial: true });
  expect((await create()).status).toBe(201);
  expect(await create()).toMatchObject({
    status: 400,
    data: { data: 'Weight Profile already exists' },
  });
});
