import { call } from 'typed-redux-saga';
import { profileActions } from '@/app/member/profile/profileActions';
import { storeAccess } from '@/core/store/storeAccess';
import { isScreenOpen } from '@/ui/navigation/removeScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

/**
 * For a request whose flow was closed by a deep link. If the link opened the same order, its screen was loaded before
 * the response, and still offers to send the request: reload it.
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
