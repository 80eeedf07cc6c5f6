/*
 * Renders the health app offers in a small navigator and checks when they show and what pressing
 * them does. show() sets the phone, puts the remote config flags into a fake store and mounts the
 * Host, returning the store and a reader of the current route. The phone with its own flag, the
 * connection and a stored flag for a settled offer decide what appears.
 */
import { act, screen } from '@testing-library/react';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import { createRemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { trackedNames } from '@/core/telemetry/trackedEvents';
import { ENABLE_DISABLE_APPLE_HEALTH } from '@/trackers/motion/actions';
import { fakeMotion } from '@/trackers/motion/fakeMotion';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { screens } from '@/ui/navigation/screens';
import { ManageIntegrationsBlock } from './ManageIntegrationsBlock';
import { SyncWithHealthAppsCTA } from './SyncWithHealthAppsCTA';
import { SyncWithHealthAppsHomeCTA } from './SyncWithHealthAppsHomeCTA';
import { syncOfferFlag } from './syncOffer';

const OFFER = 'Sync with your health apps';
const closeCallback = jest.fn();
const TodayRow = () => <SyncWithHealthAppsHomeCTA closeCallback={closeCallback} />;
const Both = () => (
  <>
    <SyncWithHealthAppsCTA />
    <ManageIntegrationsBlock />
  </>
);

fakeClock();
// closeCallback is shared by the whole file. Without clearing, the call from the Close row would
// still count in the rows after it.
beforeEach(() => {
  jest.clearAllMocks();
});

async function show(Host: () => React.ReactNode, phone = 'ios', flag = 'showAppleHealth') {
  window.sessionStorage.setItem('operatingSystem', phone);
  const { store } = fakeMotion();
  // Both flags start as false, and the computed key, coming last, turns one on.
  const flags = { showAppleHealth: false, showGoogleFit: false, [flag]: true };
  store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED({ ...createRemoteConfigRecord({}), ...flags }));
  // AppsAndDevices renders nothing but must exist as a target for the navigation.
  const navigation = renderScreens({ Host, [screens.AppsAndDevices]: () => null }, store);
  await pass();
  return { store, route: () => navigation.getCurrentRoute()?.name };
}

// A phone heeds its own flag alone: Google Fit's means nothing on iOS, nor Apple's on Android.
test.each([
  { phone: 'ios', flag: 'showAppleHealth', isOffered: true },
  { phone: 'ios', flag: 'showGoogleFit', isOffered: false },
  { phone: 'android', flag: 'showGoogleFit', isOffered: true },
  { phone: 'android', flag: 'showAppleHealth', isOffered: false },
])('$phone with $flag is offered a health app: $isOffered', async ({ phone, flag, isOffered }) => {
  await show(Both, phone, flag);
  expect(screen.queryByText(OFFER) !== null).toBe(isOffered);
  expect(screen.queryByText('Settings') !== null).toBe(isOffered);
});

test('the offer waits while the health app is connected', async () => {
  const { store } = await show(TodayRow);
  act(() => void store.dispatch(ENABLE_DISABLE_APPLE_HEALTH(true)));
  expect(screen.queryByText(OFFER)).toBeNull();
  // Connecting hides the offer without settling it, so a disconnect brings it back.
  act(() => void store.dispatch(ENABLE_DISABLE_APPLE_HEALTH(false)));
  expect(screen.queryByText(OFFER)).not.toBeNull();
});

// Accepting and closing both settle the offer. Closing it on Today reports to the callback and
// tracks no event, while the other offer tracks CTA_Click either way.
test.each([
  { Host: TodayRow, button: OFFER, events: ['today_action_item'], closes: 0 },
  { Host: TodayRow, button: `Close: ${OFFER}`, events: [], closes: 1 },
  { Host: SyncWithHealthAppsCTA, button: `New ${OFFER}`, events: ['CTA_Click'], closes: 0 },
  { Host: SyncWithHealthAppsCTA, button: `Close: ${OFFER}`, events: ['CTA_Click'], closes: 0 },
])('$button on $Host.name settles the offer for good', async ({ Host, button, events, closes }) => {
  const { route } = await show(Host);
  await press(screen.getByRole('button', { name: button }));

  expect(route()).toBe(button.startsWith('Close') ? 'Host' : screens.AppsAndDevices);
  expect(screen.queryByText(OFFER)).toBeNull();
  expect(syncOfferFlag.read()).toBe(true);
  expect(trackedNames()).toEqual(events);
  expect(closeCallback).toHaveBeenCalledTimes(closes);
});
