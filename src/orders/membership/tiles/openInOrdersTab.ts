import { navigationService } from '@/ui/navigation/navigationService';
import type { Navigate } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';

/** From any tab. The list of orders lies beneath the screen even if that tab was never opened. */
export const openInOrdersTab: Navigate = (screen, ...[params]) =>
  navigationService.open(screens.OrdersTab, { screen, params, initial: false });
