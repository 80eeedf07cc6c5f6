/*
 * Checks the requests that the single-log goal calls send, using a fake server that answers each
 * with empty data.
 */
import { healthyHabitsAPI } from '@/core/http/clients';
import { fakeServer } from '@/core/http/fakeServer';
import { motionSettingsApi } from './api';

test("a goal of one day is added, renamed and deleted on that day's log, never on the profile", async () => {
  const requests = fakeServer([healthyHabitsAPI], () => ({ data: {} }));

  await motionSettingsApi.addMotionChallenge({ id: 77, challenge: 'Walk' });
  await motionSettingsApi.editMotionChallenge({ id: 77, challengeId: 5, challenge: 'Run' });
  await motionSettingsApi.deleteMotionChallenge({ id: 77, challengeId: 5 });

  // The array's length must match too, so an additional request, such as one to the profile, would
  // fail the test. 77 is the log, 5 the goal.
  expect(requests).toMatchObject([
    { method: 'POST', path: 'motion-log/77/challenge/', body: [{ challenge: 'Walk' }] },
    { method: 'PATCH', path: 'motion-log/77/challenge/5/', body: { challenge: 'Run' } },
    { method: 'DELETE', path: 'motion-log/77/challenge/5/' },
  ]);
});
