import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { ReturnsTab } from './ReturnsTab';

/** The returns of the order history as a screen of their own. */
export function OrderReturns() {
  return (
    <SafeScreenContainer edges={['top']}>
      <ReturnsTab />
    </SafeScreenContainer>
  );
}
