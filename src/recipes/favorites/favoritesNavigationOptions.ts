import { i18nService } from '@/core/i18n/i18nService';
import { greyBackHeader, type StackScreen } from '@/ui/headers/backHeader';

export const favoritesNavigationOptions = (screen: StackScreen) =>
  greyBackHeader(screen, i18nService.t('verdalo.savedRecipes'));
