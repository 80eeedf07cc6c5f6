/*
 * Runs the motion tile together with the health listeners, once as an iPhone and once as Android,
 * against a scripted health app and a back end that refuses to change the log. `signIn` sets the
 * phone and builds the store; a test then connects the health app by an action and checks the
 * screen, the requests or the tracked events.
 */
import { act, screen } from '@testing-library/react';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { returnToApp } from '@/platform/appState/memberAway';
import { healthData } from '@/platform/healthData/healthData';
import { scriptedHealthApp } from '@/platform/healthData/scriptedHealthApp';
import {
  ENABLE_DISABLE_APPLE_HEALTH,
  ENABLE_DISABLE_GOOGLE_FIT,
  GET_MOTION_PROFILE,
  SET_APPLE_HEALTH_DAILY_STEPS,
  SET_GOOGLE_FIT_DAILY_STEPS,
} from '@/trackers/motion/actions';
import { fakeMotion, motionDashboard, motionLog } from '@/trackers/motion/fakeMotion';
import { MotionTracker } from '@/trackers/motion/tile/MotionTracker';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { healthFeature } from './feature';

fakeClock('2026-03-12T10:00');

const Today = () => <MotionTracker main />;

/** Today's log holds 3000 steps, and the back end fails to change it. */
function signIn(phone: string) {
  window.sessionStorage.setItem('operatingSystem', phone);
  scriptedHealthApp.allow();
  const dashboard = motionDashboard(motionLog(3000));
  // The PATCH fails and each `reload` brings back the same 3000 steps, so a count of 3500 goes on
  // differing from the log, and a repeated save would show.
  const { store, requests } = fakeMotion({
    dashboard,
    sagas: healthFeature.listeners,
    answers: {
      'GET motion-profile/dashboard/': 'no answer',
      'PATCH motion-log/77/': { status: 503 },
    },
  });
  // The GET gets no answer, so the load is played by hand. Each dispatch has its own `act`, so
  // that the tile renders while loading: the Google Fit effect runs again only when `isLoading`
  // changes.
  const reload = async () => {
    act(() => void store.dispatch(GET_MOTION_PROFILE.STARTED()));
    const loaded = GET_MOTION_PROFILE.COMPLETED({ data: dashboard, day: '2026-03-12' });
    act(() => void store.dispatch(loaded));
    await pass();
  };
  const writes = () => requests.filter(({ method }) => method !== 'GET').map(({ body }) => body);
  return { store, reload, writes };
}

// `change` is the expected `motion_amt`: Apple Health's 3500 over 3000 logged steps gives 500,
// while the Google Fit saga sends a fixed 0.
describe.each([
  {
    phone: 'ios',
    connect: ENABLE_DISABLE_APPLE_HEALTH,
    count: SET_APPLE_HEALTH_DAILY_STEPS,
    change: 500,
  },
  {
    phone: 'android',
    connect: ENABLE_DISABLE_GOOGLE_FIT,
    count: SET_GOOGLE_FIT_DAILY_STEPS,
    change: 0,
  },
])('on $phone', ({ phone, connect, count, change }) => {
  test('a reload brings the steps taken since, and tries once to save them', async () => {
    const { store, reload, writes } = signIn(phone);
    scriptedHealthApp.hold({ steps: { '2026-03-12T08:00': 3000 } });
    store.dispatch(connect(true));
    renderScreens({ Today }, store);
    await pass();

    // The 3000 read before equals the log, so it wasn't saved. The first reload finds 3500 and
    // tries to save it; the second finds 3500 again and must not.
    scriptedHealthApp.hold({ steps: { '2026-03-12T08:00': 3500 } });
    await reload();
    await reload();
    expect(screen.queryByText('3,500')).not.toBeNull();
    expect(writes()).toMatchObject([{ total_logged: 3500 }]);
  });

  test('until the count is in, the steps of the log are shown', async () => {
    const { store } = signIn(phone);
    scriptedHealthApp.hold({ steps: { '2026-03-12T08:00': 3500.4 } });
    store.dispatch(connect(true));
    renderScreens({ Today }, store);
    expect(screen.queryByText('3,000')).not.toBeNull();
    await pass();
    expect(screen.queryByText('3,500')).not.toBeNull();
    expect(trackedData('habit_log')).toMatchObject([{ motion_value: 3500, motion_amt: change }]);
  });

  test('a new connection saves its count again, over what was typed meanwhile', async () => {
    const { store } = signIn(phone);
    scriptedHealthApp.hold({ steps: { '2026-03-12T08:00': 3500 } });
    renderScreens({ Today }, store);
    // On Android, the disconnection cancels the worker and with it the count remembered as tried,
    // so the next connection may save the same 3500 again.
    for (const isConnected of [true, false, true]) {
      act(() => void store.dispatch(connect(isConnected)));
      await pass();
    }
    const saved = { motion_value: 3500, motion_amt: change };
    expect(trackedData('habit_log')).toMatchObject([saved, saved]);
  });

  test('a day without steps shows neither yesterday’s nor 0 in place of the logged ones', async () => {
    const { store, writes } = signIn(phone);
    scriptedHealthApp.hold({ steps: { '2026-03-11T08:00': 5200 } });
    // Yesterday's count is already in the store, while the health app has none for today.
    store.dispatch(count(5200));
    store.dispatch(connect(true));
    renderScreens({ Today }, store);
    await pass();
    expect(screen.queryByText('3,000')).not.toBeNull();
    expect(writes()).toEqual([]);
  });

  test('the return to the app brings the steps taken meanwhile, and saves them', async () => {
    const { store, writes } = signIn(phone);
    scriptedHealthApp.hold({ steps: { '2026-03-12T08:00': 3000 } });
    store.dispatch(connect(true));
    renderScreens({ Today }, store);
    await pass();

    scriptedHealthApp.hold({ steps: { '2026-03-12T08:00': 4200 } });
    // Time alone brings no new count; only the return does.
    await pass(60_000);
    expect(screen.queryByText('4,200')).toBeNull();
    returnToApp();
    await pass();
    expect(screen.queryByText('4,200')).not.toBeNull();
    expect(writes()).toMatchObject([{ total_logged: 4200 }]);
  });
});

test('the phone asks for the step counter once Google Fit is connected, and after a refusal not at each return or load', async () => {
  const { store, reload } = signIn('android');
  // Overrides the access that `signIn` allowed. After the refusal, `readGoogleFitSteps` skips the
  // read that would prompt again.
  const ask = jest.spyOn(healthData, 'requestActivityPermission').mockResolvedValue('denied');
  renderScreens({ Today }, store);
  await pass();
  returnToApp();
  await pass();
  expect(ask).not.toHaveBeenCalled();

  act(() => void store.dispatch(ENABLE_DISABLE_GOOGLE_FIT(true)));
  await pass();
  returnToApp();
  await reload();
  expect(ask).toHaveBeenCalledTimes(1);
});
