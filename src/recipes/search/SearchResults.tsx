/*
 * Shows the recipes that match the route's query, page by page, under a line that counts them. The
 * query is the React key of the content, so another query starts with a fresh paging state and
 * scroll ref. The paging hook reads the results held in the store and calls fetchPage, which
 * dispatches the request. What the hook returns is spread into the list, which draws the count
 * line or the empty message.
 */
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { TealiumAnalyticsAction, useTealiumAnalytics } from '@/core/telemetry/tealium';
import { announcements } from '@/platform/announcements/announcements';
import type { CardRecipe } from '@/recipes/cards/CardRecipe';
import { NoMatchingRecipes } from '@/recipes/lists/NoMatchingRecipes';
import { useRecipePages } from '@/recipes/lists/useRecipePages';
import { VerticalRecipeList } from '@/recipes/lists/VerticalRecipeList';
import { recipeActions } from '@/recipes/recipeActions';
import { recipeSelectors } from '@/recipes/selectors';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { margins } from '@/ui/theme/spacing';

declare module '@/ui/navigation/ScreenParameters' {
  // Merged into the shared interface, so that ScreenProps knows this route. The params may be
  // undefined, so whoever reads the query needs a fallback.
  interface ScreenParameters {
    'Search Results': { query: string } | undefined;
  }
}

const Count = styled(SmallBodyText)`
  margin-bottom: ${margins.screen}px;
`;

function CountLine({ count }: { count: number }) {
  const { t } = i18nService.useTranslation();
  const text = `${count} ${t('verdalo.recipe', { count })}`;
  // Depends on the text, so a re-render with the same count isn't announced again.
  useEffect(() => announcements.announce(text), [text]);
  return (
    <Count color="blackMedium" {...unspokenTestProps(testIDs.recipeSearchResultsCount)}>
      {text}
    </Count>
  );
}

function SearchResultsContent({ query }: { query: string }) {
  const dispatch = useDispatch<Dispatch>();
  const list = useRef<FlatList<CardRecipe>>(null);
  useBaseViewSetup();

  const pages = useRecipePages({
    getHeld: recipeSelectors.getSearchResults,
    clear: recipeActions.clearSearchResults,
    async fetchPage(offset, isFurtherPage) {
      const language = i18nService.getHeaderRequestLanguage();
      await dispatch(recipeActions.fetchSearchResults({ query, offset }, isFurtherPage, language));
      // Only after a first page: a further page continues the list, and a jump to the top would
      // lose the reader's place. If the dispatch rejects, the position stays as it is.
      if (!isFurtherPage) list.current?.scrollToOffset({ offset: 0, animated: false });
    },
  });
  const { count, loading } = pages;

  useTealiumAnalytics({
    type: TealiumAnalyticsAction.TRACK_SCREEN,
    name: 'search_result_screen',
    params: { event_name: 'navigation_search_result', screen_name: screens.Search },
  });

  // The count line is left out while loading and for zero results, because it speaks as soon as it
  // is mounted.
  return (
    <VerticalRecipeList
      {...pages}
      setScrollRef={list}
      recipeCategory={`${screens.SearchResults} ${query}`}
      renderHeaderComponent={() => (!loading && count > 0 ? <CountLine count={count} /> : null)}
      renderEmptyComponent={() => <NoMatchingRecipes />}
    />
  );
}

/** Remounts the content for another query, as when two recent searches were pressed at once. */
export function SearchResults({ route }: ScreenProps<'Search Results'>) {
  const query = route.params?.query ?? '';
  return <SearchResultsContent key={query} query={query} />;
}
