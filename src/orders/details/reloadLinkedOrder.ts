import { call } from 'typed-redux-saga';
import { profileActions } from '@/app/member/profile/profileActions';
import { storeAccess } from '@/core/store/storeAccess';
import { isScreenOpen } from '@/ui/navigation/removeScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

/**
 * For a request whose flow a link has taken away. A link to the same order has loaded it before the answer, and it
 * still offers to send the request.
 */
export function* reloadLinkedOrder(orderNumber: string) {
  const isLinked = isScreenOpen(({ name, params }) => {
    const { orderId }: { orderId?: unknown } = params ?? {};
    return name === structuredScreens.orderDetails && orderId === orderNumber;
  });
  if (isLinked) {
    yield* call(() => storeAccess.dispatch(profileActions.fetchOrderDetails(orderNumber)));
  }
}
