/*
 * Builds a press handler that first reports the click and then navigates to the calculator's
 * details. `hasResult` changes nothing but the wording in analytics, and `screenName` tells there
 * from which screen the member came, so callers pass their own.
 */
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/** Leads to the calculator's first screen, or back to it if it is open. */
export function useOpenCalculator(screenName: string, hasResult: boolean) {
  const { navigate } = useNavigation();
  return withSingleTap(() => {
    tealium.trackEvent(
      'navigation_click',
      withMembership({
        screen_name: screenName,
        target_location: 'tee_calculator',
        navigation_text: hasResult ? 'recalculate_your_tee' : 'calculate_your_tee',
        navigation_click_type: 'navigation_link',
      }),
    );
    navigate(screens.TeeDetails);
  });
}
