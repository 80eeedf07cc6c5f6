/*
 * Shares a recipe as plain text, together with its picture if that can be downloaded. shareRecipe
 * tracks the press, waits for the picture and then hands the sheet the text, which shareText puts
 * together from the portions, the servings, the ingredients and the sorted steps.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { share } from '@/platform/share/share';
import type { Recipe } from '@/recipes/entities';
import { getServings, getSteps } from './cooking';
import { getImageBase64 } from './getImageBase64';
import { getRecipeNutritions } from './nutrition';

/**
 * Gives, for example, "1 leaner - 3 Green - 1 Healthy fat - 0 Condiment (per serving) ". Only the
 * name of the lean portion is put in lower case, on a copy.
 */
function portionLine(recipe: Recipe): string {
  const { leanType, greens, healthyFats, condiments } = getRecipeNutritions(recipe);
  const lean = leanType ? [{ ...leanType, name: leanType.name.toLowerCase() }] : [];
  const portions = [...lean, greens, healthyFats, condiments].map(
    ({ count, name }) => `${count} ${name}`,
  );
  return `${portions.join(' - ')} (${i18nService.t('verdalo.perServing')}) `;
}

/**
 * Blank lines separate the blocks, and single line breaks the entries of a list. Without
 * ingredients or steps the headings stay, with nothing below them.
 */
function shareText(recipe: Recipe): string {
  const { displayName, ingredients = [] } = recipe;
  return [
    displayName,
    portionLine(recipe),
    `${getServings(recipe)} ${i18nService.t('verdalo.servings')} `,
    `${i18nService.t('verdalo.ingredients')}:`,
    ingredients.map((ingredient) => `• ${ingredient.displayName ?? ''}`).join('\n'),
    `${i18nService.t('verdalo.directions')}: `,
    getSteps(recipe)
      .map((step, position) => `${position + 1}. ${step}`)
      .join('\n'),
  ].join('\n\n');
}

/** Resolves once the sheet has been asked to open. What the member does there isn't followed up. */
export async function shareRecipe(recipe: Recipe, recipeCategory: string): Promise<void> {
  const { displayName, thumbnailUrl } = recipe;
  // Tracked before the download, so a press counts even if the sheet fails to open.
  tealium.trackEvent('recipe_shared', {
    event_name: 'shared_click',
    recipe_name: displayName,
    recipe_category: recipeCategory,
    screen_name: `recipe:${displayName}`,
  });
  // A failed download gives undefined instead of an error, and the text is then shared alone.
  const picture = await getImageBase64(thumbnailUrl);
  share
    .shareText(shareText(recipe), { title: displayName, picture })
    .catch((error) => console.warn(`The recipe wasn't shared. ${String(error)}`));
}
