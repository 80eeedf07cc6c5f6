import { useEffect } from 'react';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';

/**
 * Hands a link on to the one order screen, around which the flows stand. A second screen would
 * replace the order that all of them share, under a cancellation or a return that is still open.
 */
export function LinkedOrder({ route: { params } }: ScreenProps<'Order Details'>) {
  const { navigate } = useNavigation();
  useEffect(() => navigate(structuredScreens.main.orderDetails.main, params), [navigate, params]);
  return null;
}
