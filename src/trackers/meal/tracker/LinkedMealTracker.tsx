import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { EnableMealTracker } from './EnableMealTracker';

/** Opened by a link, the tracker has no header that keeps it clear of the status bar. */
export function LinkedMealTracker(props: ScreenProps<'Meal Tracker'>) {
  return (
    <SafeScreenContainer edges={['top']}>
      <EnableMealTracker {...props} />
    </SafeScreenContainer>
  );
}
