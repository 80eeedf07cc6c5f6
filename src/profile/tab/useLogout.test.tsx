/*
 * Checks how `useLogout` deals with deletions that are still held back. A fake store gets one
 * favourite removal and one payment method deletion, then the hook's `onLogout` runs against the
 * fake clock. Both requests must go out, and the token may be revoked only once the slow one is
 * answered or the longest wait is over.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { DELETE_PAYMENT_METHOD } from '@/app/member/profile/actions';
import { LOGOUT_REVOKE_TOKEN } from '@/app/session/signOut/actions';
import { type FakeResponse, late } from '@/core/http/fakeServer';
import { listenPaymentMethodsSaga } from '@/profile/payments/sagas';
import { fakeRecipes, GET_FAVORITES, inPages, recipeRecord } from '@/recipes/fakeRecipes';
import { recipeActions } from '@/recipes/recipeActions';
import { fakeClock, pass } from '@/ui/fakeClock';
import { useLogout } from './useLogout';

fakeClock();

const DELETE_CARD = 'DELETE /user/payments/p2';
const REMOVE_FAVORITE = 'DELETE recipes/1/links/';

// Each row slows one request. Answers after 3000 ms end the wait early; the row without an answer
// runs into the 4000 ms limit.
test.each<{ slow: string; answer: () => FakeResponse | Promise<FakeResponse>; waitMs: number }>([
  { slow: DELETE_CARD, answer: () => late(3000, { data: {} }), waitMs: 3000 },
  { slow: REMOVE_FAVORITE, answer: () => late(3000, { status: 204 }), waitMs: 3000 },
  { slow: DELETE_CARD, answer: () => 'no answer', waitMs: 4000 },
])('a sign-out sends what could still be undone, and gives $slow $waitMs ms', async (example) => {
  const { slow, answer, waitMs } = example;
  const { store, dispatch, run, sent, passed } = fakeRecipes({
    answers: { [GET_FAVORITES]: inPages([recipeRecord(1)]), [slow]: answer },
  });
  run(listenPaymentMethodsSaga);
  await dispatch(recipeActions.getFavorites());
  await dispatch(recipeActions.removeFromFavorites(1));
  store.dispatch(DELETE_PAYMENT_METHOD.TRIGGERED({ paymentId: 'p2' }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useLogout, { wrapper });

  // The promise is dropped rather than awaited, because it can't settle until the clock is moved
  // on below.
  act(() => void result.current.onLogout());
  // Stops 10 ms short of the deadline, at 2990 or 3990 ms, so that a revocation that comes too
  // early fails the test.
  await pass(waitMs - 10);
  expect(sent()).toEqual(expect.arrayContaining([DELETE_CARD, REMOVE_FAVORITE]));
  expect(passed).not.toContain(LOGOUT_REVOKE_TOKEN.TRIGGER.type);
  await pass(10);
  expect(passed).toContain(LOGOUT_REVOKE_TOKEN.TRIGGER.type);
});
