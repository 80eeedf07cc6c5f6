import { call, delay, put, select, take } from 'typed-redux-saga';
import type { PaymentId, PaymentMethod } from '@/app/member/profile/accountRecords';
import {
  DELETE_PAYMENT_METHOD,
  FETCH_PAYMENT_METHODS,
  SET_AS_DEFAULT_PAYMENT_METHOD,
  UNDO_DELETE_PAYMENT_METHOD,
} from '@/app/member/profile/actions';
import { getPaymentMethods } from '@/app/member/profile/selectors';
import { awaitedAtSignOut, waitForUndo } from '@/app/session/signOut/pendingDeletions';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { every, inTurn, latest } from '@/core/store/listeners';
import { request } from '@/core/store/request';
import { paymentMethodApi } from './api';
import { getIsDeletionPending, getPaymentMethodsStatus } from './selectors';

export function* listenPaymentMethodsSaga() {
  yield* latest(FETCH_PAYMENT_METHODS.TRIGGERED, fetchPaymentMethodsSaga);
  // One at a time, or a slow change could undo the next one.
  yield* inTurn(SET_AS_DEFAULT_PAYMENT_METHOD.TRIGGERED, setAsDefaultPaymentSaga);
  // Don't use `latest`: it would cancel a deletion whose request is in flight, and its failure would go unnoticed.
  yield* every(DELETE_PAYMENT_METHOD.TRIGGERED, awaitedAtSignOut(deletePaymentSaga));
}

function* fetchPaymentMethodsSaga() {
  yield* request(FETCH_PAYMENT_METHODS, paymentMethodApi.fetchPaymentMethods);
}

function* setAsDefaultPaymentSaga({
  payload: { paymentId, market },
}: ReturnType<typeof SET_AS_DEFAULT_PAYMENT_METHOD.TRIGGERED>) {
  const { STARTED, CONFIRMATION, COMPLETED } = SET_AS_DEFAULT_PAYMENT_METHOD;
  const { succeeded } = yield* request(
    { STARTED, COMPLETED: () => CONFIRMATION({ paymentId }) },
    () => paymentMethodApi.setAsDefault(paymentId, market),
  );
  // Let the screen render with the confirmation's flag before COMPLETED resets it.
  if (succeeded) yield* delay(0);
  yield* put(COMPLETED());
  // Refetch after a failure too. The back end may have processed the request; only the response was lost.
  yield* put(FETCH_PAYMENT_METHODS.TRIGGERED());
}

function* deletePaymentSaga({
  payload: { paymentId, onUndoCallback, onSuccessCallback },
}: ReturnType<typeof DELETE_PAYMENT_METHOD.TRIGGERED>) {
  if (yield* select(getIsDeletionPending)) return;
  const before = yield* heldCards();
  yield* put(DELETE_PAYMENT_METHOD.STARTED({ paymentId }));

  if (yield* waitForUndo(UNDO_DELETE_PAYMENT_METHOD.TRIGGERED)) {
    onUndoCallback?.();
    const restored = withCardBack(yield* heldCards(), paymentId, before);
    yield* put(UNDO_DELETE_PAYMENT_METHOD.COMPLETED(restored));
    return;
  }

  yield* put(DELETE_PAYMENT_METHOD.SENT({ paymentId }));
  onSuccessCallback?.();
  const { data, error } = treatNotFoundAsDeleted(
    yield* call(paymentMethodApi.deletePaymentMethod, paymentId),
  );
  // The list is stale if a load has brought the card back meanwhile, or if one is still in flight that may do so.
  const isOutdated =
    placeOf(paymentId, yield* heldCards()) >= 0 ||
    (yield* select(getPaymentMethodsStatus)) === 'loading';
  if (data && !isOutdated) return;

  yield* put(FETCH_PAYMENT_METHODS.TRIGGERED());
  if (!error) return;
  const { COMPLETED, FAILED } = FETCH_PAYMENT_METHODS;
  const { type } = yield* take([COMPLETED.type, FAILED.type]);
  if (type === COMPLETED.type) return;
  // The deletion and the reload have both failed. Show the card again: the shop may still have it.
  yield* put(COMPLETED(withCardBack(yield* heldCards(), paymentId, before)));
}

function* heldCards() {
  return (yield* select(getPaymentMethods)) ?? [];
}

function placeOf(paymentId: PaymentId, cards: PaymentMethod[]): number {
  return cards.findIndex((card) => card.paymentId === paymentId);
}

/** Only this card is taken from the older list: another may have become the default since. */
function withCardBack(cards: PaymentMethod[], paymentId: PaymentId, before: PaymentMethod[]) {
  const place = placeOf(paymentId, before);
  const card = before[place];
  if (!card || placeOf(paymentId, cards) >= 0) return cards;
  return [...cards.slice(0, place), card, ...cards.slice(place)];
}
