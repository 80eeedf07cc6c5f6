/** @jest-environment node */
import { testClient } from './testClient';

const { call, signIn } = testClient(new Date('2026-03-12T14:00:00Z'));

test('measurements: one a day for each body part, in pages, with what was lost', async () => {
  await signIn('ana@example.com');
  const waist = '/health-profile/bodymeasurements/waist';
  const first = (await call(`GET ${waist}`)).data;
  // The cursor handed back with the first page is what asks for the next one. Days are year-first
  // strings, so `<` compares them as dates.
  const second = (await call(`GET ${waist}?cursor=${first.cursor}`)).data;
  expect(first.data).toHaveLength(20);
  expect(second.data[0].log_date < first.data[19].log_date).toBe(true);

  const entry = { log_date: '2026-03-12', value: 83.8, is_imperial: false };
  expect((await call(`POST ${waist}`, entry)).data.data.value_imperial).toBe(33);
  expect((await call(`POST ${waist}`, entry)).status).toBe(400);
  const { data } = await call('GET /health-profile/bodymeasurements');
  // 83.8 cm is 32.99 inches, rounded to 33. The oldest made-up waist is 33.5 + 12 * 0.5 = 39.5, so
  // the loss is 6.5.
  expect(data.data.waist).toMatchObject({ value_imperial: 33, diff_imperial: 6.5 });
});
