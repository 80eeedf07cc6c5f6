import { createContext } from 'react';

interface StepSheetContent {
  /** The natural height of the step in front. */
  setStepHeight: (height: number) => void;
  isLoading: boolean;
}

/** Null for a step that is shown as a whole screen. */
export const StepSheetContext = createContext<StepSheetContent | null>(null);
