import { type Operation, Refusal, signedInMember } from '../operations';
import { perMember, type State } from '../state';
import { type Customer, placeDueOrders } from './Customer';
import { startingCustomer } from './startingCustomer';

export function openShop(state: State) {
  const customerOf = perMember((member) => startingCustomer(member, state.now()));
  return {
    /** Returns the requesting customer, after placing the membership orders that have fallen due. */
    serve(context: Operation) {
      const customer = customerOf(signedInMember(context));
      const now = state.now().getTime();
      placeDueOrders(customer, now);
      return { customer, now };
    },
    /** Finds a return by its number alone: labels are fetched without a sign-in. */
    findReturn(number: string) {
      const member = state.members.find(({ account }) => number.startsWith(`RMA${account.userId}`));
      return member && customerOf(member).returns.find((sent) => sent.number === number);
    },
  };
}

export type Shop = ReturnType<typeof openShop>;

export function findOrder({ orders }: Customer, { req }: Operation) {
  const order = orders.find(({ number }) => number === req.param('number'));
  if (!order) throw new Refusal(404, 'No such order');
  return order;
}
