/*
 * Builds the stack of the profile tab: the profile page and the screens for addresses, payments,
 * orders, settings and notifications. The rows give each route its name, the import of its module
 * and the export to draw, and `createTabStack` turns them into the navigator under the tab's root
 * name.
 */
import { orderHistoryNavigationOptions } from '@/orders/history/orderHistoryNavigationOptions';
import { notificationsNavigationOptions } from '@/profile/notifications/notificationsNavigationOptions';
import { paymentMethodsNavigationOptionsFactory } from '@/profile/payments/paymentMethodsNavigationOptionsFactory';
import { securityNavigationOptions } from '@/profile/settings/settingsNavigationOptions';
import { shippingAddressesNavigationOptions } from '@/profile/shipping/list/shippingAddressesNavigationOptions';
import { appsAndDevicesNavigationOptions } from '@/trackers/health/appsAndDevices/appsAndDevicesNavigationOptions';
import { createTabStack } from '@/ui/navigation/createTabStack';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { route } from './route';

const { profile } = structuredScreens.main.tabs;

/**
 * The profile page and the settings pass no options of their own and rely on what the stack
 * provides. The order history takes its name from the reusable screens instead of `profile`, so a
 * change to that name reaches beyond this tab. Options are handed over uncalled, the factory for
 * payment methods included, since React Navigation accepts a function there and calls it itself.
 */
export const ProfileStackNavigator = createTabStack(profile.root, [
  route(profile.main, () => import('@/profile/tab/Profile'), 'Profile'),
  route(
    profile.shipping,
    () => import('@/profile/shipping/list/ShippingAddresses'),
    'ShippingAddresses',
    { options: shippingAddressesNavigationOptions },
  ),
  route(
    profile.paymentMethods,
    () => import('@/profile/payments/PaymentMethods'),
    'PaymentMethods',
    {
      options: paymentMethodsNavigationOptionsFactory,
    },
  ),
  route(
    structuredScreens.main.reusable.orderHistory.root,
    () => import('@/orders/history/ProfileOrderHistory'),
    'ProfileOrderHistory',
    { options: orderHistoryNavigationOptions },
  ),
  route(profile.settings.root, () => import('@/profile/settings/Settings'), 'Settings'),
  route(profile.security, () => import('@/profile/settings/Security'), 'Security', {
    options: securityNavigationOptions,
  }),
  route(
    profile.appsAndDevices,
    () => import('@/trackers/health/appsAndDevices/AppsAndDevices'),
    'AppsAndDevices',
    { options: appsAndDevicesNavigationOptions },
  ),
  route(
    profile.notifications,
    () => import('@/profile/notifications/NotificationsScreen'),
    'NotificationsScreen',
    { options: notificationsNavigationOptions },
  ),
]);
