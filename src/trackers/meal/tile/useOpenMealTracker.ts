import { useStore } from 'react-redux';
import type { MealTrackerSlice } from '@/trackers/meal/reducer';
import { getNewMealTrackerState } from '@/trackers/meal/selectors';
import type { HomeTab } from '@/trackers/tile/tileParts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { reportMealCard } from './tileEvents';

/** Returns the press handler for the meal card on this tab. */
export function useOpenMealTracker(tab: HomeTab) {
  const { navigate } = useNavigation();
  // Read the store on press, so that a change to the meals doesn't re-render the whole tab.
  const { getState } = useStore<MealTrackerSlice>();
  return () => {
    reportMealCard(getNewMealTrackerState(getState()), tab);
    navigate(screens.MealTracker, tab === 'today' ? { isMain: true } : undefined);
  };
}
