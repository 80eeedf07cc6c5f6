/*
 * Titles the header with the query, or with the screen's name if the route has no query.
 */
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';

export const searchResultsNavigationOptions = (
  screen: StackScreen & ScreenProps<'Search Results'>,
) => backHeader(screen, screen.route.params?.query ?? screens.SearchResults, 'regular');
