import { act } from '@testing-library/react';
import { fakeClock, pass } from '@/ui/fakeClock';
import { innerStack, renderScreens } from '@/ui/navigation/renderScreens';
import { LinkedOrder } from './LinkedOrder';

const Empty = () => null;

const Main = innerStack({
  'Client Tabbar Root': Empty,
  'Order Details Root': innerStack({ 'Order Details': Empty, 'Cancel Order': Empty }),
  'New Meal Entry': Empty,
});

fakeClock();

function start() {
  const navigation = renderScreens({ Main, 'Order Details': LinkedOrder });
  async function followLink(orderId: string) {
    const link = { type: 'NAVIGATE', payload: { name: 'Order Details', params: { orderId } } };
    act(() => navigation.dispatch({ ...link, target: navigation.getRootState()?.key }));
    await pass();
  }
  return { navigation, followLink };
}

test('a link leaves no cancellation of another order open', async () => {
  const { navigation, followLink } = start();
  await followLink('1');
  act(() => navigation.navigate('Cancel Order'));
  expect(navigation.getCurrentRoute()?.name).toBe('Cancel Order');
  await followLink('2');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'Order Details',
    params: { orderId: '2' },
  });

  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Client Tabbar Root');
});

test('a link over a form that covers an order leads back to the form', async () => {
  const { navigation, followLink } = start();
  await followLink('1');
  act(() => navigation.navigate('New Meal Entry'));
  const form = navigation.getCurrentRoute();
  await followLink('2');
  expect(navigation.getCurrentRoute()?.params).toEqual({ orderId: '2' });

  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()).toBe(form);
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Client Tabbar Root');
});
