import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { TealiumAnalyticsAction, useTealiumAnalytics } from '@/core/telemetry/tealium';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { Image } from '@/recipes/cards/Image';
import type { RecipeDetailsParams } from '@/recipes/cards/RecipeCard';
import { addRecentlyViewed } from '@/recipes/cards/recentlyViewedRecipes';
import { useSendRemovals } from '@/recipes/favorites/useSendRemovals';
import { useLoad } from '@/recipes/lists/useLoad';
import { recipeActions } from '@/recipes/recipeActions';
import type { RecipeSlices } from '@/recipes/reducer';
import { recipeSelectors } from '@/recipes/selectors';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { HeaderContainer } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { LoadingPage } from '@/ui/loading/LoadingPage';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { RecipeDetailsInfo } from './RecipeDetailsInfo';

const Title = styled(Text)`
  flex: 1;
`;

const Page = styled.View`
  flex: 1;
  justify-content: center;
`;

const RecipeImage = styled(Image)`
  height: 255px;
`;

const backButtonStyle = { marginLeft: 0, marginRight: Spacing.Two };

function RecipeHeader({ title }: { title: string }) {
  const close = useCloseScreen();
  return (
    <HeaderContainer>
      <NavBarButton
        icon="Chevron-Left"
        color={colors.lightGrey}
        large
        style={backButtonStyle}
        onPress={withSingleTap(close)}
        {...accessibilityProps(testIDs.recipeDetailsBackButton)}
      />
      <Title numberOfLines={1} {...accessibilityProps(testIDs.screenTitle)}>
        {title}
      </Title>
    </HeaderContainer>
  );
}

function RecipeDetailsContent({
  recipe: { id, displayName },
  recipeCategory = '',
}: RecipeDetailsParams) {
  useBaseViewSetup();
  const dispatch = useDispatch<Dispatch>();
  const fetchDetails = (servings?: number) =>
    dispatch(
      recipeActions.fetchRecipeDetails(id, servings, i18nService.getHeaderRequestLanguage()),
    );
  const { loading, hasFailed, load } = useLoad(fetchDetails);
  const stored = useSelector((state: RecipeSlices) => recipeSelectors.getRecipeDetails(state, id));
  // Hide stored details until they are refetched: those of an earlier visit may be rescaled, or in another language.
  const details = loading || hasFailed ? undefined : stored;

  useTealiumAnalytics({
    type: TealiumAnalyticsAction.TRACK_SCREEN,
    name: 'recipe_details_screen',
    params: {
      event_name: 'navigation_recipe_details',
      screen_name: screens.RecipeDetails,
      recipe_name: displayName,
      recipe_collection: recipeCategory,
    },
  });
  useEffect(() => {
    load();
  }, [load]);

  // For a recipe opened from "Favorites", that screen sends the removal when it closes. Until it is sent, an undo needs
  // no request.
  useSendRemovals(recipeCategory !== screens.Favorites);

  const remember = useLatestHandler(() => {
    if (details) addRecentlyViewed(details).catch(console.warn);
  });
  useEffect(() => {
    if (!loading) remember();
  }, [loading]);

  // Ignore a failure: the client has reported it, and the amounts stay as they were.
  const onQuantityChange = (servings: number) => fetchDetails(servings).catch(() => undefined);

  return (
    <SafeScreenContainer edges={['top']}>
      <RecipeHeader title={details?.displayName ?? displayName} />
      <Page>
        {hasFailed ? (
          <NotLoaded onRetry={load} />
        ) : (
          <LoadingPage loading={loading}>
            {details && (
              <ScrollView
                showsVerticalScrollIndicator={false}
                {...accessibilityProps(testIDs.recipeDetailsScreen, {
                  accessibilityLabel: 'recipe details screen',
                })}
              >
                <RecipeImage
                  source={{ uri: details.thumbnailUrl }}
                  {...accessibilityProps(testIDs.recipeDetailsTopImage, {
                    accessibilityLabel: 'recipe image',
                  })}
                />
                <RecipeDetailsInfo
                  recipe={details}
                  recipeCategory={recipeCategory}
                  onQuantityChange={onQuantityChange}
                />
              </ScrollView>
            )}
          </LoadingPage>
        )}
      </Page>
    </SafeScreenContainer>
  );
}

/** One recipe, to cook from, keep and share. */
export function RecipeDetails({ route: { params } }: ScreenProps<'Recipe Details'>) {
  // The key remounts the content for another recipe: a quick second tap may change the open screen's params.
  return <RecipeDetailsContent key={params.recipe.id} {...params} />;
}
