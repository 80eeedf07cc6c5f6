import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { constants } from '@/core/configuration/constants';
import type { RecipeSlices } from '@/recipes/reducer';
import type { recipeSelectors } from '@/recipes/selectors';
import { useLoad } from './useLoad';

interface Pages {
  getHeld: (state: RecipeSlices) => ReturnType<typeof recipeSelectors.getExploreResults>;
  fetchPage: (offset: number, isFurtherPage: boolean) => unknown;
  /** Needed where the store may still hold the recipes of another screen. */
  clear?: () => UnknownAction;
}

/** Loads a list of recipes page by page, for a `VerticalRecipeList`. */
export function useRecipePages({ getHeld, fetchPage, clear }: Pages) {
  const dispatch = useDispatch();
  const { recipes, count, offset } = useSelector(getHeld);
  const { loading, hasFailed, load } = useLoad(() => fetchPage(0, false));

  useEffect(() => {
    if (clear) dispatch(clear());
    load();
  }, [dispatch, clear, load]);

  const fetchMore = () => fetchPage(offset + constants.PAGE_SIZE, true);
  return { recipes, count, loading, hasFailed, fetchMore, onRefresh: load };
}
