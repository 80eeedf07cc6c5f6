import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { entryHeader } from './entryHeader';

export function newEntryNavigationOptions({
  route,
}: {
  route: RouteProp<ParamListBase>;
}): StackNavigationOptions {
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
