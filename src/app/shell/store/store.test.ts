/*
 * Runs the real store against a fake server and a fake clock. One test covers how the member's
 * features join late, the other how a sign-out resets their slices.
 */
import { ana } from '@/app/member/fakeMember';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { healthyHabitsAPI } from '@/core/http/clients';
import { fakeServer } from '@/core/http/fakeServer';
import { USER_LOGOUT } from '@/core/store/listeners';
import { storeAccess } from '@/core/store/storeAccess';
import { ADD_NEW_MEAL } from '@/trackers/meal/actions';
import { GET_WATER_PROFILE } from '@/trackers/water/actions';
import { fakeClock, pass } from '@/ui/fakeClock';
import { createPureStore } from './store';

jest.mock('@/ui/navigation/isLoginPage', () => ({ isLoginPage: () => true }));

fakeClock();

test('the features of a member join the store when a sign-in asks, and only once', async () => {
  const requests = fakeServer([healthyHabitsAPI], () => 'no answer');
  const store = createPureStore();
  expect(store.getState()).not.toHaveProperty('waterTracker');

  // Both calls wait for the same import before either has joined, so this covers the overlap as
  // well as the later repeat.
  await Promise.all([storeAccess.joinSignedInFeatures(), storeAccess.joinSignedInFeatures()]);
  store.dispatch({ type: USER_LOGOUT });
  // The member's screens still need their slices for a moment, while they slide away.
  expect(store.getState()).toHaveProperty('waterTracker');

  await storeAccess.joinSignedInFeatures();
  store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana));
  store.dispatch(GET_WATER_PROFILE.TRIGGER());
  await pass(1);
  // With a second set of listeners, the one trigger would be handled twice and send more than one
  // request.
  expect(requests).toHaveLength(1);
});

test('a sign-out leaves nothing of the member', async () => {
  const store = createPureStore();
  await storeAccess.joinSignedInFeatures();
  // Taken after the features have joined, so that both states compared at the end have the same
  // slices.
  const untouched = store.getState();
  store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana));
  store.dispatch(ADD_NEW_MEAL.FAILED({ meal: '12-03-2026', notes: 'Before the doctor' }));
  // Proves that the two actions changed something. Otherwise the comparison after the sign-out
  // would mean nothing.
  expect(store.getState()).not.toEqual(untouched);

  store.dispatch({ type: USER_LOGOUT });
  expect(store.getState()).toEqual(untouched);
});
