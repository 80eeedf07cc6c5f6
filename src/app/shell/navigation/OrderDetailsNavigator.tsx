/*
 * Builds the stack that opens above the tabs for one order: the order itself, the steps of a
 * return, and two sheets over them. Each row joins a route name to a function that imports the
 * screen's module and to the name of the export to draw, and the navigator spreads the rows onto
 * its screens. The order has to stay the first row, because `firstScreens` in the main stack names
 * it as this stack's first screen and blocks its own swipe on the others.
 */
import { orderDetailshNavigationOptions } from '@/orders/details/orderDetailsNavigationOptions';
import { neverBackToReview } from '@/orders/returns/flow/frame/reviewGuard';
import { createEnhancedStackComponent } from '@/ui/navigation/stackFactories';
import { boundedCard, modalNavigationOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { colors } from '@/ui/theme/colors';
import { route } from './route';

const { Navigator, Screen } = createEnhancedStackComponent();
const { orderDetails } = structuredScreens.main;

/**
 * React Navigation replaces `cardStyle` as a whole when a screen sets its own, so such a screen
 * has to repeat both the bounds and the white.
 */
const screenOptions = { cardStyle: { ...boundedCard, backgroundColor: colors.white } };

/** The order, and the steps of a return. */
const pages = [
  route(orderDetails.main, () => import('@/orders/details/OrderDetails'), 'OrderDetails', {
    options: orderDetailshNavigationOptions,
  }),
  route(
    orderDetails.initiateReturn.selectItems,
    () => import('@/orders/returns/flow/items/SelectItems'),
    'SelectItems',
  ),
  route(
    orderDetails.initiateReturn.selectReason,
    () => import('@/orders/returns/flow/steps/SelectReason'),
    'SelectReason',
  ),
  route(
    orderDetails.initiateReturn.contactUs,
    () => import('@/orders/returns/flow/steps/ContactUs'),
    'ContactUs',
  ),
  route(
    orderDetails.initiateReturn.selectMethod,
    () => import('@/orders/returns/flow/steps/SelectMethod'),
    'SelectMethod',
  ),
  route(
    orderDetails.initiateReturn.ourApologies,
    () => import('@/orders/returns/flow/steps/OurApologies'),
    'OurApologies',
  ),
  route(
    orderDetails.initiateReturn.returnSummary,
    () => import('@/orders/returns/flow/steps/ReturnSummary'),
    'ReturnSummary',
  ),
  route(
    orderDetails.initiateReturn.createdReturn,
    () => import('@/orders/returns/flow/steps/CreatedReturn'),
    'CreatedReturn',
    // Nothing may lead back to the review, not even a swipe.
    { options: { gestureEnabled: false }, layout: neverBackToReview },
  ),
];

/**
 * The overlay is switched off after the spread, so this value wins over one in the modal options.
 * A stack overlay would otherwise darken the order a second time, beneath the sheet's own
 * backdrop.
 */
const asSheet = { options: { ...modalNavigationOptions, cardOverlayEnabled: false } };

/** Each lies over the order and renders its own backdrop. */
const sheets = [
  route(
    orderDetails.reportProblem,
    () => import('@/orders/details/report/ReportProblemScreen'),
    'ReportProblemScreen',
    asSheet,
  ),
  route(
    orderDetails.cancelOrder,
    () => import('@/orders/details/cancel/CancelOrderScreen'),
    'CancelOrderScreen',
    asSheet,
  ),
];

/**
 * The two lists become one stack, so a route name may occur in just one of them.
 */
export function OrderDetailsNavigator() {
  return (
    <Navigator screenOptions={screenOptions}>
      {[...pages, ...sheets].map((row) => (
        <Screen key={row.name} {...row} />
      ))}
    </Navigator>
  );
}
