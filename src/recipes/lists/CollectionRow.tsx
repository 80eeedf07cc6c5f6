import { memo } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { HorizontalCardList } from '@/recipes/cards/HorizontalCardList';
import { areAlike, type CollectionWithRecipes } from '@/recipes/selectors';
import { useOpenCollection } from './useOpenCollection';

interface CollectionRowProps {
  collection: CollectionWithRecipes;
}

/** Compares by value: each further page recreates all collections, and re-rendering the rows would halt scrolling. */
const isUnchanged = (before: CollectionRowProps, now: CollectionRowProps) =>
  areAlike(before.collection, now.collection);

/** A row with a collection's first recipes and a link to all of them. Renders nothing for an empty collection. */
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
