import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ScreenParameters } from '@/ui/navigation/ScreenParameters';

interface JourneyParams {
  /** Opens the calendar for a member who has no start date yet. */
  showCalendar?: boolean;
  /** Opens the question about medication for a member who hasn't answered it yet. */
  showMedicationModal?: boolean;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Journey Profile Main': JourneyParams | undefined;
  }
}

/** The parameters with which Today's suggestions open My Journey. */
export function useJourneyParameters(): JourneyParams {
  return useRoute<RouteProp<Pick<ScreenParameters, 'Journey Profile Main'>>>().params ?? {};
}
