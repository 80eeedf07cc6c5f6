/*
 * Gives the two entry screens their navigation options. Both take the header from `entryHeader`,
 * which reads the buttons' handlers from the route's parameters. Only the screen for a new entry
 * is also a modal that slides up from the bottom.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { entryHeader } from './entryHeader';

interface EntryScreen {
  route: RouteProp<ParamListBase>;
}

export function newEntryNavigationOptions({ route }: EntryScreen): StackNavigationOptions {
  return {
    ...entryHeader(route, {
      title: i18nService.t('trackers.motion.newEntry'),
      height: 50,
      closeSize: 24,
    }),
    presentation: 'modal',
    ...TransitionPresets.ModalSlideFromBottomIOS,
  };
}

export function entryDetailsNavigationOptions({ route }: EntryScreen): StackNavigationOptions {
  return entryHeader(route, {
    title: i18nService.t('trackers.motion.entryDetails'),
    height: 54,
    closeSize: 28,
  });
}
