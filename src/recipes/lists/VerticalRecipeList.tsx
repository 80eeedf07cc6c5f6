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
  /** Shown from the first page on: until then the store may hold those of another list, or too few. */
  recipes: CardRecipe[];
  /** Of the whole list, with the pages that are not loaded yet. */
  count: number;
  /** The first page is on its way. */
  loading?: boolean;
  /** The first page didn't come; `onRefresh` tries again. */
  hasFailed?: boolean;
  /** Answers with the promise of the next page, which fails by rejecting. */
  fetchMore?: () => unknown;
  onRefresh: () => unknown;
  renderEmptyComponent?: () => ReactElement;
  renderHeaderComponent?: () => ReactElement | null;
  /** Stands in for the spinner at the end until the next page is asked for. */
  customListFooterComponent?: ReactElement;
  /** No further page is asked for meanwhile. */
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
  // Also with no recipe left: all the favourites that were loaded can be removed.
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
      // A loading list is at its end too, and would ask for the second page as soon as the first is in.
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
