import { type Operation, Refusal, signedInMember } from '../operations';
import { perMember, type State } from '../state';
import { type Customer, placeDueOrders } from './Customer';
import { startingCustomer } from './startingCustomer';

/** Tells each request who is asking, with the books brought up to the clock. */
export function openShop(state: State) {
  const customerOf = perMember((member) => startingCustomer(member, state.now()));
  return (context: Operation) => {
    const customer = customerOf(signedInMember(context));
    const now = state.now().getTime();
    placeDueOrders(customer, now);
    return { customer, now };
  };
}

export type Shop = ReturnType<typeof openShop>;

export function findOrder({ orders }: Customer, { req }: Operation) {
  const order = orders.find(({ number }) => number === req.param('number'));
  if (!order) throw new Refusal(404, 'No such order');
  return order;
}
