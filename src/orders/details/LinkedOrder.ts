import { useEffect } from 'react';
import { navigationService } from '@/ui/navigation/navigationService';
import { removeScreen } from '@/ui/navigation/removeScreen';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';

const { main } = structuredScreens;

/** The way back to an order beneath a form would close the form, and what was typed in it would be lost. */
function leaveCoveredOrder() {
  const root = navigationService.getNavigationRef()?.getRootState();
  const open = root?.routes.find(({ name }) => name === main.root)?.state?.routes ?? [];
  const isOrder = ({ name }: { name: string }) => name === main.orderDetails.root;
  if (!open.slice(-1).some(isOrder)) removeScreen(isOrder);
}

/**
 * Hands a link on to the one order screen, around which the flows stand. A second screen would
 * replace the order that all of them share, under a cancellation or a return that is still open.
 */
export function LinkedOrder({ route: { params } }: ScreenProps<'Order Details'>) {
  const { navigate } = useNavigation();
  useEffect(() => {
    leaveCoveredOrder();
    navigate(main.orderDetails.main, params);
  }, [navigate, params]);
  return null;
}
