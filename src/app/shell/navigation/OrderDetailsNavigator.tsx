import { orderDetailshNavigationOptions } from '@/orders/details/orderDetailsNavigationOptions';
import { createEnhancedStackComponent } from '@/ui/navigation/stackFactories';
import { modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { colors } from '@/ui/theme/colors';
import { route } from './route';

const { Navigator, Screen } = createEnhancedStackComponent();
const { orderDetails } = structuredScreens.main;

// In a browser a card that fills the window would grow with its content, and then not scroll.
const screenOptions = { cardStyle: { flex: 1, backgroundColor: colors.white } };

/** The order, and the steps of a return. */
const pages = [
  route(orderDetails.main, () => import('@/orders/details/OrderDetails'), 'OrderDetails', {
    options: orderDetailshNavigationOptions,
  }),
];

/** Each lies over the order and draws its own backdrop. */
const sheets = [
  route(
    orderDetails.cancelOrder,
    () => import('@/orders/details/cancel/CancelOrderScreen'),
    'CancelOrderScreen',
  ),
];
const sheetOptions = { ...modalNavigationOptions, cardOverlayEnabled: false };

export function OrderDetailsNavigator() {
  return (
    <Navigator screenOptions={screenOptions}>
      {pages.map((page) => (
        <Screen key={page.name} {...page} />
      ))}
      {sheets.map((sheet) => (
        <Screen key={sheet.name} {...sheet} options={sheetOptions} />
      ))}
    </Navigator>
  );
}
