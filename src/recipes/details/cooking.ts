import { i18nService } from '@/core/i18n/i18nService';
import type { Recipe } from '@/recipes/entities';

const USUAL_SERVINGS = 4;

/** The number that the amounts of the ingredients are for. */
export function getServings(recipe: Recipe): number {
  return recipe.adjusted_number_of_servings || recipe.numberOfServings || USUAL_SERVINGS;
}

/** Sorts the steps, which the back end sends in any order. */
export function getSteps({ recipeDirections = [] }: Recipe): string[] {
  return [...recipeDirections]
    .sort((one, other) => one.step_no - other.step_no)
    .map(({ description }) => description);
}

/** "1 hr. 15 min." */
export function getTotalTime(totalMinutes: number): string {
  const hours = Math.floor(totalMinutes / 60);
  const minutes = totalMinutes % 60;
  const hoursText = `${hours} ${i18nService.t(hours > 1 ? 'verdalo.hours' : 'verdalo.hour')}`;
  const minutesText = `${minutes} ${i18nService.t('verdalo.min')}`;
  if (hours === 0) return minutesText;
  return minutes === 0 ? hoursText : `${hoursText} ${minutesText}`;
}
