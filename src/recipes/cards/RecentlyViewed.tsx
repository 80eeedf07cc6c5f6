/*
 * Shows the recently viewed recipes as a row of cards. The stored list is read again at each
 * visit, and the cards of the previous read stay until the new one resolves.
 */
import { useCallback, useState } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import type { CardRecipe } from './CardRecipe';
import { HorizontalCardList } from './HorizontalCardList';
import { getRecentlyViewed } from './recentlyViewedRecipes';

export function RecentlyViewed() {
  const { t } = i18nService.useTranslation();
  const [recipes, setRecipes] = useState<CardRecipe[]>([]);

  useLoadAtEachVisit(
    useCallback(() => {
      getRecentlyViewed().then(setRecipes);
    }, []),
  );

  // Also true until the first read resolves, so neither a title nor an empty row appears
  // meanwhile.
  if (recipes.length === 0) return null;
  return <HorizontalCardList title={t('verdalo.recentlyViewed')} recipes={recipes} />;
}
