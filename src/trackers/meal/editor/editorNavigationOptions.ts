/*
 * Builds the navigation options for the editor's two routes, a stored meal and a new one. Both are
 * modals with the same header sizes, and they differ in title and transition.
 */
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { entryHeader } from '@/trackers/entry/entryHeader';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';

const headerSizes = { height: 54, closeSize: 28 } as const;

export function mealDetailsNavigationOptions({
  route,
}: ScreenProps<'Meal Details'>): StackNavigationOptions {
  // The preset is spread last, so its animation settings win over an option of the same name from
  // `entryHeader`.
  return {
    ...entryHeader(route, { title: i18nService.t('trackers.meal.mealDetails'), ...headerSizes }),
    presentation: 'modal',
    ...TransitionPresets.ModalTransition,
  };
}

export function newMealEntryNavigationOptions({
  route,
}: ScreenProps<'New Meal Entry'>): StackNavigationOptions {
  return {
    ...entryHeader(route, { title: i18nService.t('trackers.meal.newMeal'), ...headerSizes }),
    presentation: 'modal',
    ...TransitionPresets.ModalPresentationIOS,
  };
}
