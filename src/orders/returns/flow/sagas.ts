import { ERROR_NETWORK } from '@/core/http/errors';
import { latest } from '@/core/store/listeners';
import { loadUntil, request } from '@/core/store/request';
import { reloadLinkedOrder } from '@/orders/details/reloadLinkedOrder';
import { isScreenOpen } from '@/ui/navigation/removeScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { CALCULATE_ESTIMATION, INITIATE_RETURN, SUBMIT_RETURN } from './actions';
import { initiateReturnService } from './api';

const { createdReturn } = structuredScreens.main.orderDetails.initiateReturn;

const withBanner = { banner: ERROR_NETWORK };

function* initiateReturnSaga({ payload: orderId }: ReturnType<typeof INITIATE_RETURN.TRIGGER>) {
  yield* request(INITIATE_RETURN, () => initiateReturnService.initiateReturn(orderId), withBanner);
}

function* calculateEstimationSaga({
  payload: { orderId, body },
}: ReturnType<typeof CALCULATE_ESTIMATION.TRIGGER>) {
  // The estimate of a return that was left would carry the next one on to its second step.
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
  yield* request(
    { ...SUBMIT_RETURN, FAILED: () => SUBMIT_RETURN.COMPLETED(undefined) },
    () => initiateReturnService.submitReturn(orderId, body),
    withBanner,
  );
  // The flow's last screen reloads the order itself as it closes.
  if (!isScreenOpen(({ name }) => name === createdReturn)) yield* reloadLinkedOrder(orderId);
}

export function* listenForInitiateReturnSaga() {
  yield* latest(INITIATE_RETURN.TRIGGER, initiateReturnSaga);
  yield* latest(CALCULATE_ESTIMATION.TRIGGER, calculateEstimationSaga);
  yield* latest(SUBMIT_RETURN.TRIGGER, submitReturnSaga);
}
