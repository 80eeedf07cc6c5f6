import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';

export function Today() {
  return <SafeScreenContainer />;
}
