/*
 * Nests two stacks for the search. The inner one holds the search and its results; the outer one
 * shows that stack as its first screen and slides a recipe over it from the bottom, so closing the
 * recipe returns to the results as they were.
 */
import type { ParamListBase } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { searchResultsNavigationOptions } from '@/recipes/search/searchResultsNavigationOptions';
import { createEnhancedStackComponent } from '@/ui/navigation/stackFactories';
import {
  commonSearchStackOptions,
  defaultScreenOptionsWithNoGestures,
} from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { route } from './route';

const { search } = structuredScreens.main;
const Root = createStackNavigator<ParamListBase>();
const Nested = createEnhancedStackComponent();

/**
 * Later entries win: the preset may replace common search options, and the three lines after it
 * hold whatever the spreads contain.
 */
const rootSearchStackScreenOptions: StackNavigationOptions = {
  ...commonSearchStackOptions,
  ...TransitionPresets.ModalSlideFromBottomIOS,
  headerShown: false,
  presentation: 'modal',
  animation: 'default',
};

const nestedRoutes = [
  route(search.nested.internal, () => import('@/recipes/search/Search'), 'Search'),
  route(
    search.nested.searchResults,
    () => import('@/recipes/search/SearchResults'),
    'SearchResults',
    {
      options: searchResultsNavigationOptions,
    },
  ),
];

/**
 * The common search options come last and override the defaults where both set the same key.
 */
const detailsRoute = route(
  search.recipeDetails,
  () => import('@/recipes/details/RecipeDetails'),
  'RecipeDetails',
  {
    options: { ...defaultScreenOptionsWithNoGestures, ...commonSearchStackOptions },
  },
);

function NestedSearchStackNavigator() {
  return (
    <Nested.Navigator screenOptions={commonSearchStackOptions}>
      {nestedRoutes.map((row) => (
        <Nested.Screen key={row.name} {...row} />
      ))}
    </Nested.Navigator>
  );
}

/** The search with its results, and over them the recipe that is opened from there. */
export function RootSearchStackNavigator() {
  // `firstScreens` in the main stack expects the nested stack to come first here. While the recipe
  // is on top, the focused name differs from it, and the main stack's swipe is off.
  return (
    <Root.Navigator screenOptions={rootSearchStackScreenOptions}>
      <Root.Screen name={search.nested.root} component={NestedSearchStackNavigator} />
      <Root.Screen {...detailsRoute} />
    </Root.Navigator>
  );
}
