import { useStore } from 'react-redux';
import type { MealTrackerSlice } from '@/trackers/meal/reducer';
import { getNewMealTrackerState } from '@/trackers/meal/selectors';
import type { HomeTab } from '@/trackers/tile/tileParts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { reportMealCard } from './tileEvents';

/** What a press on the meal card of this tab does. */
export function useOpenMealTracker(tab: HomeTab) {
  const { navigate } = useNavigation();
  // Asked at the press, so that a meal doesn't redraw the whole tab.
  const { getState } = useStore<MealTrackerSlice>();
  return () => {
    reportMealCard(getNewMealTrackerState(getState()), tab);
    navigate(screens.MealTracker, tab === 'today' ? { isMain: true } : undefined);
  };
}
