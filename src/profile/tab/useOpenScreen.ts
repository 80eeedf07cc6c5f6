import { crashlytics } from '@/core/telemetry/crashlytics';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { dashboardClick } from './dashboardClick';

/** The screens that the tab opens, each with the names that crash reports and analytics use for its press. */
const destinations = {
  topSettings: { screen: screens.Settings, breadcrumb: 'Top settings', item: 'top_settings' },
  coach: { screen: screens.MyCoach, breadcrumb: 'My Coach', item: 'my_coach' },
  account: { screen: screens.EditAccountDetails, breadcrumb: 'My Account', item: 'my_account' },
  payment: { screen: screens.PaymentMethods, breadcrumb: 'Payment', item: 'payment' },
  shipping: { screen: screens.Shipping, breadcrumb: 'Shipping', item: 'shipping' },
  orderHistory: { screen: screens.OrderHistory, breadcrumb: 'Order History', item: null },
  settings: { screen: screens.Settings, breadcrumb: 'Settings', item: 'settings' },
} as const;

/** Opens a screen from the menu. It opens inside the tab if the tab's stack has a screen of that name. */
export function useOpenScreen() {
  const { navigate } = useNavigation(true);
  return (destination: keyof typeof destinations) => {
    const { screen, breadcrumb, item } = destinations[destination];
    crashlytics.log(`${breadcrumb} was pressed`);
    if (item) dashboardClick(item);
    navigate(screen);
  };
}
