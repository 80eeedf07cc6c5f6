/** @jest-environment node */
import { testClient } from './testClient';

/**
 * "Yesterday" in these tests is 2026-03-11, counted from this date.
 */
const { call, signIn } = testClient(new Date('2026-03-12T14:00:00Z'));

const root = '/health-profile/bodycomposition';
const summary = async () => (await call(`GET ${root}`)).data.data;
const history = async (part: string) => (await call(`GET ${root}/${part}`)).data.data;
/**
 * Builds an entry both as it is sent and as it is expected back.
 */
const typed = (log_date: string, value: number) => ({ log_date, value, source: 'manual' });

// For the first member, 82 / 1.68² gives 29.1, and 121.1 lb is 54.93 kg. The fat percentage of 33
// is what the lean 67 % leaves.
test.each([
  // 82 kg at 168 cm and 62.5 kg at 160 cm, of which 67 % are lean.
  { email: 'ana@example.com', bmi: 29.1, lean: { value_imperial: 121.1, value_metric: 54.93 } },
  { email: 'mei@example.com', bmi: 24.4, lean: { value_imperial: 92.37, value_metric: 41.9 } },
])('$email was last measured yesterday', async ({ email, bmi, lean }) => {
  await signIn(email);
  expect(await summary()).toEqual({
    bmi: typed('2026-03-11', bmi),
    fat_percentage: typed('2026-03-11', 33),
    lean_mass: { log_date: '2026-03-11', source: 'manual', ...lean },
  });
});

test('a year comes in three pages, which a new entry does not shift', async () => {
  await signIn('ana@example.com');
  const first = (await call(`GET ${root}/bmi`)).data;
  // The new entry goes on top of the list. If the cursor merely counted rows, the last row of the
  // first page would come again on the second.
  await call(`POST ${root}/bmi`, typed('2026-03-12', 29));
  const second = (await call(`GET ${root}/bmi?cursor=${first.cursor}`)).data;
  const third = (await call(`GET ${root}/bmi?cursor=${second.cursor}`)).data;
  const days = [first, second, third].flatMap(({ data }) => data).map(({ log_date }) => log_date);
  // Dates in this form sort correctly as text, so one comparison shows that the days are unique
  // and run from newest to oldest.
  expect(days).toEqual([...new Set(days)].sort().reverse());
  expect(days).toHaveLength(52);
  expect(third.cursor).toBeUndefined();
});

test('a day holds one entry of a part, which can be changed, moved and deleted', async () => {
  await signIn('new@example.com');
  expect(await summary()).toEqual({ bmi: null, fat_percentage: null, lean_mass: null });
  // The steps build on each other. In a PATCH, the query names the entry and the body gives its
  // new day and value, so moving onto the occupied 2026-03-11 fails. Once the BMI of that day has
  // moved to 2026-03-01, deleting it there gives 404. Lean mass is refused here for want of
  // `is_imperial`.
  const steps = [
    ['POST', 'bmi', typed('2026-03-10', 25), 200],
    ['POST', 'bmi', typed('2026-03-11', 26), 200],
    ['POST', 'fat-percentage', typed('2026-03-11', 30), 200],
    ['POST', 'bmi', typed('2026-03-11', 27), 400],
    ['PATCH', 'bmi?log_date=2026-03-10', typed('2026-03-11', 27), 400],
    ['PATCH', 'bmi?log_date=2026-03-10', typed('2026-03-10', 24), 200],
    ['PATCH', 'bmi?log_date=2026-03-11', typed('2026-03-01', 28), 200],
    ['DELETE', 'bmi?log_date=2026-03-11', undefined, 404],
    ['DELETE', 'fat-percentage?log_date=2026-03-11', undefined, 200],
    ['POST', 'lean-mass', typed('2026-03-11', 150), 400],
    ['POST', 'bones', typed('2026-03-11', 3), 404],
  ] as const;
  for (const [method, path, body, wanted] of steps) {
    const { status } = await call(`${method} ${root}/${path}`, body);
    // Method and path are compared too, so that a failure shows which step it was.
    expect([method, path, status]).toEqual([method, path, wanted]);
  }
  expect(await history('bmi')).toEqual([typed('2026-03-10', 24), typed('2026-03-01', 28)]);
  // The newest day counts, not the latest edit: 24 is from 2026-03-10, although 28 was saved after
  // it.
  expect(await summary()).toMatchObject({ bmi: { value: 24 }, fat_percentage: null });
});

test("an import keeps each day's newest sample however often it comes, and spares what was typed", async () => {
  await signIn('new@example.com');
  await call(`POST ${root}/lean-mass`, { ...typed('2026-03-10', 150), is_imperial: true });
  const source = 'apple_health';
  const row = (entryDateAndTime: string, value: number) => ({
    entryDateAndTime,
    value,
    source,
    isImperial: false,
  });
  const sync = (rows: object[]) => call(`POST ${root}/lean-mass/sync/apple`, rows);
  const rows = [row('2026-03-11', 69), row('2026-03-10', 60)];
  await sync(rows);
  // Two rows now share 2026-03-11, and the one that comes first in the list, 70, has to win over
  // 69.
  await sync([row('2026-03-11', 70), ...rows]);
  // One unreadable date refuses the whole batch: the valid row for 2026-03-09 is missing from the
  // history below.
  expect((await sync([row('2026-03-09', 70), row('soon', 70)])).status).toBe(400);

  // The typed 150 lb, or 68.04 kg, outlasts the imported 60 kg of the same day.
  expect(await history('lean-mass')).toEqual([
    { log_date: '2026-03-11', source, value_imperial: 154.32, value_metric: 70 },
    { log_date: '2026-03-10', source: 'manual', value_imperial: 150, value_metric: 68.04 },
  ]);
});
