/*
 * Builds the options of the entry screen: a modal that slides up, with a header titled by whether
 * the entry is new.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { entryHeader } from '@/trackers/entry/entryHeader';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import type { JournalEntryParams } from './JournalEntryParams';

/** Where no status bar stands above it, as in a browser. */
const LOWEST = 48;

export function newJournalEntryNavigationOptions({
  route,
}: {
  route: RouteProp<ParamListBase>;
}): StackNavigationOptions {
  const { isNewEntry } = route.params as JournalEntryParams;
  // A status bar of 20 leaves a height of 28; one of 30 would leave 18, so the floor of 24
  // applies.
  return {
    ...entryHeader(route, {
      title: i18nService.t(isNewEntry ? 'common.newEntry' : 'common.entryDetails'),
      height: Math.max(24, LOWEST - statusBarHeight),
      closeSize: 28,
    }),
    presentation: 'modal',
    ...TransitionPresets.ModalSlideFromBottomIOS,
  };
}
