import { memo } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { HorizontalCardList } from '@/recipes/cards/HorizontalCardList';
import { areAlike, type CollectionWithRecipes } from '@/recipes/selectors';
import { useOpenCollection } from './useOpenCollection';

interface CollectionRowProps {
  collection: CollectionWithRecipes;
}

/** A further page of collections builds them all anew, and drawing their rows again would halt the scrolling. */
const isUnchanged = (before: CollectionRowProps, now: CollectionRowProps) =>
  areAlike(before.collection, now.collection);

/** A collection's first recipes, with the way to all of them; nothing for an empty one. */
export const CollectionRow = memo(function CollectionRow({ collection }: CollectionRowProps) {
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
}, isUnchanged);
