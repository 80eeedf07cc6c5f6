import type { MealViewType } from '@/trackers/meal/actions';

/** How the day was opened, as analytics calls it. */
type DayViewType = Exclude<MealViewType, 'history'>;

/** Takes the day as "YYYY-MM-DD". */
export type OpenDay = (date: string, viewType: DayViewType) => void;

export interface MealDayParams {
  /** The header's title: "May 06". */
  date: string;
  /** "YYYY-MM-DD" */
  initialDate: string;
  viewType: DayViewType;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Meal History Entry Details': MealDayParams;
  }
}
