/*
 * Builds the headers of the two history screens on top of the shared back headers: the list shows
 * the meal icon beside its title, the day its date.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { TileHeaderRow, TileIcon } from '@/trackers/tile/tileParts';
import { backHeader, greyBackHeader, type StackScreen } from '@/ui/headers/backHeader';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';

export function mealHistoryNavigationOptions(screen: StackScreen): StackNavigationOptions {
  const title = i18nService.t('trackers.meal.history');
  return {
    ...greyBackHeader(screen, title),
    // Stands after the spread, so it wins over a `headerTitle` among the shared options.
    headerTitle: () => (
      <TileHeaderRow>
        <TileIcon habit="meal" />
        <HeaderTitle title={title} numberOfLines={2} />
      </TileHeaderRow>
    ),
  };
}

export function mealHistoryEntryDetailsNavigationOptions(
  screen: StackScreen & ScreenProps<'Meal History Entry Details'>,
): StackNavigationOptions {
  // The route's date serves as the title unchanged.
  return backHeader(screen, screen.route.params.date);
}
