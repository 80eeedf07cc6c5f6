/** @jest-environment node */
import { testClient } from './testClient';

const { call, signIn } = testClient(new Date('2026-03-12T14:00:00Z'));

test('journal notes come newest first, and a deleted one answers without a body', async () => {
  await signIn('new@example.com');
  const note = (log_date: string, log_time: string) =>
    call('POST /healthy-habits//journal/?', { log_date, log_time, entry: log_time, habits: [4] });
  // Sent out of order on purpose. The February note has the latest clock time and the highest day
  // number, so it comes last only if the order goes by the whole date, year first, before the
  // time.
  await note('12-03-2026', '09:05:00');
  await note('28-02-2026', '23:00:00');
  const { data: latest } = await note('12-03-2026', '13:00:00');
  const times = async () =>
    (await call('GET /healthy-habits//journal/?')).data.map(
      ({ log_time }: { log_time: string }) => log_time,
    );
  expect(await times()).toEqual(['13:00:00', '09:05:00', '23:00:00']);
  expect((await call(`DELETE /healthy-habits//journal/${latest.id}/?`)).status).toBe(204);
  expect(await times()).toEqual(['09:05:00', '23:00:00']);
});
