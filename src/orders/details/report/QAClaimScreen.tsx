/*
 * Frames the claim forms on the QA screens. The title names the order from the store, with its
 * number on a line of its own, and closing navigates to the order details instead of going back
 * one step.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { getOrderDetails } from '@/app/member/profile/selectors';
import { QAScreen } from '@/orders/details/sheets/QAScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';

export function QAClaimScreen({ children }: { children: ReactNode }) {
  const { navigate } = useNavigation();
  const orderNumber = useSelector(getOrderDetails)?.orderNumber ?? '';
  return (
    <QAScreen
      title={`Report problem for order #\n${orderNumber}`}
      onClose={() => navigate(structuredScreens.main.orderDetails.main)}
    >
      {children}
    </QAScreen>
  );
}
