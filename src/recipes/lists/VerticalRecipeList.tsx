import type { ReactElement, Ref } from 'react';
import { type FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { CardRecipe } from '@/recipes/cards/CardRecipe';
import { RecipeCard } from '@/recipes/cards/RecipeCard';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { FlatListWithRefresh } from '@/ui/lists/FlatListWithRefresh';
import { longListProps } from '@/ui/lists/longListProps';
import { GROW_MARGIN_TOP, LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { margins, paddings } from '@/ui/theme/spacing';
import { NextPageFooter } from './NextPageFooter';
import { useFurtherPages } from './useFurtherPages';

const DEBOUNCE_MS = 1000;

interface VerticalRecipeListProps {
  /** Shown once the first page has loaded: until then the store may hold the recipes of another list, or too few. */
  recipes: CardRecipe[];
  /** The length of the whole list, including the pages that aren't loaded yet. */
  count: number;
  /** True while the first page is loading. */
  loading?: boolean;
  /** True if the first page failed to load; `onRefresh` retries. */
  hasFailed?: boolean;
  /** Returns a promise of the next page, which rejects after a failure. */
  fetchMore?: () => unknown;
  onRefresh: () => unknown;
  renderEmptyComponent?: () => ReactElement;
  renderHeaderComponent?: () => ReactElement | null;
  /** Stands in for the spinner at the end until the next page is asked for. */
  customListFooterComponent?: ReactElement;
  /** While true, no further page is requested. */
  isLoadingCustomFooter?: boolean;
  recipeCategory?: string;
  setScrollRef?: Ref<FlatList<CardRecipe>>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Recipes one below the other, page by page. A picture is loaded as its card nears the screen. */
export function VerticalRecipeList({
  recipes,
  count,
  loading = false,
  hasFailed = false,
  fetchMore,
  onRefresh,
  renderEmptyComponent,
  renderHeaderComponent,
  customListFooterComponent,
  isLoadingCustomFooter: isLoading,
  recipeCategory,
  setScrollRef,
  contentContainerStyle,
}: VerticalRecipeListProps) {
  const isLoaded = !loading && !hasFailed;
  // Even an empty list can have more: the member may have removed all the favourites that were loaded.
  const hasMore = isLoaded && recipes.length < count;
  const pages = useFurtherPages({ hasMore, isLoading, fetchMore, debounceMs: DEBOUNCE_MS });

  function empty() {
    if (loading) return <LoadingIndicator.Grow style={styles.belowTop} />;
    if (hasFailed) return <NotLoaded onRetry={onRefresh} style={styles.belowTop} />;
    return hasMore ? null : renderEmptyComponent?.();
  }

  return (
    <FlatListWithRefresh
      {...longListProps}
      {...unspokenTestProps('VRL0')}
      ref={setScrollRef}
      style={styles.list}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={isLoaded ? recipes : []}
      keyExtractor={({ id }) => `recipe-${id}`}
      renderItem={({ item }) => (
        <RecipeCard recipe={item} recipeCategory={recipeCategory} style={styles.card} />
      )}
      initialNumToRender={4}
      maxToRenderPerBatch={2}
      // Ignore the end of a list that is still loading: it would request the second page as soon as the first is in.
      onEndReached={hasMore ? pages.onEndReached : undefined}
      onRefresh={onRefresh}
      ListHeaderComponent={renderHeaderComponent?.()}
      ListEmptyComponent={empty()}
      ListFooterComponent={
        hasMore ? <NextPageFooter pages={pages} hint={customListFooterComponent} /> : null
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: paddings.screen, paddingTop: paddings.screen },
  card: { marginBottom: margins.screen },
  belowTop: { marginTop: GROW_MARGIN_TOP - margins.xLarge },
});
