import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { MoreBelowDrawing } from '@/assets/drawings/MoreBelowDrawing';
import { constants } from '@/core/configuration/constants';
import { i18nService } from '@/core/i18n/i18nService';
import { useLanguageChange } from '@/core/i18n/useLanguageChange';
import type { Dispatch } from '@/core/store/storeAccess';
import type { RecipeQuery } from '@/recipes/api';
import { NoResults } from '@/recipes/lists/NoResults';
import { useLoad } from '@/recipes/lists/useLoad';
import { VerticalRecipeList } from '@/recipes/lists/VerticalRecipeList';
import { recipeActions } from '@/recipes/recipeActions';
import { recipeSelectors } from '@/recipes/selectors';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { type CategoryFilter, chipName } from './categoriesData';

interface FilterResultsParams extends CategoryFilter {
  /** The chip's name, which is the title. */
  recipeCategory: string;
  query?: string;
  cuisine?: string[];
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Filter Results': FilterResultsParams;
  }
}

const Screen = styled.View`
  flex: 1;
`;

function filterOf(params: FilterResultsParams): RecipeQuery {
  return {
    query: params.query,
    cuisines: params.cuisine ?? [],
    diets: params.dietaryNeeds ?? [],
    time: params.cookingTime ?? null,
    signatureItems: params.protein ?? params.vegetables,
  };
}

function CategoryRecipes(params: FilterResultsParams) {
  useBaseViewSetup();
  const dispatch = useDispatch<Dispatch>();
  const { recipes, count, offset } = useSelector(recipeSelectors.getExploreResults);
  const isLoadingPage = useSelector(recipeSelectors.getCategoryLoadingPagination);

  const fetchFrom = (start: number) => {
    const query = { ...filterOf(params), offset: start };
    const language = i18nService.getHeaderRequestLanguage();
    dispatch(recipeActions.setCategoryLoadingPagination());
    return dispatch(recipeActions.fetchExploreResults(query, start > 0, language));
  };
  const { loading, hasFailed, load } = useLoad(() => fetchFrom(0));

  useEffect(() => {
    dispatch(recipeActions.clearExploreResults());
    load();
  }, [dispatch, load]);

  return (
    <VerticalRecipeList
      recipes={recipes}
      count={count}
      loading={loading}
      hasFailed={hasFailed}
      recipeCategory={`Filter Results ${params.recipeCategory}`}
      fetchMore={() => fetchFrom(offset + constants.PAGE_SIZE)}
      onRefresh={load}
      isLoadingCustomFooter={isLoadingPage}
      renderEmptyComponent={() => <NoResults />}
      customListFooterComponent={<MoreBelowDrawing />}
    />
  );
}

/** The recipes of one chip. */
export function FilterResults({ route: { params } }: ScreenProps<'Filter Results'>) {
  const { setParams } = useNavigation(true);
  useLanguageChange(() => setParams({ recipeCategory: chipName(params) ?? params.recipeCategory }));

  // The key: a quick second tap may hand the open screen another chip.
  return (
    <Screen testID="ERC0">
      <CategoryRecipes key={JSON.stringify(filterOf(params))} {...params} />
    </Screen>
  );
}
