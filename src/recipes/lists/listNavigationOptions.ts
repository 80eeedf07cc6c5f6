import { i18nService } from '@/core/i18n/i18nService';
import { greyBackHeader, type StackScreen } from '@/ui/headers/backHeader';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';

export function collectionNavigationOptions(screen: StackScreen & ScreenProps<'Collection'>) {
  return greyBackHeader(screen, screen.route.params.recipeCategory ?? screens.Collection);
}

export function collectionsNavigationOptions(screen: StackScreen) {
  return greyBackHeader(screen, i18nService.t('verdalo.collections'));
}

export function filterResultsNavigationOptions(
  screen: StackScreen & ScreenProps<'Filter Results'>,
) {
  return greyBackHeader(screen, screen.route.params.recipeCategory);
}
