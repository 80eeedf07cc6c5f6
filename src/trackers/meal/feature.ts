import type { Feature } from '@/core/store/feature';
import { type MealTrackerSlice, mealTrackerReducer } from './reducer';

export const mealFeature: Feature<MealTrackerSlice> = {
  slices: { mealTracker: mealTrackerReducer },
  listeners: [],
};
