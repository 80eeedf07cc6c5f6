/*
 * Sends the cancel request for a chosen reason and shows its outcome. The post starts first and
 * its pending answer goes to fileCase with the order number; the callback then turns acceptance
 * into the confirmation and anything else into the error step.
 */
import { latest } from '@/core/store/listeners';
import { fileCase } from '@/orders/details/sheets/fileCase';
import { showStep } from '@/orders/details/sheets/showStep';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { CANCEL_ORDER } from './actions';
import { cancelOrderService } from './api';

const steps = structuredScreens.main.cancelOrder;

function* cancelOrderSaga({
  payload: { orderNumber, reason },
}: ReturnType<typeof CANCEL_ORDER.COMPLETED>) {
  const answer = cancelOrderService.cancelOrder(orderNumber, reason);
  yield* fileCase(orderNumber, answer, (isAccepted) =>
    showStep(isAccepted ? steps.requested : steps.error),
  );
}

export function* listenForCancelOrderSaga() {
  yield* latest(CANCEL_ORDER.COMPLETED, cancelOrderSaga);
}
