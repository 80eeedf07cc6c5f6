import { fakeMember } from '@/app/member/fakeMember';
import type { Answers } from '@/core/store/fakeStore';
import { shippingReducer } from '@/profile/shipping/reducer';
import { ordersFeature } from './feature';

/**
 * For tests: Ana's store with the slices and sagas of the orders, and the slice of her shipping addresses, which some
 * order screens read.
 */
export function fakeOrders(answers?: Answers) {
  return fakeMember({
    slices: { ...ordersFeature.slices, shipping: shippingReducer },
    sagas: ordersFeature.listeners,
    answers,
  });
}
