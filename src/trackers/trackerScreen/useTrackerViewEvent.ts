import { useEffect } from 'react';
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/** The route parameters of a tracker's own screen. Only Today gives any. */
export type TrackerScreenParams = { isMain?: boolean } | undefined;

/** Reports, once, that the screen was opened. A tracker that was never switched on or off counts as off here. */
export function useTrackerViewEvent(
  habit: string,
  isActive: boolean | null | undefined,
  params: TrackerScreenParams,
) {
  const report = useLatestHandler(() => {
    tealium.trackEvent(
      'habit_tracker_view',
      withMembership({
        habit,
        enabled: isActive === true,
        screen_name: params?.isMain ? 'today' : 'journey_profile',
      }),
    );
  });
  useEffect(() => report(), []);
}
