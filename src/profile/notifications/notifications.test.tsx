import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { EDIT_ACTIVITY } from '@/app/member/journeyProfile/actions';
import { ENABLE_DISABLE_MEAL_NOTIFICATIONS } from '@/app/member/profile/actions';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { memberSettingsFeature } from '@/app/member/settingsFeature';
import { NOTIFICATIONS_KEY } from '@/app/member/todayCtaFlags';
import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import type { TrackerUser } from '@/app/member/units/api';
import { getIsImperial } from '@/app/member/units/selectors';
import { sfmc } from '@/app/session/sfmc';
import { type FakeRequest, late } from '@/core/http/fakeServer';
import { appStorage } from '@/core/storage/appStorage';
import type { Answers } from '@/core/store/fakeStore';
import { trackedData } from '@/core/telemetry/trackedEvents';
import { pushPermission } from '@/platform/pushPermission/pushPermission';
import { clearSdkCalls, recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { profileFeature } from '@/profile/feature';
import { GET_NEW_MEAL_TRACKER } from '@/trackers/meal/actions';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { NotificationsScreen } from './NotificationsScreen';

const mockNavigate = jest.fn();
jest.mock('@/ui/navigation/useNavigation', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));

fakeClock();
beforeEach(() => {
  mockNavigate.mockClear();
});

const holding = (isOn: boolean) => ({
  data: { data: { is_imperial: false, meal_notifications_enabled: isOn } },
});
const down = { status: 503 };

interface Options {
  flags?: Partial<RemoteConfigRecord>;
  isCoach?: boolean;
  areUnitsKnown?: boolean;
  answers?: Answers;
}

function open({
  flags = { showMealNotifications: true },
  isCoach = false,
  areUnitsKnown = true,
  answers = { 'GET user/': holding(true) },
}: Options = {}) {
  const user = { ...ana, isCoach };
  const sagas = [...profileFeature.listeners, ...memberSettingsFeature.listeners];
  const app = fakeMember({ user, sagas, answers });
  const { dispatch } = app.store;
  dispatch(FETCH_REMOTE_CONFIG.COMPLETED(flags as RemoteConfigRecord));
  if (areUnitsKnown) dispatch(GET_UNITS_SETTINGS.COMPLETED({ is_imperial: false } as TrackerUser));
  return { ...app, ...renderWithProviders(<NotificationsScreen />, app.store) };
}

const reminders = () => screen.getByRole<HTMLInputElement>('switch');

test.each([
  { flags: {}, isCoach: true, isShown: false },
  { flags: { showNotificationsForCoachOnly: true }, isCoach: false, isShown: false },
  { flags: { showNotificationsForCoachOnly: true }, isCoach: true, isShown: true },
  { flags: { showMealNotifications: true }, isCoach: false, isShown: true },
])('with $flags, for a coach: $isCoach, the switch shows: $isShown', ({ isShown, ...options }) => {
  open(options);
  expect(screen.queryByRole('switch') !== null).toBe(isShown);
});

test.each([
  { areUnitsKnown: true, key: 'K1', more: { is_imperial: false, contact_key: 'K1' } },
  { areUnitsKnown: false, key: null, more: {} },
])('the choice goes out with what is known: $more', async ({ areUnitsKnown, key, more }) => {
  jest.spyOn(sfmc, 'contactKey', 'get').mockReturnValue(key);
  const { requests } = open({ areUnitsKnown });
  await press(reminders());
  expect(requests[0]?.body).toEqual({ meal_notifications_enabled: true, ...more });
});

test.each([
  { change: 'is accepted', patch: holding(true), read: holding(true), isOn: true },
  { change: 'is refused', patch: down, read: holding(false), isOn: false },
  { change: 'is obeyed, but its answer lost', patch: down, read: holding(true), isOn: true },
  { change: 'can’t be read back', patch: holding(true), read: down, isOn: true },
  { change: 'and the read both fail', patch: down, read: down, isOn: false },
])('when the change $change, switch and phone end on $isOn', async ({ patch, read, isOn }) => {
  open({ answers: { 'PATCH /user/': patch, 'GET user/': read } });
  fireEvent.click(reminders());
  expect(reminders().checked).toBe(true);

  await pass();
  expect(reminders().checked).toBe(isOn);
  expect(await appStorage.getItem(NOTIFICATIONS_KEY)).toBe(String(isOn));
});

