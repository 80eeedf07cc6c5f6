import { useEffect } from 'react';
import { navigationService } from '@/ui/navigation/navigationService';
import { removeScreen } from '@/ui/navigation/removeScreen';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';

const { main } = structuredScreens;

/**
 * Removes an order that lies beneath another screen. Returning to that order would close a form above it, and what was
 * typed in the form would be lost.
 */
function leaveCoveredOrder() {
  const root = navigationService.getNavigationRef()?.getRootState();
  const open = root?.routes.find(({ name }) => name === main.root)?.state?.routes ?? [];
  const isOrder = ({ name }: { name: string }) => name === main.orderDetails.root;
  if (!open.slice(-1).some(isOrder)) removeScreen(isOrder);
}

/**
 * Forwards a deep link to the order screen that shares a stack with the cancellation, report and return flows. A second
 * order screen would replace the order in the store, which a flow that is still open uses too.
 */
export function LinkedOrder({ route: { params } }: ScreenProps<'Order Details'>) {
  const { navigate } = useNavigation();
  useEffect(() => {
    leaveCoveredOrder();
    navigate(main.orderDetails.main, params);
  }, [navigate, params]);
  return null;
}
