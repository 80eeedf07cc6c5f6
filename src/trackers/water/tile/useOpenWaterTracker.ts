/*
 * Turns a press on the water card into a telemetry event and then a move to the tracker screen.
 * The hook itself only fetches the store and the navigation; state is read inside the returned
 * handler, so the event carries the figures of the moment of the press.
 */
import { useStore } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getUnitsOfMeasurement, getVolumeUnit } from '@/app/member/units/selectors';
import { tealium } from '@/core/telemetry/tealium';
import type { HomeTab } from '@/trackers/tile/tileParts';
import type { WaterSlices } from '@/trackers/water/reducer';
import { getWaterTrackerIsActive } from '@/trackers/water/selectors';
import { waterObject } from '@/trackers/water/waterObject';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';

/** Returns the press handler for the water card on this tab. */
export function useOpenWaterTracker(tab: HomeTab) {
  const { navigate } = useNavigation();
  // Read the store on press, so that a drink doesn't re-render the whole tab.
  const { getState } = useStore<WaterSlices & UnitsSettingsSlice>();
  return () => {
    const state = getState();
    // The selectors are picked by the member's units, so that progress and goal are amounts in the
    // same system as `unit` below.
    const { getTotalLogged, getGoal } = waterObject()[getUnitsOfMeasurement(state)];
    tealium.trackEvent(
      'habit_tracker_card',
      withMembership({
        habit: 'water',
        screen_name: tab,
        enabled: getWaterTrackerIsActive(state) === true,
        progress: getTotalLogged(state),
        habit_goal: getGoal(state),
        unit: getVolumeUnit(state),
      }),
    );
    // Only the Today tab passes parameters.
    navigate(screens.WaterTracker, tab === 'today' ? { isMain: true } : undefined);
  };
}
