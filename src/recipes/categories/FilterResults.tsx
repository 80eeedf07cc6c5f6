import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { MoreBelowDrawing } from '@/assets/drawings/MoreBelowDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { useLanguageChange } from '@/core/i18n/useLanguageChange';
import type { Dispatch } from '@/core/store/storeAccess';
import type { RecipeQuery } from '@/recipes/api';
import { NoResults } from '@/recipes/lists/NoResults';
import { useRecipePages } from '@/recipes/lists/useRecipePages';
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
  const isLoadingPage = useSelector(recipeSelectors.getCategoryLoadingPagination);
  const pages = useRecipePages({
    getHeld: recipeSelectors.getExploreResults,
    clear: recipeActions.clearExploreResults,
    fetchPage: (offset, isFurtherPage) => {
      const query = { ...filterOf(params), offset };
      const language = i18nService.getHeaderRequestLanguage();
      dispatch(recipeActions.setCategoryLoadingPagination());
      return dispatch(recipeActions.fetchExploreResults(query, isFurtherPage, language));
    },
  });

  return (
    <VerticalRecipeList
      {...pages}
      recipeCategory={`Filter Results ${params.recipeCategory}`}
      isLoadingCustomFooter={isLoadingPage}
      renderEmptyComponent={() => <NoResults />}
      customListFooterComponent={<MoreBelowDrawing />}
    />
  );
}

/** The recipes of one category, whose chip the member has pressed. */
export function FilterResults({ route: { params } }: ScreenProps<'Filter Results'>) {
  const { setParams } = useNavigation(true);
  useLanguageChange(() => setParams({ recipeCategory: chipName(params) ?? params.recipeCategory }));

  // The key remounts the list for another category: a quick second tap may change the open screen's params.
  return (
    <Screen testID="ERC0">
      <CategoryRecipes key={JSON.stringify(filterOf(params))} {...params} />
    </Screen>
  );
}
