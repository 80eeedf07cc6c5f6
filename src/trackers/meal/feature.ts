/*
 * Bundles the meal tracker's reducer, under the state key `mealTracker`, with the two sagas that
 * serve it.
 */
import type { Feature } from '@/core/store/feature';
import { type MealTrackerSlice, mealTrackerReducer } from './reducer';
import { listenForMealEntries, listenForMealTracker } from './sagas';

export const mealFeature: Feature<MealTrackerSlice> = {
  slices: { mealTracker: mealTrackerReducer },
  listeners: [listenForMealTracker, listenForMealEntries],
};
