/*
 * Runs the tile and the screens behind it on a fake back end, and checks what is shown, which
 * requests go out and which events are tracked. `renderTile` registers Today, the tracker and its
 * settings on one store, so a test can press its way from one to the next. The clock starts at
 * 10:00, which is why a wait of 14 hours ends at midnight. The banner is replaced by one mock
 * function that all the tests share.
 */
import { act, screen } from '@testing-library/react';
import { trackedData } from '@/core/telemetry/trackedEvents';
import {
  ENABLE_DISABLE_GOOGLE_FIT,
  GET_MOTION_PROFILE,
  RESET_MOTION_TRACKER,
} from '@/trackers/motion/actions';
import { fakeMotion, motionDashboard, motionLog } from '@/trackers/motion/fakeMotion';
import { getMotionDailyTotalLogged } from '@/trackers/motion/selectors';
import { MotionSettings } from '@/trackers/motion/settings/MotionSettings';
import { EnableMotionTracker } from '@/trackers/motion/tracker/EnableMotionTracker';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { button, field, type } from '@/ui/renderedControls';
import { testIDs } from '@/ui/testIDs/testIDs';
import { MotionTile } from './MotionTile';
import { useOpenMotionTracker } from './useOpenMotionTracker';

// Mocked, because animations end at once in these tests, and the banner would disappear with them.
const mockPlayBanner = jest.fn();
// Jest lifts this call above the imports, and lets the factory refer to an outer variable only if
// its name begins with `mock`. The variable is read when the hook runs, by which time it has its
// value.
jest.mock('@/trackers/tile/useGoalBanner', () => ({
  useGoalBanner: () => ({ play: mockPlayBanner }),
}));

fakeClock('2026-03-12T10:00');
// The mock outlives a single test, so calls left over from an earlier one would spoil the counts
// of banners.
beforeEach(() => {
  mockPlayBanner.mockClear();
});

/**
 * A component of its own, because `useOpenMotionTracker` is a hook and has to be called while
 * rendering.
 */
const Today = () => <MotionTile onPress={useOpenMotionTracker('today')} />;

/** Renders Today. Unless `options` say otherwise, the back end doesn't respond to writes of the log. */
async function renderTile(options: Parameters<typeof fakeMotion>[0]) {
  const answers = {
    'POST motion-log/': 'no answer',
    'PATCH motion-log/77/': 'no answer',
  } as const;
  // `options` come last, and their `answers` replace the default ones as a whole: a test that
  // passes its own has to list each write it wants answered or left open.
  const app = fakeMotion({ answers, ...options });
  renderScreens(
    {
      Today,
      [screens.MotionTracker]: EnableMotionTracker,
      [screens.MotionSettings]: MotionSettings,
    },
    app.store,
  );
  await pass();
  return app;
}

// The percentage is rounded down: 3,999 of 4,000 is 99.975 and reads 99%, so 100% isn't shown too
// early. 2,320 of 4,000 is exactly 58, which a division before the multiplication would turn into
// 57. A goal of 0 reads 0% instead of dividing by zero.
test.each([
  { total: 1500, goal: 1000, shown: ['1,500', '/1,000 steps', '150%'] },
  { total: 2320, goal: 4000, shown: ['2,320', '/4,000 steps', '58%'] },
  { total: 3999, goal: 4000, shown: ['3,999', '/4,000 steps', '99%'] },
  { total: 0, goal: 1, shown: ['0', '/1 step', '0%'] },
  { total: 20, goal: 0, shown: ['20', '/0 steps', '0%'] },
])('$total steps against a goal of $goal read $shown', async ({ total, goal, shown }) => {
  await renderTile({ dashboard: motionDashboard(motionLog(total), { goal }) });
  // Keeps the texts that were found, so a failure shows which one is missing.
  expect(shown.filter((text) => screen.queryByText(text))).toEqual(shown);
});

test('the placeholder stands for the first load only', async () => {
  const { store } = await renderTile({});
  expect(screen.queryByTestId(testIDs.skeletonLoader)).not.toBeNull();

  // One load completes and the next one starts, with no answer to the second: the steps of the
  // first must still be there.
  act(() => {
    const data = motionDashboard(motionLog(1200));
    store.dispatch(GET_MOTION_PROFILE.COMPLETED({ data, day: '2026-03-12' }));
    store.dispatch(GET_MOTION_PROFILE.STARTED());
  });
  expect(screen.queryByText('1,200')).not.toBeNull();
});

test.each([
  { load: 'is on its way', answer: 'no answer', canRetry: false },
  { load: 'has failed', answer: { status: 503 }, canRetry: true },
] as const)(
  "the tracker's screen shows no steps while their load $load",
  async ({ answer, canRetry }) => {
    // The tracker's screen is rendered alone, without Today beneath it, so it can't rely on the
    // tile for its loading state.
    const { store } = fakeMotion({
      answers: { 'GET motion-profile/dashboard/': answer },
    });
    renderScreens({ [screens.MotionTracker]: EnableMotionTracker }, store);
    await pass();
    expect(screen.queryByText('/0 steps')).toBeNull();
    expect(screen.queryByText('Try again') !== null).toBe(canRetry);
  },
);

test.each([null, false])(
  "with the switch %s yesterday's steps don't count as today's, whatever is open",
  async (isActive) => {
    // These steps belong to the day before once the clock has moved on.
    const dashboard = motionDashboard(motionLog(9000));
    const { store, requests } = await renderTile({ isActive, dashboard });
    await press(button(/motion/i));
    // Emptied in place after the first load, so that the list then holds just the requests sent
    // over midnight. Exactly one reload is expected, although a second screen has been opened by
    // then.
    requests.length = 0;
    await pass(14 * 3_600_000);
    expect(getMotionDailyTotalLogged(store.getState())).toBe(0);
    expect(requests.map(({ path }) => path)).toEqual(['motion-profile/dashboard/']);
  },
);

