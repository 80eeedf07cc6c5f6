/*
 * Checks when and for whom the hook asks for permission to show notifications. Each test fills a
 * fake store, renders a component that uses the hook, and moves a fake clock past the delay while
 * a spy counts the requests.
 */
import { act } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { sessionFeature } from '@/app/session/feature';
import { SET_BIOMETRICS_STATUS } from '@/app/session/keychain/actions';
import { UsageMode } from '@/app/session/keychain/UsageMode';
import { pushNotifications } from '@/core/telemetry/pushNotifications';
import { fakeClock, pass } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { useNotificationRequest } from './useNotificationRequest';

fakeClock();

/**
 * A hook runs only inside a component. This one renders nothing, as the effect is all that counts.
 */
function Today() {
  useNotificationRequest();
  return null;
}

const biometryIs = (mode: UsageMode) =>
  SET_BIOMETRICS_STATUS.COMPLETED({ mode, type: 'Fingerprint' });

const forMeals = { showNotifications: true, showMealNotifications: true };
const forCoaches = { showNotifications: true, showNotificationsForCoachOnly: true };

// Neighbouring rows differ in one condition: the first two in `showNotifications`, the last two in
// `isCoach`.
test.each([
  { flags: forMeals, isCoach: false, asked: 1 },
  { flags: { ...forMeals, showNotifications: false }, isCoach: false, asked: 0 },
  { flags: forCoaches, isCoach: true, asked: 1 },
  { flags: forCoaches, isCoach: false, asked: 0 },
])('with $flags, and a coach: $isCoach, the phone asks $asked times', async (member) => {
  // The spy must return a promise, for the hook calls `.catch` on the result. The checks fall on
  // both sides of the 2000 ms delay: at 1900 ms and at 2100 ms.
  const ask = jest.spyOn(pushNotifications, 'requestUserPermission').mockResolvedValue(true);
  const user = { ...ana, isCoach: member.isCoach };
  const { store } = fakeMember({ user, slices: sessionFeature.slices });
  store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(member.flags as RemoteConfigRecord));
  store.dispatch(biometryIs(UsageMode.ENABLED));
  renderWithProviders(<Today />, store);

  await pass(1900);
  expect(ask).not.toHaveBeenCalled();
  await pass(200);
  expect(ask).toHaveBeenCalledTimes(member.asked);
});

// No biometrics status is dispatched before the long wait, so even 60 seconds bring no request.
test('it waits until the question for a finger is answered', async () => {
  const ask = jest.spyOn(pushNotifications, 'requestUserPermission').mockResolvedValue(true);
  const { store } = fakeMember({ slices: sessionFeature.slices });
  store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(forMeals as RemoteConfigRecord));
  renderWithProviders(<Today />, store);
  await pass(60_000);
  expect(ask).not.toHaveBeenCalled();

  // A refusal settles the question as well as a consent does. The delay starts only now, so
  // another 2100 ms are needed.
  act(() => void store.dispatch(biometryIs(UsageMode.DISABLED)));
  await pass(2100);
  expect(ask).toHaveBeenCalledTimes(1);
});