test('a slow change does not overtake the one that takes it back', async () => {
  let isOn = false;
  open({
    answers: {
      'PATCH /user/': async ({ body }) => {
        const { meal_notifications_enabled: wanted } = body as Record<string, boolean>;
        if (wanted) await late(3000, {});
        isOn = Boolean(wanted);
        return holding(isOn);
      },
      'GET user/': () => holding(isOn),
    },
  });
  await press(reminders());
  await press(reminders());
  expect(reminders().checked).toBe(false);
  await pass(3000);
  expect([reminders().checked, isOn]).toEqual([false, false]);
});

test('of three quick presses the switch shows the last one until all are stored', async () => {
  const held = { is_imperial: false, meal_notifications_enabled: false };
  open({
    answers: {
      'PATCH /user/': async ({ body }) => {
        await late(1000, {});
        Object.assign(held, body);
        return {};
      },
      'GET user/': () => ({ data: { data: held } }),
    },
  });
  for (let presses = 0; presses < 3; presses++) fireEvent.click(reminders());
  for (let seconds = 0; seconds < 4; seconds++) {
    await pass(1000);
    expect(reminders().checked).toBe(true);
  }
  expect(held.meal_notifications_enabled).toBe(true);
});

/** A slow back end: `unitsMs` delays changes of the units, `othersMs` other changes, which also send the units. */
function openSlowly({ unitsMs, othersMs }: { unitsMs: number; othersMs: number }) {
  const held = { is_imperial: false };
  const obey = (ms: number) => async (request: FakeRequest) => {
    await late(ms, {});
    Object.assign(held, request.body);
    return { data: { data: held } };
  };
  const { store } = open({
    answers: {
      'PATCH /user/': obey(othersMs),
      'PATCH user/': obey(unitsMs),
      'GET user/': () => ({ data: { data: held } }),
    },
  });
  const choose = (...actions: UnknownAction[]) => {
    act(() => actions.forEach(store.dispatch));
    return pass(100);
  };
  return { choose, areImperial: () => [held.is_imperial, getIsImperial(store.getState())] };
}

const switchOn = ENABLE_DISABLE_MEAL_NOTIFICATIONS.TRIGGER({ enable: true });

test.each([
  { what: 'the reminders', change: switchOn },
  { what: 'medication', change: EDIT_ACTIVITY.TRIGGER({ mswl: 'Yes' }) },
])('a slow change of $what neither holds up a change of units nor takes it back', async (row) => {
  const { choose, areImperial } = openSlowly({ unitsMs: 0, othersMs: 3000 });
  await choose(row.change);
  await choose(EDIT_UNITS_SETTINGS.TRIGGER(true));
  expect(areImperial()).toEqual([true, true]);
  await pass(4000);
  expect(areImperial()).toEqual([true, true]);
});

test('units changed there and back beside a change of the reminders are those chosen last', async () => {
  const { choose, areImperial } = openSlowly({ unitsMs: 3000, othersMs: 1000 });
  await choose(switchOn);
  await choose(EDIT_UNITS_SETTINGS.TRIGGER(true), EDIT_UNITS_SETTINGS.TRIGGER(false));
  await pass(15_000);
  expect(areImperial()).toEqual([false, false]);
});

test('switching on reloads the meals, asks the phone and leads to the first meal time, also once the screen is left', async () => {
  jest.spyOn(pushPermission, 'request').mockResolvedValue('DENIED');
  const { passed, unmount } = open();
  fireEvent.click(reminders());
  unmount();

  await pass(1000);
  expect(passed).toContain(GET_NEW_MEAL_TRACKER.TRIGGER.type);
  expect(recordedSdkCalls('links')).toEqual([]);
  await pass(200);
  expect(recordedSdkCalls('links')).toMatchObject([{ operation: 'openSettings' }]);
  expect(mockNavigate).not.toHaveBeenCalled();
  await pass(300);
  expect(mockNavigate.mock.calls).toEqual([['Meal Settings', { asksFirstMealTime: true }]]);
});

test.each([
  { when: 'long after they were switched on', waitMs: 2000 },
  { when: 'right after they were switched on', waitMs: 0 },
])('switching off asks for nothing and leads nowhere, $when', async ({ waitMs }) => {
  const answers: Answers = { 'GET user/': holding(true) };
  open({ answers });
  fireEvent.click(reminders());
  await pass(waitMs);
  clearSdkCalls();
  mockNavigate.mockClear();

  answers['GET user/'] = holding(false);
  await press(reminders());
  await pass();
  expect(reminders().checked).toBe(false);
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(recordedSdkCalls('pushPermission')).toEqual([]);
  expect(trackedData()).toMatchObject([{ screen_name: 'app_settings', enabled: false }]);
});
