import { pretendMember } from '@/app/member/pretendMember';
import type { Answers } from '@/core/store/pretendStore';
import { shippingReducer } from '@/profile/shipping/reducer';
import { ordersFeature } from './feature';

/** For tests: Ana's store with all that the orders bring, and her addresses, which some of their screens read. */
export function pretendOrders(answers?: Answers) {
  return pretendMember({
    slices: { ...ordersFeature.slices, shipping: shippingReducer },
    workflows: ordersFeature.listeners,
    answers,
  });
}
