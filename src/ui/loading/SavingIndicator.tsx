import { colors } from '@/ui/theme/colors';
import { LoadingIndicator } from './LoadingIndicator';

/** Stands beside a value, or in place of "Save", while it is being saved. */
export function SavingIndicator() {
  return <LoadingIndicator size="small" color={colors.blueDenim} />;
}
