/*
 * Builds a tab's stack of recipe screens: the collections to explore, a single collection,
 * favorites and filter results. Each row names the route, the import of its module and the export
 * to draw.
 */
import { favoritesNavigationOptions } from '@/recipes/favorites/favoritesNavigationOptions';
import {
  collectionNavigationOptions,
  collectionsNavigationOptions,
  filterResultsNavigationOptions,
} from '@/recipes/lists/listNavigationOptions';
import { createTabStack } from '@/ui/navigation/createTabStack';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { route } from './route';

const { verdalo } = structuredScreens.main.tabs;

/**
 * `collection` and `collections` are two routes that differ by one letter in their name, module,
 * export and options, so change these four together.
 */
export const VerdaloStackNavigator = createTabStack(verdalo.root, [
  route(verdalo.main, () => import('@/recipes/explore/CollectionsContent'), 'CollectionsContent'),
  route(verdalo.collection, () => import('@/recipes/lists/Collection'), 'Collection', {
    options: collectionNavigationOptions,
  }),
  route(verdalo.favorites, () => import('@/recipes/favorites/Favorites'), 'Favorites', {
    options: favoritesNavigationOptions,
  }),
  route(
    verdalo.filterResults,
    () => import('@/recipes/categories/FilterResults'),
    'FilterResults',
    { options: filterResultsNavigationOptions },
  ),
  route(verdalo.collections, () => import('@/recipes/lists/Collections'), 'Collections', {
    options: collectionsNavigationOptions,
  }),
]);