test('nothing can be typed while a health app counts the steps', async () => {
  const { store } = await renderTile({ dashboard: motionDashboard() });
  // Found before the switch is turned on and kept, so that the test can ask whether this very
  // button has left the page.
  const pencil = button('Edit steps');
  act(() => void store.dispatch(ENABLE_DISABLE_GOOGLE_FIT(true)));
  expect(pencil.isConnected).toBe(false);
});

test('the unit follows the typed number without taking it away, and 0 is not saved', async () => {
  await renderTile({ dashboard: motionDashboard() });
  await press(button('Edit steps'));
  // Below the sheet's minimum of 1, so pressing Save must not track an entry.
  type('0');
  await press(button('Save'));
  expect(trackedData('habit_log')).toEqual([]);

  type('1');
  // The field is read along with the unit, as a change from "step" to "steps" must not reset what
  // was typed.
  expect([field().value, screen.getByText(/^steps?$/).textContent]).toEqual(['1', 'step']);
  type('12');
  expect([field().value, screen.getByText(/^steps?$/).textContent]).toEqual(['12', 'steps']);
});

// The banner is due when a save succeeds and takes the steps from below the goal to the goal or
// beyond. 3,999 of 4,000 falls short, 5,000 to 4,200 was already past it, a goal of 0 can't be
// reached, and a failed save earns nothing. `change` is the distance without a sign: from 5,000 to
// 4,200 it is 800.
test.each([
  { total: 5000, status: 'complete', goal: 4000, typed: 4200, change: 800, banners: 0 },
  { total: 1000, status: 'incomplete', goal: 4000, typed: 3999, change: 2999, banners: 0 },
  { total: 1000, status: 'incomplete', goal: 4000, typed: 4000, change: 3000, banners: 1 },
  { total: 1000, status: 'incomplete', goal: 0, typed: 4000, change: 3000, banners: 0 },
  { total: 1000, goal: 4000, typed: 4000, change: 3000, answer: 503, banners: 0 },
])(
  'from $total to $typed steps of $goal: $banners congratulations',
  async ({ total, status, goal, typed, change, answer = 200, banners }) => {
    const dashboard = motionDashboard(motionLog(total, { status, notes: 'Hike' }), { goal });
    const data = { data: { daily_log: motionLog(typed) } };
    const answers = { 'PATCH motion-log/77/': { status: answer, data } };
    const { requests } = await renderTile({ dashboard, answers });
    await press(button('Edit steps'));
    type(String(typed));
    await press(button('Save'));

    expect(mockPlayBanner).toHaveBeenCalledTimes(banners);
    // Matching against a list of one also proves that there was a single write. The day's note has
    // to be sent along with the new total.
    expect(requests.filter(({ method }) => method !== 'GET')).toMatchObject([
      { body: { total_logged: typed, notes: 'Hike', source: 'manual' } },
    ]);
    // Expected in the row with the 503 as well: the entry is tracked even if the back end refuses
    // it. The goal is reported as a string, unlike the two amounts.
    expect(trackedData('habit_log')).toMatchObject([
      { motion_value: typed, motion_amt: change, motion_goal: String(goal), app_type: 'manual' },
    ]);
  },
);

test('steps typed in the evening and left open over midnight do not become the new day’s', async () => {
  const answers = { 'GET motion-profile/dashboard/': { data: { data: motionDashboard() } } };
  const { requests } = await renderTile({ dashboard: motionDashboard(motionLog(1200)), answers });
  await press(button('Edit steps'));
  type('8432');
  // Looked up before midnight, because the sheet closes then. A press on the old button must send
  // nothing.
  const save = button('Save');
  await pass(14 * 3_600_000);
  await press(save);
  expect(requests.filter(({ method }) => method !== 'GET')).toEqual([]);
});

test('a note that is being written outlasts the loss of the stored one, as at midnight', async () => {
  const { store } = await renderTile({
    dashboard: motionDashboard(motionLog(0, { notes: 'Tired' })),
  });
  await press(button(/Motion tracking/));
  await press(button('Edit'));
  type('Tired but happy');
  // Dispatched directly, in place of waiting for midnight. It takes away the stored note while the
  // longer one is still in the field.
  act(() => void store.dispatch(RESET_MOTION_TRACKER()));
  expect(field().value).toBe('Tired but happy');
});

test('the way from Today to the settings is reported, and only the tracker invites to add a goal', async () => {
  await renderTile({ dashboard: motionDashboard(motionLog(1200)) });
  expect(screen.queryByText('Daily motion goals')).toBeNull();
  await press(button(/Motion tracking/));
  expect(screen.queryByText('Add a daily motion goal')).not.toBeNull();
  await press(screen.getByRole('link', { name: /Motion settings/ }));

  expect(screen.queryByText('4000 steps')).not.toBeNull();
  // A switch that was never touched is reported as `enabled: false`.
  const opening = { habit: 'motion', screen_name: 'today', enabled: false };
  // Each list has one element, so an event that was reported twice would fail here too.
  expect(trackedData('habit_tracker_card')).toMatchObject([
    { ...opening, progress: 1200, habit_goal: 4000 },
  ]);
  expect(trackedData('habit_tracker_view')).toMatchObject([opening]);
  expect(trackedData('CTA_Click')).toMatchObject([{ screen_name: 'motion details' }]);
});
