import { memo } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { HorizontalCardList } from '@/recipes/cards/HorizontalCardList';
import type { CollectionWithRecipes } from '@/recipes/selectors';
import { useOpenCollection } from './useOpenCollection';

/** A collection's first recipes, with the way to all of them; nothing for an empty one. */
export const CollectionRow = memo(function CollectionRow({
  collection,
}: {
  collection: CollectionWithRecipes;
}) {
  const { t } = i18nService.useTranslation();
  const openCollection = useOpenCollection();
  const { displayName, recipeCount, recipes } = collection;
  if (recipeCount === 0 || recipes.length === 0) return null;
  return (
    <HorizontalCardList
      title={displayName}
      recipes={recipes}
      recipeCategory={`Collections ${displayName}`}
      accessibilityLabel={`${t('verdalo.listCount')} (${recipes.length})`}
      onViewAll={() => openCollection(collection)}
    />
  );
});
