import { ReturnsTab } from '@/orders/history/ReturnsTab';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';

/** The returns of the order history as a screen of their own. */
export function OrderReturns() {
  return (
    <SafeScreenContainer edges={['top']}>
      <ReturnsTab />
    </SafeScreenContainer>
  );
}
