/*
 * Nests two stacks for the search: an outer one that slides in as a modal, and an inner one that
 * leads from the search field to the results. The outer stack hides its header, so that the
 * headers come from the inner screens alone.
 */
import type { ParamListBase } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { insideErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { createEnhancedStackComponent } from '@/ui/navigation/stackFactories';
import { commonSearchStackOptions } from '@/ui/navigation/stackOptions';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { Search } from './Search';
import { SearchResults } from './SearchResults';

const { search } = structuredScreens.main;
const Root = createStackNavigator<ParamListBase>();
const Nested = createEnhancedStackComponent();

/**
 * Later entries win, so the order matters: the preset replaces the shared transitions, and the
 * last three lines override both.
 */
const rootSearchStackScreenOptions: StackNavigationOptions = {
  ...commonSearchStackOptions,
  ...TransitionPresets.ModalSlideFromBottomIOS,
  headerShown: false,
  presentation: 'modal',
  animation: 'default',
};

function searchResultsNavigationOptions(screen: StackScreen & ScreenProps<'Search Results'>) {
  // The header shows what was searched for, such as "soup". The fixed screen name steps in only
  // when the route has no query.
  return backHeader(screen, screen.route.params?.query ?? screens.SearchResults);
}

function NestedSearchStackNavigator() {
  // The layout wraps each screen separately, so an error while one renders is caught around that
  // screen and not above the whole stack.
  return (
    <Nested.Navigator screenOptions={commonSearchStackOptions} screenLayout={insideErrorBoundary}>
      <Nested.Screen name={search.nested.internal} component={Search} />
      <Nested.Screen
        name={search.nested.searchResults}
        component={SearchResults}
        options={searchResultsNavigationOptions}
      />
    </Nested.Navigator>
  );
}

/** The search with its results, and over them the recipe that is opened from there. */
export function RootSearchStackNavigator() {
  return (
    <Root.Navigator screenOptions={rootSearchStackScreenOptions}>
      <Root.Screen name={search.nested.root} component={NestedSearchStackNavigator} />
    </Root.Navigator>
  );
}
