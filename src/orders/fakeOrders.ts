import { fakeMember } from '@/app/member/fakeMember';
import type { Answers } from '@/core/store/fakeStore';
import { shippingReducer } from '@/profile/shipping/reducer';
import { ordersFeature } from './feature';

/** For tests: Ana's store with all that the orders bring, and her addresses, which some of their screens read. */
export function fakeOrders(answers?: Answers) {
  return fakeMember({
    slices: { ...ordersFeature.slices, shipping: shippingReducer },
    sagas: ordersFeature.listeners,
    answers,
  });
}
