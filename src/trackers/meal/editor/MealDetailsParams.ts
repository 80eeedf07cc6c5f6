import type { MealLog } from '@/trackers/meal/api';
import type { LeanType, MealEntryType } from '@/trackers/meal/mealTypes';

/** What the editor holds when it is saved or closed. */
export interface MealEntryValues {
  /** Absent for a new meal. */
  id?: MealLog['id'];
  /** "DD-MM-YYYY" */
  date: string;
  /** "14:05:00" */
  time: string;
  notes: string;
  /** In the order in which they were chosen. */
  types: MealEntryType[];
  greens: number;
  fats: number;
  condiments: number;
  lean_type?: LeanType;
}

export interface MealEntryResult extends MealEntryValues {
  /** The meal before the edit. */
  entryDetails?: MealLog;
}

/** The parameters for opening the editor. It sends no requests itself: it calls these handlers. */
export interface MealDetailsParams {
  /** The stored meal. Absent for a new one, which starts empty and with the current time, whichever row was pressed. */
  entryDetails?: MealLog;
  /** "YYYY-MM-DD"; today when absent. */
  date?: string;
  /** True if the date may be changed. */
  isHistoryEntry?: boolean;
  handleEditPress: (result: MealEntryResult) => void;
  handleCancelPress?: (values: MealEntryValues) => void;
  /** Must also close the editor. */
  handleDeletePress?: (entry: MealLog) => void;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Meal Details': MealDetailsParams;
    'New Meal Entry': MealDetailsParams;
  }
}
