/*
 * Runs the three requests of the return flow, each started by its own TRIGGER action, and reports
 * the results through actions that the reducer stores. Failures of the estimate and the submission
 * are turned into other actions, so that their loading state ends. A submission also decides which
 * alert to show and whether the order has to be reloaded here.
 */
import { call } from 'typed-redux-saga';
import { ERROR_NETWORK, ERROR_REQUEST, isUnanswered } from '@/core/http/errors';
import { i18nService } from '@/core/i18n/i18nService';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import { loadUntil, request } from '@/core/store/request';
import { reloadLinkedOrder } from '@/orders/details/reloadLinkedOrder';
import { isScreenOpen } from '@/ui/navigation/removeScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { CALCULATE_ESTIMATION, INITIATE_RETURN, SUBMIT_RETURN } from './actions';
import { initiateReturnService } from './api';

const { createdReturn } = structuredScreens.main.orderDetails.initiateReturn;

/**
 * For the first two requests only; a failed submission is reported by the alerts below.
 */
const withBanner = { banner: ERROR_NETWORK };

function* initiateReturnSaga({ payload: orderId }: ReturnType<typeof INITIATE_RETURN.TRIGGER>) {
  yield* request(INITIATE_RETURN, () => initiateReturnService.initiateReturn(orderId), withBanner);
}

function* calculateEstimationSaga({
  payload: { orderId, body },
}: ReturnType<typeof CALCULATE_ESTIMATION.TRIGGER>) {
  // Drop the estimate once another return is begun: it would move that one on to its second step.
  yield* loadUntil(
    [INITIATE_RETURN.STARTED],
    { ...CALCULATE_ESTIMATION, FAILED: () => CALCULATE_ESTIMATION.COMPLETED(undefined) },
    () => initiateReturnService.calculateEstimation(orderId, body),
    withBanner,
  );
}

function* submitReturnSaga({
  payload: { orderId, body },
}: ReturnType<typeof SUBMIT_RETURN.TRIGGER>) {
  const { succeeded, error } = yield* request(
    {
      ...SUBMIT_RETURN,
      // The reducer has no case for a failed submission, so each failure becomes one of these two.
      // They are kept apart because without an answer the return may still have been made.
      FAILED: (failure) =>
        isUnanswered(failure) ? SUBMIT_RETURN.UNANSWERED() : SUBMIT_RETURN.COMPLETED(undefined),
    },
    () => initiateReturnService.submitReturn(orderId, body),
  );
  // The flow's last screen says itself that no response came, and reloads the order when it closes.
  const isFollowed = isScreenOpen(({ name }) => name === createdReturn);
  // An answered failure brings this alert even if the last screen is open. An unanswered one
  // brings an alert only if that screen is closed, and a success brings none.
  if (!succeeded && !isUnanswered(error)) yield* call(Message.showAlert, ERROR_REQUEST);
  else if (!succeeded && !isFollowed) {
    yield* call(Message.showAlert, i18nService.t('initiateReturn.ourApologies.noAnswer'));
  }
  // Runs after failures too, since an unanswered submission may have changed the order.
  if (!isFollowed) yield* reloadLinkedOrder(orderId);
}

export function* listenForInitiateReturnSaga() {
  yield* latest(INITIATE_RETURN.TRIGGER, initiateReturnSaga);
  yield* latest(CALCULATE_ESTIMATION.TRIGGER, calculateEstimationSaga);
  yield* latest(SUBMIT_RETURN.TRIGGER, submitReturnSaga);
}
