/*
 * Builds the stack of the orders tab from rows that pair a route name with the import of its
 * screen.
 */
import { createTabStack } from '@/ui/navigation/createTabStack';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { route } from './route';

const { orders } = structuredScreens.main.tabs;
/**
 * Shared by the three membership screens; the order list keeps the stack's own gesture setting. It
 * stops the swipe, not a call to `goBack`.
 */
const noSwipe = { options: { gestureEnabled: false } };

export const OrdersStackNavigator = createTabStack(orders.root, [
  route(orders.orders, () => import('@/orders/Orders'), 'Orders'),
  route(
    orders.auralis.root,
    () => import('@/orders/membership/active/AuralisDetails'),
    'AuralisDetails',
    noSwipe,
  ),
  route(
    orders.auralis.cancelled,
    () => import('@/orders/membership/cancelled/CancelledAuralis'),
    'CancelledAuralis',
    noSwipe,
  ),
  route(
    orders.auralis.renew,
    () => import('@/orders/membership/cancelled/RenewAuralis'),
    'RenewAuralis',
    noSwipe,
  ),
]);
