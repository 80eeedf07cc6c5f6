import { useStore } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { HABIT_MOTION_NAME } from '@/trackers/entry/vocabulary';
import type { MotionSlices } from '@/trackers/motion/reducer';
import {
  getMotionDailyTotalLogged,
  getMotionTrackerGoal,
  getMotionTrackerIsActive,
} from '@/trackers/motion/selectors';
import type { HomeTab } from '@/trackers/tile/tileParts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';

/** Returns the press handler for the motion card on this tab. */
export function useOpenMotionTracker(tab: HomeTab) {
  const { navigate } = useNavigation();
  // Read the store on press, so that a new step count doesn't re-render the whole tab.
  const { getState } = useStore<MotionSlices>();
  return () => {
    const state = getState();
    tealium.trackEvent(
      'habit_tracker_card',
      withMembership({
        habit: HABIT_MOTION_NAME,
        screen_name: tab,
        enabled: getMotionTrackerIsActive(state) === true,
        progress: getMotionDailyTotalLogged(state),
        habit_goal: getMotionTrackerGoal(state),
      }),
    );
    navigate(screens.MotionTracker, tab === 'today' ? { isMain: true } : undefined);
  };
}
