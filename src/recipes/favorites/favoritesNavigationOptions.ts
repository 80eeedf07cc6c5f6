import { i18nService } from '@/core/i18n/i18nService';
import { recipeListHeader } from '@/recipes/lists/recipeListHeader';
import type { StackScreen } from '@/ui/headers/backHeader';

export const favoritesNavigationOptions = (screen: StackScreen) =>
  recipeListHeader(screen, i18nService.t('verdalo.savedRecipes'));
