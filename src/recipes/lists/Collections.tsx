import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { MoreBelowDrawing } from '@/assets/drawings/MoreBelowDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { COLLECTIONS_A_PAGE, collectionActions } from '@/recipes/collectionActions';
import { collectionSelectors } from '@/recipes/selectors';
import { FlatListWithRefresh } from '@/ui/lists/FlatListWithRefresh';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { CollectionRow } from './CollectionRow';
import { NextPageFooter } from './NextPageFooter';
import { NoResults } from './NoResults';
import { useFurtherPages } from './useFurtherPages';

const DEBOUNCE_MS = 400;

/** Every collection as a row of cards, beginning with those that the explore screen has loaded. */
export function Collections() {
  const dispatch = useDispatch<Dispatch>();
  const collections = useSelector(collectionSelectors.getCollections);
  const hasMore = collections.length < useSelector(collectionSelectors.getCount);
  const isLoading = useSelector(collectionSelectors.getLoadingPagination);

  const fetchPage = (page: number) => {
    const language = i18nService.getHeaderRequestLanguage();
    dispatch(collectionActions.setLoadingPagination());
    return dispatch(collectionActions.fetchCollections(true, page, language));
  };
  // Round up: after a page that repeated a collection the list is short, and rounding down would request that page
  // again and again.
  const fetchMore = () => fetchPage(Math.ceil(collections.length / COLLECTIONS_A_PAGE) + 1);
  const pages = useFurtherPages({ hasMore, isLoading, fetchMore, debounceMs: DEBOUNCE_MS });

  return (
    <FlatListWithRefresh
      testID="collections-list"
      style={styles.list}
      contentContainerStyle={styles.content}
      data={collections}
      keyExtractor={({ id }) => `collectionElement-${id}`}
      renderItem={({ item }) => <CollectionRow collection={item} />}
      initialNumToRender={COLLECTIONS_A_PAGE}
      maxToRenderPerBatch={1}
      windowSize={5}
      onEndReached={pages.onEndReached}
      onRefresh={() => fetchPage(1)}
      ListEmptyComponent={NoResults}
      ListFooterComponent={
        hasMore ? <NextPageFooter pages={pages} hint={<MoreBelowDrawing />} /> : null
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  content: { paddingTop: paddings.small },
});
