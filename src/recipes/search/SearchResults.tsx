import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { constants } from '@/core/configuration/constants';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { tealium } from '@/core/telemetry/tealium';
import { announcements } from '@/platform/announcements/announcements';
import type { CardRecipe } from '@/recipes/cards/CardRecipe';
import { NoMatchingRecipes } from '@/recipes/lists/NoMatchingRecipes';
import { useLoad } from '@/recipes/lists/useLoad';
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
  useEffect(() => announcements.announce(text), [text]);
  return (
    <Count color="blackMedium" {...unspokenTestProps(testIDs.recipeSearchResultsCount)}>
      {text}
    </Count>
  );
}

function SearchResultsContent({ query }: { query: string }) {
  const dispatch = useDispatch<Dispatch>();
  const { recipes, count, offset } = useSelector(recipeSelectors.getSearchResults);
  const list = useRef<FlatList<CardRecipe>>(null);
  useBaseViewSetup();

  const fetchFrom = (start: number) => {
    const language = i18nService.getHeaderRequestLanguage();
    return dispatch(
      recipeActions.fetchSearchResults({ query, offset: start }, start > 0, language),
    );
  };
  const { loading, hasFailed, load } = useLoad(async () => {
    await fetchFrom(0);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  });

  useEffect(() => {
    dispatch(recipeActions.clearSearchResults());
    load();
    tealium.trackScreen('search_result_screen', {
      event_name: 'navigation_search_result',
      screen_name: screens.Search,
    });
  }, [dispatch, load]);

  return (
    <VerticalRecipeList
      setScrollRef={list}
      recipes={recipes}
      count={count}
      loading={loading}
      hasFailed={hasFailed}
      recipeCategory={`${screens.SearchResults} ${query}`}
      fetchMore={() => fetchFrom(offset + constants.PAGE_SIZE)}
      onRefresh={load}
      renderHeaderComponent={() => (!loading && count > 0 ? <CountLine count={count} /> : null)}
      renderEmptyComponent={() => <NoMatchingRecipes />}
    />
  );
}

/** Begins anew with another query, as when two recent searches were pressed at once. */
export function SearchResults({ route }: ScreenProps<'Search Results'>) {
  const query = route.params?.query ?? '';
  return <SearchResultsContent key={query} query={query} />;
}
