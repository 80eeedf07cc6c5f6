/*
 * Runs `request` against a fake back end and compares the outcome it returns, the actions that
 * reach the reducers and the banners. The third case gets a response without an error, which
 * `succeeds` turns into a failure.
 */
import { put } from 'typed-redux-saga';
import { eAPI } from '@/core/http/clients';
import { actionFamily, none, payload } from './actionFamily';
import { fakeStore } from './fakeStore';
import { request } from './request';

const SAVE = actionFamily('Save', { STARTED: none, COMPLETED: payload<unknown>(), FAILED: none });

test.each([
  { answer: { data: '' }, succeeded: true },
  { answer: { status: 503 }, succeeded: false },
  { answer: { data: '' }, succeeds: () => false, succeeded: false },
])('case %#: $answer succeeds: $succeeded', async ({ answer, succeeds, succeeded }) => {
  const { run, passed, banners } = fakeStore({
    slices: { nothing: () => null },
    answers: { 'POST notes': answer },
  });
  // Redux has already sent its own initial actions through the reducer.
  passed.length = 0;
  const outcome = await run(() =>
    request(SAVE, () => eAPI.post('notes', {}, {}, { silent: true }), {
      succeeds,
      banner: 'Not saved',
      *beforeCompleted() {
        // Has to appear before COMPLETED, and not at all after a failure.
        yield* put({ type: 'Reload' });
      },
    }),
  ).toPromise();

  expect(outcome.succeeded).toBe(succeeded);
  const ending = succeeded ? ['Reload', SAVE.COMPLETED.type] : [SAVE.FAILED.type];
  expect(passed).toEqual([SAVE.STARTED.type, ...ending]);
  expect(banners).toEqual(succeeded ? [] : ['Not saved']);
});
