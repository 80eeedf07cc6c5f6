import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Identifier } from '@/core/http/shapes';
import { i18nService } from '@/core/i18n/i18nService';
import { useLanguageChange } from '@/core/i18n/useLanguageChange';
import type { Dispatch } from '@/core/store/storeAccess';
import { collectionActions } from '@/recipes/collectionActions';
import type { RecipeSlices } from '@/recipes/reducer';
import { collectionSelectors } from '@/recipes/selectors';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { NoMatchingRecipes } from './NoMatchingRecipes';
import type { NamedCollection } from './useOpenCollection';
import { useRecipePages } from './useRecipePages';
import { VerticalRecipeList } from './VerticalRecipeList';

const { clearCollectionRecipes, fetchCollectionRecipes, renameCollections } = collectionActions;

/** Translates the title after a language change: it is a route param, set when the screen was opened. */
function useTranslatedTitle(collectionId: Identifier) {
  const dispatch = useDispatch<Dispatch>();
  const { setParams } = useNavigation(true);
  const name = useSelector((state: RecipeSlices) =>
    collectionSelectors.getCollectionName(state, collectionId),
  );
  useLanguageChange(() => dispatch(renameCollections(i18nService.getHeaderRequestLanguage())));
  useEffect(() => {
    if (name) setParams({ recipeCategory: name });
  }, [name, setParams]);
}

function CollectionContent({ id: collectionId, displayName }: NamedCollection) {
  useBaseViewSetup();
  useTranslatedTitle(collectionId);
  const dispatch = useDispatch<Dispatch>();
  const pages = useRecipePages({
    getHeld: (state) => collectionSelectors.getCollectionRecipes(state, collectionId),
    clear: clearCollectionRecipes,
    fetchPage: (offset, isFurtherPage) => {
      const language = i18nService.getHeaderRequestLanguage();
      return dispatch(fetchCollectionRecipes({ collectionId, offset }, isFurtherPage, language));
    },
  });

  return (
    <VerticalRecipeList
      {...pages}
      recipeCategory={`Collection ${displayName}`}
      renderEmptyComponent={() => <NoMatchingRecipes />}
    />
  );
}

/** The recipes of one collection. */
export function Collection({ route }: ScreenProps<'Collection'>) {
  const { id, displayName } = route.params.collection;
  // The key remounts the content for another collection: a quick second tap may change the open screen's params.
  return <CollectionContent key={id} id={id} displayName={displayName} />;
}
