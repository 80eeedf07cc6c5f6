/*
 * Puts the indicator in its wrapper, both with their default look.
 */
import { ActivityIndicator, ActivityIndicatorWrapper } from './LoadingIndicator';

export function LoadingScreen() {
  return (
    <ActivityIndicatorWrapper>
      <ActivityIndicator />
    </ActivityIndicatorWrapper>
  );
}
