/*
 * Builds the explore screen: a header, a carousel of collections, other sections and then a row
 * for each collection. The collections are read from the store, while useLoad reports whether the
 * request is running or has failed. The same load function serves each visit, the retry button and
 * the pull to refresh. Its result isn't used directly: new data arrives through the selector.
 */
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { useMountLog } from '@/core/telemetry/useMountLog';
import { RecentlyViewed } from '@/recipes/cards/RecentlyViewed';
import { RowHeader } from '@/recipes/cards/RowHeader';
import { Categories } from '@/recipes/categories/Categories';
import { collectionActions } from '@/recipes/collectionActions';
import { CollectionRow } from '@/recipes/lists/CollectionRow';
import { useLoad } from '@/recipes/lists/useLoad';
import { useOpenCollection } from '@/recipes/lists/useOpenCollection';
import { type CollectionWithRecipes, collectionSelectors } from '@/recipes/selectors';
import { PageNotLoaded } from '@/ui/failure/NotLoaded';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { FlatListWithRefresh } from '@/ui/lists/FlatListWithRefresh';
import { LoadingScreen } from '@/ui/loading/LoadingScreen';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { Carousel } from './Carousel';
import { ExploreHeader } from './ExploreHeader';
import { Guides } from './Guides';

/**
 * Empty room below the last row, which scrolls along with the list.
 */
const EndSpace = styled.View`
  height: 130px;
`;

/**
 * The carousel with its heading. Rendered only when there is at least one collection, so the
 * heading never stands above an empty carousel.
 */
function FeaturedCollections({ collections }: { collections: CollectionWithRecipes[] }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const openCollection = useOpenCollection();
  return (
    <>
      <RowHeader
        title={t('verdalo.collections')}
        slug="collections"
        onViewAll={() => navigate(structuredScreens.main.tabs.verdalo.collections)}
      />
      <Carousel
        items={collections}
        testID={testIDs.featuredCollectionsScroll}
        onItemPress={openCollection}
      />
    </>
  );
}

/** The explore screen, with which the recipes tab opens. */
export function CollectionsContent() {
  const dispatch = useDispatch<Dispatch>();
  // The carousel and the rows both use this list, so each collection appears in both places.
  const collections = useSelector(collectionSelectors.getRestrictedCollections);
  const {
    loading,
    hasFailed,
    load: retrieveCollections,
  } = useLoad(() =>
    dispatch(collectionActions.fetchCollections(false, 1, i18nService.getHeaderRequestLanguage())),
  );
  // Loads at the visits of the screen and not just once, as the screen can stay mounted while the
  // member is elsewhere.
  useLoadAtEachVisit(retrieveCollections);
  useMountLog('Collections');

  // Both states replace the whole list but keep the header. If both are set, the loading screen
  // wins. The failure page is shown even if the store still holds collections from an earlier
  // load.
  if (loading || hasFailed) {
    return (
      <SafeScreenContainer edges={['top']}>
        <ExploreHeader />
        {loading ? <LoadingScreen /> : <PageNotLoaded onRetry={retrieveCollections} />}
      </SafeScreenContainer>
    );
  }

  // The sections above the rows are the header of the list, not its siblings, so that everything
  // scrolls as one and they are shown even when there are no collections. Rows are rendered
  // sparingly: one at first, then one per batch, within a window of four screen heights, which
  // keeps the upper sections from waiting for all the rows.
  return (
    <SafeScreenContainer edges={['top']}>
      <FlatListWithRefresh
        testID="explore-list"
        ListHeaderComponent={
          <>
            <ExploreHeader />
            {collections.length > 0 && <FeaturedCollections collections={collections} />}
            <RecentlyViewed />
            <Categories />
            <Guides />
          </>
        }
        data={collections}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CollectionRow collection={item} />}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={4}
        // Don't return the promise, so that the spinner doesn't wait: the new collections are shown through the store.
        onRefresh={() => {
          retrieveCollections();
        }}
        ListFooterComponent={EndSpace}
      />
    </SafeScreenContainer>
  );
}
