import { ana } from '@/app/member/pretendMember';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { healthyHabitsAPI } from '@/core/http/clients';
import { pretendServer } from '@/core/http/pretendServer';
import { USER_LOGOUT } from '@/core/store/listeners';
import { GET_WATER_PROFILE } from '@/trackers/water/actions';
import { pass, pretendClock } from '@/ui/pretendClock';
import { createPureStore } from './store';

jest.mock('@/ui/navigation/isLoginPage', () => ({ isLoginPage: () => true }));

pretendClock();

test('the features of a member join the store with the first member, and only once', async () => {
  const requests = pretendServer([healthyHabitsAPI], () => 'no answer');
  const store = createPureStore();
  const seenWithMember: object[] = [];
  store.subscribe(() => seenWithMember.push(store.getState()));
  expect(store.getState()).not.toHaveProperty('waterTracker');

  store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana));
  expect(seenWithMember[0]).toHaveProperty('waterTracker');

  store.dispatch({ type: USER_LOGOUT });
  // The member's screens slide away for a moment.
  expect(store.getState()).toHaveProperty('waterTracker');

  store.dispatch(FETCH_CURRENT_USER.COMPLETED(ana));
  store.dispatch(GET_WATER_PROFILE.TRIGGER());
  await pass(1);
  expect(requests).toHaveLength(1);
});
