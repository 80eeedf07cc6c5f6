import { screen } from '@testing-library/react';
import type { Answers } from '@/core/store/fakeStore';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { GET_MOTION_PROFILE } from '@/trackers/motion/actions';
import { fakeMotion, motionDashboard, motionLog } from '@/trackers/motion/fakeMotion';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button, canSave, field, type } from '@/ui/renderedControls';
import { MotionSettings } from './MotionSettings';

fakeClock('2026-03-12T10:00');

const walk = { id: 12, challenge: 'Walk' };
const swim = { id: 5, challenge: 'Swim' };

/** A day of 4000 steps, with two daily goals. */
async function open(answers?: Answers) {
  const dashboard = motionDashboard(motionLog(4000), { challenges: [walk, swim] });
  const app = fakeMotion({ dashboard, answers });
  renderScreens({ MotionSettings }, app.store);
  await pass();
  return app;
}

test('a new step goal is reported with what was achieved of the old one', async () => {
  const { requests } = await open({ 'PATCH motion-profile/': 'no answer' });
  await press(button('Step Goal 4000 steps'));
  expect(field().value).toBe('');
  type('9000');
  await press(button('Save'));

  expect(requests).toMatchObject([{ body: { goal: 9000 } }]);
  expect(trackedEvents()).toMatchObject([
    ['habit_goal', { original_value: '4000', set_value: '9000', goal_achieved: true }],
  ]);
});

test("goals that didn't load are not shown as none, and another try makes a missing profile", async () => {
  const answers: Answers = {
    'GET motion-profile/dashboard/': { status: 400, data: 'Please activate Motion Profile' },
    'POST motion-profile/': () => {
      answers['GET motion-profile/dashboard/'] = { data: { data: motionDashboard() } };
      return { status: 201 };
    },
  };
  const { store } = fakeMotion({ answers });
  store.dispatch(GET_MOTION_PROFILE.TRIGGER());
  renderScreens({ MotionSettings }, store);
  await pass();
  expect(screen.queryAllByText(/^0 steps$|^0\/3$/)).toEqual([]);

  await press(button('Try again'));
  expect(screen.queryAllByText(/^4000 steps$|^0\/3$/)).toHaveLength(2);
  expect(screen.queryByText('Try again')).toBeNull();
});

test("a goal's text can be saved once it was changed, but never empty", async () => {
  await open();
  await press(button('Edit goal: Walk'));
  expect([field().value, canSave()]).toEqual(['Walk', false]);

  type('');
  expect(canSave()).toBe(false);
  type('Walk');
  expect(canSave()).toBe(true);
  expect(screen.queryByText('characters: 4/128')).not.toBeNull();
});

test('what was typed for one goal and abandoned does not show for the next', async () => {
  await open();
  await press(button('Edit goal: Walk'));
  type('Run');
  await press(button('Close'));
  await press(button('Edit goal: Swim'));
  expect([field().value, canSave()]).toEqual(['Swim', false]);
});

test.each([
  { opener: 'Add a daily motion goal', stored: [walk, swim], reopened: ['Run', true] },
  { opener: 'Edit goal: Walk', stored: [walk, swim], reopened: ['Run', true] },
  // The failed save did reach the back end; only its response was lost.
  {
    opener: 'Add a daily motion goal',
    stored: [{ id: 13, challenge: 'Run' }],
    reopened: ['', false],
  },
])('after a failed save, "$opener" opens as $reopened', async ({ opener, stored, reopened }) => {
  const data = motionDashboard(motionLog(4000), { challenges: stored });
  await open({
    'POST motion-profile/challenge/': { status: 504 },
    'PATCH motion-profile/challenge/12/': { status: 504 },
    'GET motion-profile/dashboard/': { data: { data } },
  });
  await press(button(opener));
  type('Run');
  await press(button('Save'));
  await press(button(opener));
  expect([field().value, canSave()]).toEqual(reopened);
});

test('a second press does not delete the goal that has moved up under the finger', async () => {
  const { requests } = await open({ 'DELETE motion-profile/challenge/5/': { status: 204 } });
  await press(button('Delete goal: Swim'));
  await press(button('Delete goal: Walk'));

  expect(requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
  expect(screen.queryByText('1/3')).not.toBeNull();
});
