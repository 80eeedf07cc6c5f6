import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { constants } from '@/core/configuration/constants';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch } from '@/core/store/storeAccess';
import { useMountLog } from '@/core/telemetry/useMountLog';
import { FETCH_REMOTE_REMOVE_FROM_FAVORITES } from '@/recipes/actions';
import { useLoad } from '@/recipes/lists/useLoad';
import { VerticalRecipeList } from '@/recipes/lists/VerticalRecipeList';
import { recipeActions } from '@/recipes/recipeActions';
import { recipeSelectors } from '@/recipes/selectors';
import { screens } from '@/ui/navigation/screens';
import { EmptyPage } from './EmptyPage';
import { useSendRemovals } from './useSendRemovals';

export function Favorites() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch<Dispatch>();
  const { recipes, count, offset } = useSelector(recipeSelectors.getFavoriteRecipes);
  const { loading, hasFailed, load } = useLoad(() => dispatch(recipeActions.getFavorites()));

  useEffect(() => {
    load();
  }, [load]);
  useSendRemovals();
  useMountLog('Favorites');

  const refresh = () => {
    dispatch(FETCH_REMOTE_REMOVE_FROM_FAVORITES.TRIGGER());
    return load();
  };

  const fetchMore = () =>
    dispatch(recipeActions.getFavorites({ offset: offset + constants.PAGE_SIZE }, true));

  return (
    <VerticalRecipeList
      recipes={recipes}
      count={count}
      loading={loading}
      hasFailed={hasFailed}
      recipeCategory={screens.Favorites}
      fetchMore={fetchMore}
      onRefresh={refresh}
      renderEmptyComponent={() => (
        <EmptyPage
          title={t('verdalo.haveNoFavoriteYet')}
          subtitle={t('verdalo.recipesWillAppear')}
        />
      )}
      contentContainerStyle={!loading && !hasFailed && styles.whole}
    />
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
});
