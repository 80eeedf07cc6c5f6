/*
 * Turns the portion counts of a recipe into pairs of a number and a translated name, ready to be
 * printed.
 */
import { i18nService } from '@/core/i18n/i18nService';
import type { Recipe } from '@/recipes/entities';

interface Portion {
  count: number;
  name: string;
}

interface Portions {
  /**
   * Left undefined when the recipe has no lean type. The other portions are present even when they
   * count 0.
   */
  leanType?: Portion;
  greens: Portion;
  healthyFats: Portion;
  condiments: Portion;
}

/**
 * An unknown lean type gets the general name: "Meaty" becomes "lean".
 */
function leanName(leanType: string): string {
  if (leanType === 'Leanest') return i18nService.t('verdalo.leanest');
  return i18nService.t(leanType === 'Leaner' ? 'verdalo.leaner' : 'verdalo.lean');
}

/** What one serving counts as in the member's plan. */
export function getRecipeNutritions(recipe: Recipe): Portions {
  return {
    leanType: recipe.leanType ? { count: 1, name: leanName(recipe.leanType) } : undefined,
    greens: { count: recipe.greens, name: i18nService.t('verdalo.green') },
    healthyFats: { count: recipe.healthyFats, name: i18nService.t('verdalo.healthyFat') },
    condiments: { count: recipe.condiments, name: i18nService.t('verdalo.condiment') },
  };
}
